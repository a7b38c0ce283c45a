/*
 * Puts an offer's former odds, an icon in the currency's accent colour and the boosted odds in one
 * row. A single slot feeds both ends: its proposal's prev_coeff becomes the crossed-out text,
 * while the whole slot goes on to CardBoostedProposal.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import type { CellSlot } from '@/screens/sports/cards/records/GameCard';
import { PickUtils } from '@/store/rules/PickUtils';
import { useCurrencyColors } from '@/ui/currency/useCurrencyColors';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/text/Text';

import { CardBoostedProposal } from './CardBoostedProposal';

interface Props {
  readonly shoppingCartProposalItem: CellSlot;
  readonly testID: string;
}

/** The usual odds, crossed out, and the boosted ones. */
export function CardBoostedProposalsInfo({ shoppingCartProposalItem: holder, testID }: Props) {
  const { accent } = useCurrencyColors();
  return (
    <View style={styles.row}>
      <CardBoostedProposalCrossedCoeff prevCoeff={holder?.proposal.prev_coeff} />
      <Icon iconName="boosted-odds" size={16} color={accent} />
      <CardBoostedProposal testID={`${testID}.CardBoostedProposal`} cellParamsHolder={holder} />
    </View>
  );
}

/**
 * Takes the bare number rather than the slot, so memo skips the formatting when a new slot object
 * brings the same coefficient.
 */
const CardBoostedProposalCrossedCoeff = memo(function CrossedCoeff({ prevCoeff }: { readonly prevCoeff?: number }) {
  // An empty slot gives undefined here. That and 0 both hide the crossed-out odds, while the icon
  // and the boosted cell stay.
  if (!prevCoeff) return null;
  const odds = PickUtils.parseCoeff(prevCoeff);
  return (
    <View style={styles.crossed}>
      <Text color="secondaryParagraph" accessibilityLabel={`was ${odds}`}>
        {odds}
      </Text>
      <View style={styles.strike} />
    </View>
  );
});

/**
 * The strike is centred by arithmetic: (28 - 2) / 2 = 13 from the top. It starts 20% before the
 * box and is 140% wide, so it sticks out equally on both sides before it is rotated.
 */
const styles = StyleSheet.create({
  row: { alignSelf: 'flex-end', flexDirection: 'row', alignItems: 'center', gap: 6, marginRight: 15, marginBottom: 15 },
  crossed: {
    height: 28,
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderRadius: 6,
    backgroundColor: AppTheme.colors.spaceCadet,
  },
  strike: {
    position: 'absolute',
    top: 13,
    left: '-20%',
    width: '140%',
    height: 2,
    borderRadius: 1,
    backgroundColor: AppTheme.colors.primary,
    transform: [{ rotate: '-25deg' }],
  },
});
