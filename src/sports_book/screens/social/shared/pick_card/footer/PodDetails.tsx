/*
 * Draws the sliding panel under a cash pick's footer, with a title and one row for each pod
 * showing its texts and the amount it contributed. CardOwnPickFooter owns the expanded flag and
 * mounts the panel only if there are pods. The open height is calculated from the number of pods,
 * not measured, so the constants and the styles have to agree.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { CashAmountFormatters } from '@/common/AmountFormatters';
import { AppTheme } from '@/common/AppTheme';
import type { Data__SB_Pick } from '@/model/picks/AdapterSBPick';
import { CardLine } from '@/screens/social/shared/pick_card/CardLine';
import { CardSection } from '@/screens/social/shared/pick_card/CardSection';
import { LineSeparator } from '@/screens/social/shared/pick_card/LineSeparator';
import { ImageIcons } from '@/ui/icons/ImageIcons';
import { UIPickUtils } from '@/ui/picks/UIPickUtils';
import { Text } from '@/ui/text/Text';

/**
 * Used for both the row style and the panel height, so a change here keeps the two in step.
 */
const ROW_HEIGHT = 40;
/**
 * Covers the title, about 34 points with its margins, and leaves the other 21 as space under the
 * table. A taller title needs a larger value, or the panel clips its last row.
 */
const HEIGHT_WITHOUT_ROWS = 55;

/** The server writes amounts as cents in braces: "{2000} of {20000} played". */
const withAmounts = (text: string) =>
  text.split(/\{([^}]+)\}/).map((piece, index) => {
    // Splitting on a capturing group puts the braced parts at odd indexes: the example gives "",
    // "2000", " of ", "20000", " played", so indexes 1 and 3 are formatted. Text in braces that is
    // not a number stays as plain text without its braces. The trim test is needed because Number
    // turns blanks into 0.
    const isAmount = index % 2 === 1 && piece.trim() !== '' && Number.isFinite(Number(piece));
    return isAmount ? (
      <Text key={index} size="inherit" color="inherit" weight="bold">
        {CashAmountFormatters.toQuarnCash(Number(piece))}
      </Text>
    ) : (
      piece
    );
  });

interface Props {
  readonly pick: Data__SB_Pick;
  readonly isExpanded: boolean;
}

/** The panel that lists how much of a cash stake came from each play-through pod. */
export function PodDetails({ pick, isExpanded }: Props) {
  const { pods } = pick.play_through_data;
  const color = UIPickUtils.getPickLabelColor(pick.state);
  // Three pods give 55 + 40 * 3 = 175 points when open. When closed, the height is 0 and the
  // overflow rule hides the content.
  const height = isExpanded ? HEIGHT_WITHOUT_ROWS + ROW_HEIGHT * pods.length : 0;
  // Each change of the target height animates from the current one, so a press in mid-slide turns
  // the panel around smoothly.
  const slide = useAnimatedStyle(() => ({ height: withTiming(height) }));

  // The rows stay mounted while closed, so that they can slide in both directions. Hence
  // aria-hidden, which keeps a screen reader out of the collapsed panel.
  return (
    <CardSection pick={pick} aria-hidden={!isExpanded}>
      <Animated.View style={[styles.panel, slide]}>
        <LineSeparator position="top" light={UIPickUtils.isWon(pick.state)} />
        <View style={styles.title}>
          <CardLine size={13} color={color} style={styles.titleText}>
            The Quarn Cash used for the pick has been sourced from:
          </CardLine>
        </View>
        <View style={styles.table}>
          {pods.map(({ pod_fkey, v_info, v_sub_info, risk_amount }, index) => (
            <View key={pod_fkey} style={[styles.row, index > 0 && styles.divided]}>
              <View style={styles.texts}>
                <CardLine size={12} color={color}>
                  {v_info}
                </CardLine>
                {!!v_sub_info && (
                  <CardLine size={10} color={color}>
                    {withAmounts(v_sub_info)}
                  </CardLine>
                )}
              </View>
              <ImageIcons.quarn_cash_vertical_Icon width={10} height={10} />
              <Text size={13} color="purple">
                {CashAmountFormatters.toQuarnCash(risk_amount)}
              </Text>
            </View>
          ))}
        </View>
      </Animated.View>
    </CardSection>
  );
}

/**
 * React Native counts borders and padding within a set height, so the divider does not make a row
 * taller than ROW_HEIGHT and the calculated panel height still holds.
 */
const styles = StyleSheet.create({
  panel: { marginHorizontal: 15, overflow: 'hidden' },
  title: { marginVertical: 10 },
  titleText: { lineHeight: 14 },
  table: { borderRadius: 4, backgroundColor: AppTheme.colors.purpleOpacity(0.06) },
  row: { height: ROW_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 5, padding: 5 },
  divided: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: AppTheme.colors.secondaryParagraph },
  texts: { flex: 1 },
});
