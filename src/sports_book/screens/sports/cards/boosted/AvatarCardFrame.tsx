import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { CardKind } from '@/screens/sports/cards/records/GameCard';
import { SharedCardContainer } from '@/screens/sports/cards/SharedCardContainer';

import type { BoostedCardProps } from './BoostedCardProps';
import { CardBoostedAvatar } from './CardBoostedAvatar';
import { CardBoostedBackground } from './CardBoostedBackground';
import { CardInfluencerBoostedProposalFooter } from './CardInfluencerBoostedProposalFooter';

const patterns: Readonly<Partial<Record<CardKind, number>>> = {
  [CardKind.PokerBoosted]: require('@/assets/pictures/boostedPokerBackground.webp'),
  [CardKind.SuperBowlBoosted]: require('@/assets/pictures/boostedFieldBackground.webp'),
  [CardKind.MarchMadnessBoosted]: require('@/assets/pictures/boostedBallBackground.webp'),
};

interface Props extends BoostedCardProps {
  /** Rendered to the right of the avatar. */
  readonly children: ReactNode;
}

/** The shared layout of offer cards that show a person. */
export function AvatarCardFrame({ cardData: card, isGameCardFooterHidden, testID, children }: Props) {
  const isInfluencer = card.type === CardKind.InfluencerBoosted;
  return (
    <SharedCardContainer
      testID={`${testID}.SharedCardContainer`}
      type={card.type}
      isFooterHidden={isGameCardFooterHidden}
    >
      <CardBoostedBackground source={patterns[card.type]} />
      <View style={styles.content}>
        <CardBoostedAvatar
          testID={`${testID}.${isInfluencer ? 'CardInfluencerBoostedProposalAvatar' : 'CardBoostedPlayerAvatar'}`}
          variant={isInfluencer ? 'influencer' : 'player'}
          avatar={card.sponsorUrl}
          username={card.sponsorName}
          userFKey={card.userFKey}
        />
        <View style={styles.offer}>{children}</View>
      </View>
      {!isGameCardFooterHidden && (
        <CardInfluencerBoostedProposalFooter
          testID={`${testID}.CardInfluencerBoostedProposalFooter`}
          channelId={card.channelId}
          marketName={card.marketName}
          isChannelIconShown={!isInfluencer}
          endTime={card.type === CardKind.PokerBoosted ? undefined : card.eventStartDateStamp}
        />
      )}
    </SharedCardContainer>
  );
}

const styles = StyleSheet.create({ content: { flex: 1, flexDirection: 'row' }, offer: { flex: 1 } });
