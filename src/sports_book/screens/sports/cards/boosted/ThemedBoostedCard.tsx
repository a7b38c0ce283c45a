/*
 * Fills an AvatarCardFrame with an offer's title and, under it, the boosted odds, both against the
 * right edge. The former odds are not shown here, unlike on InfluencerBoostedCard.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { Text } from '@/ui/text/Text';

import { AvatarCardFrame } from './AvatarCardFrame';
import type { BoostedCardProps } from './BoostedCardProps';
import { CardBoostedProposal } from './CardBoostedProposal';

/** An offer of the poker, Super Bowl or March Madness channel. */
export const ThemedBoostedCard = memo(function ThemedBoostedCard(props: BoostedCardProps) {
  const { cardData, testID } = props;
  return (
    <AvatarCardFrame {...props}>
      <View style={styles.offer}>
        <View style={styles.titleSpace}>
          <Text size={AppTheme.isNarrow ? 14 : 16} weight="bold" numberOfLines={2} style={styles.title}>
            {cardData.title}
          </Text>
        </View>
        <CardBoostedProposal
          testID={`${testID}.CardBoostedProposal`}
          cellParamsHolder={cardData.shoppingCartProposalItem}
        />
      </View>
    </AvatarCardFrame>
  );
});

/**
 * The title's box takes the height that the odds leave, and centres the title in it. It must
 * stretch, because its parent aligns children to the right and would otherwise shrink it to the
 * text's width. Two lines of title need 2 * 21 = 42 points.
 */
const styles = StyleSheet.create({
  offer: { flex: 1, alignItems: 'flex-end', paddingVertical: 15, paddingRight: 15 },
  titleSpace: { flex: 1, alignSelf: 'stretch', justifyContent: 'center', marginBottom: 10 },
  title: { flexShrink: 0, lineHeight: 21, textAlign: 'right' },
});
