/*
 * Draws a heading and a horizontally scrolling row of numbered cards, one for each entry of a
 * fixed list.
 */
import { ScrollView, StyleSheet, View } from 'react-native';

import { AppTheme } from '@/common/AppTheme';
import { AppUtils } from '@/store/AppUtils';
import { CardContainer } from '@/ui/layout/CardContainer';
import { Text } from '@/ui/text/Text';

/**
 * The order sets the numbers on the cards, starting at 1. Each text is also its card's React key,
 * so no two may be equal. The line break fits the two-line limit of the title.
 */
const WAYS = ['Daily Login\nBonus', 'Purchase Quarn\nCoins', 'Mail-in\nentry', 'Social Media\nGiveaway'];

/**
 * Dividing the width by 2.6 leaves a card cut off at the edge, which shows that the row scrolls.
 * At 390 a card is 150 wide, so the third starts at 15 + 2 * (150 + 10) = 335 and shows 55.
 */
export const WaysToGetQuarnCash = () => (
  <View style={styles.section}>
    <Text accessibilityRole="header" size={16} weight="bold" style={styles.heading}>
      Ways to Get Quarn Cash
    </Text>
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {WAYS.map((way, index) => (
        <CardContainer
          key={way}
          width={AppUtils.deviceWidth / 2.6}
          height={60}
          containerStyle={styles.card}
          contentContainerStyle={styles.content}
        >
          <Text font="headline" weight="bold" size={54} color="violet" opacity={0.5}>
            {index + 1}
          </Text>
          <Text size={AppTheme.isNarrow ? 12 : 15} numberOfLines={2} adjustsFontSizeToFit style={styles.title}>
            {way}
          </Text>
        </CardContainer>
      ))}
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 12, paddingTop: 15, paddingBottom: 25 },
  heading: { marginHorizontal: 15 },
  row: { gap: 10, paddingHorizontal: 15 },
  card: { marginHorizontal: 0, marginBottom: 0 },
  content: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingLeft: 8 },
  title: { flex: 1 },
});
