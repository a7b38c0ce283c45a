import { StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { PickType } from '@/common/codes/AppEnumerations';
import type { PopularParlayLeg } from '@/model/social/eventStats';
import { CardLine } from '@/screens/social/shared/pick_card/CardLine';

import { legHeightOf } from './parlayLayout';

interface Props {
  readonly type: PickType;
  readonly popularParlayProposal: PopularParlayLeg;
  readonly isLast: boolean;
}

/** One leg of a popular parlay. */
export function CardMultiSelection({ type, popularParlayProposal: leg, isLast }: Props) {
  const isParlay = type === PickType.CONST_82_PARLAY;
  const market = isParlay ? leg.market_name.toUpperCase() : leg.market_name;
  return (
    <View style={[styles.row, { height: legHeightOf(type) }]}>
      <View style={styles.timeline}>
        <View style={styles.ring} />
        {!isLast && <View style={styles.line} />}
      </View>
      <View style={styles.texts}>
        <CardLine weight="bold" color="white">
          {leg.selection_name}
        </CardLine>
        <CardLine size={12} color="secondaryParagraph">
          {leg.market_note ? `${market} (${leg.market_note})` : market}
        </CardLine>
        {isParlay && (
          <CardLine size={12} color="secondaryParagraph">
            {leg.event_info}
          </CardLine>
        )}
      </View>
    </View>
  );
}

const { lightGrey } = AppTheme.colors;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 10, paddingHorizontal: 15 },
  timeline: { alignItems: 'center' },
  ring: { width: 14, height: 14, borderRadius: 7, borderWidth: 2, borderColor: lightGrey },
  line: { flex: 1, width: 2, backgroundColor: lightGrey },
  // Centres the first line on the ring.
  texts: { flex: 1, marginTop: -2 },
});
