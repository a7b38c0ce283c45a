import { Image } from 'expo-image';
import { memo } from 'react';
import { StyleSheet } from 'react-native';

import { offerScale } from '@/screens/sports/cards/cardSizes';
import { SharedCardContainer } from '@/screens/sports/cards/SharedCardContainer';
import { GameCardUtils } from '@/screens/sports/shared/GameCardUtils';

import type { BoostedCardProps } from './BoostedCardProps';
import { CardBoostedBackground } from './CardBoostedBackground';
import { CardBoostedProposalDetails } from './CardBoostedProposalDetails';
import { CardBoostedProposalFooter } from './CardBoostedProposalFooter';
import { CardBoostedProposalsInfo } from './CardBoostedProposalsInfo';
import { SpecialOfferGlow } from './SpecialOfferGlow';

const rocket: number = require('@/assets/pictures/boostedCardRocket.webp');

export const BoostedCard = memo(function BoostedCard({ cardData, isGameCardFooterHidden, testID }: BoostedCardProps) {
  const { type, note, sponsorName } = cardData;
  const hasFooter = !isGameCardFooterHidden && !!(note || sponsorName);

  return (
    <SharedCardContainer
      testID={`${testID}.SharedCardContainer`}
      type={type}
      isFooterHidden={!hasFooter}
      canvasChildren={
        cardData.isSpecialOffer && <SpecialOfferGlow height={GameCardUtils.getGameCardHeightByType(type)} />
      }
    >
      <CardBoostedBackground>
        <Image source={rocket} style={styles.rocket} />
      </CardBoostedBackground>
      <CardBoostedProposalDetails
        testID={`${testID}.CardBoostedProposalDetails`}
        details={cardData.title}
        note={cardData.boostedNote}
      />
      <CardBoostedProposalsInfo testID={testID} shoppingCartProposalItem={cardData.shoppingCartProposalItem} />
      {hasFooter && (
        <CardBoostedProposalFooter note={note} sponsorName={sponsorName} sponsorLogoUri={cardData.sponsorUrl} />
      )}
    </SharedCardContainer>
  );
});

const styles = StyleSheet.create({
  rocket: { position: 'absolute', top: 0, right: 0, width: 160 * offerScale, height: 160 * offerScale },
});
