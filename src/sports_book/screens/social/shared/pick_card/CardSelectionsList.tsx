import { Fragment, memo, type ReactNode } from 'react';
import { useSelector } from 'react-redux';

import { PickType } from '@/common/codes/AppEnumerations';
import { AppUtils } from '@/store/AppUtils';
import { ChannelUtils } from '@/store/rules/ChannelUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';

import { CardMultiSelection } from './CardMultiSelection';
import { CardMultiSelectionHeader } from './CardMultiSelectionHeader';
import { CardSelection } from './CardSelection';
import type { PickLeg, PickLegProps } from './PickLeg';

interface Props extends Omit<PickLegProps, 'selection'> {
  readonly selections: readonly PickLeg[];
  /** The odds of the whole pick. */
  readonly coeff: number;
  /** When false, a leg whose channel is missing from the config is omitted, along with its header. */
  readonly showsUnknownChannels?: boolean;
  readonly afterEachLeg?: ReactNode;
}

/** A parlay is one group; any other pick has one for each event. */
function opensGroup(type: PickType, leg: PickLeg, previous: PickLeg | undefined) {
  if (!previous) return true;
  return type !== PickType.CONST_82_PARLAY && leg.t_121_event_info !== previous.t_121_event_info;
}

/** The legs of one pick, under their headers. */
export const CardSelectionsList = memo(function CardSelectionsList(props: Props) {
  const { selections, type, currency, state, coeff, showsUnknownChannels, afterEachLeg } = props;
  const channels = useSelector(CoreSelectors.Channels.allChannels);
  const legs = AppUtils.sortProposalEntriesByConflictFkey(type, selections);
  const hasSeveral = legs.length > 1;

  return legs.map((selection, index) => {
    const channel = ChannelUtils.getChannelById(channels, selection.channel_id);
    if (!channel && !showsUnknownChannels) return null;
    const row = { selection, type, currency, state };
    const isLast = index === legs.length - 1;

    // Index keys are safe because legs are never reordered, and legs from the feed may all have the same id.
    return (
      <Fragment key={index}>
        {hasSeveral && opensGroup(type, selection, legs[index - 1]) && (
          <CardMultiSelectionHeader {...row} selectionsCount={legs.length} coeff={coeff} />
        )}
        {hasSeveral ? (
          <CardMultiSelection {...row} isLast={isLast} />
        ) : (
          <CardSelection
            {...row}
            isLast={isLast}
            channelSkinId={channel?.skin_id}
            channelName={selection.channel_name || channel?.name_type_2}
          />
        )}
        {afterEachLeg}
      </Fragment>
    );
  });
});
