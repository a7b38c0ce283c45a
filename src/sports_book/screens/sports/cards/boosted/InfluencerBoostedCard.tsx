/*
 * Fills an AvatarCardFrame with an offer's title and note, followed by its former and boosted
 * odds. The frame receives the same props as this component.
 */
import { memo } from 'react';

import { AvatarCardFrame } from './AvatarCardFrame';
import type { BoostedCardProps } from './BoostedCardProps';
import { CardBoostedProposalDetails } from './CardBoostedProposalDetails';
import { CardBoostedProposalsInfo } from './CardBoostedProposalsInfo';

export const InfluencerBoostedCard = memo(function InfluencerBoostedCard(props: BoostedCardProps) {
  // The note shown here is boostedNote. The separate note field of the card data is not read in
  // this component.
  const { cardData, testID } = props;
  return (
    <AvatarCardFrame {...props}>
      <CardBoostedProposalDetails
        testID={`${testID}.CardBoostedProposalDetails`}
        details={cardData.title}
        note={cardData.boostedNote}
        isInfluencer
      />
      <CardBoostedProposalsInfo
        testID={`${testID}.CardBoostedProposalsInfo`}
        shoppingCartProposalItem={cardData.shoppingCartProposalItem}
      />
    </AvatarCardFrame>
  );
});
