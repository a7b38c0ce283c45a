import { useMemo } from 'react';
import { useSelector } from 'react-redux';

import { CoreSelectors } from '@/store/selectors/CoreSelectors';

import { EventsList } from './EventsList';

const listProps = { contentContainerStyle: { paddingTop: 5 } };

interface Props {
  readonly eventFkey: string;
  readonly testID: string;
}

/** The boosted offers that are about one event. */
export function EventBoostedOffers({ eventFkey, testID }: Props) {
  const selectOffers = useMemo(() => CoreSelectors.Events.makeSelectEventBoostedOffers(eventFkey), [eventFkey]);
  const offers = useSelector(selectOffers);
  return <EventsList testID={`${testID}.EventsList`} events={offers} listProps={listProps} isGameCardFooterHidden />;
}
