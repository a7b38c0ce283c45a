/*
 * Draws the row above a group of legs, with a title and subtitle at the left and the pick's odds
 * or the same-game icon at the right. CardSelectionsList places one wherever a group opens. The
 * type is tested twice, with different splits: a parlay differs from the rest in its texts, and
 * CONST_84_SAME_GAME_PARLAY_PLUS differs from the rest at the right end.
 */
import { StyleSheet, View } from 'react-native';

import { PickType } from '@/common/codes/AppEnumerations';
import { PickUtils } from '@/store/rules/PickUtils';
import { UIPickUtils } from '@/ui/picks/UIPickUtils';

import { CardLine } from './CardLine';
import type { PickLegProps } from './PickLeg';
import { SGPIcon } from './SGPIcon';

/**
 * The style below uses this same constant, so the exported value and the drawn height cannot drift
 * apart.
 */
export const CARD_MULTI_SELECTION_HEADER_HEIGHT = 50;

interface Props extends PickLegProps {
  /**
   * Counts the legs of the whole pick, not of one group, and is read for a parlay only.
   */
  readonly selectionsCount: number;
  /** The odds of the whole pick. */
  readonly coeff: number;
}

/** The header of a parlay, or of one event's legs in a same-game parlay. `selection` is the first leg under it. */
export function CardMultiSelectionHeader({ type, selection, selectionsCount, state, currency, coeff }: Props) {
  const { title, subtitle } =
    type === PickType.CONST_82_PARLAY
      ? UIPickUtils.getParlayHeaderText(selectionsCount)
      : UIPickUtils.getSGPHeaderText(selection);

  return (
    <View style={[styles.row, { backgroundColor: UIPickUtils.getPickBackgroundColor(state, currency) }]}>
      <View style={styles.texts}>
        <CardLine weight="bold">{title}</CardLine>
        <CardLine size={12} color={UIPickUtils.getPickLabelColor(state)}>
          {subtitle}
        </CardLine>
      </View>
      {type === PickType.CONST_84_SAME_GAME_PARLAY_PLUS ? (
        <SGPIcon type="blue" size="small" />
      ) : (
        <CardLine weight="bold">{PickUtils.parseCoeff(coeff)}</CardLine>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    height: CARD_MULTI_SELECTION_HEADER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    marginHorizontal: 10,
    paddingTop: 5,
    paddingLeft: 15,
    paddingRight: 10,
  },
  texts: { flex: 1 },
});
