import { shallowEqual } from 'react-redux';

import type { Data__SB_SportEvent } from '@/model/feed/AdapterEvent';

interface Props {
  readonly event: Data__SB_SportEvent | null;
}

const comparedProps = ({ event, ...rest }: Props) => ({
  ...rest,
  conflictFkey: event?.conflict_fkey,
  channelId: event?.channelId,
  conflictClassCode: event?.conflict_class_code,
});

/** A comparison for `memo`. An event's record is recreated on every score update, which only the header shows. */
export const ignoringScore = (before: Props, after: Props) => shallowEqual(comparedProps(before), comparedProps(after));
