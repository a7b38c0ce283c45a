/*
 * Draws the common frame of a currency card: a face image over the whole area, a tinted header
 * with icon, title and amount, and below it whatever children the caller adds. The exported
 * measures let the stack lay cards out to match.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { AppUtils } from '@/store/AppUtils';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { Text } from '@/ui/text/Text';

/**
 * Computed once when the module loads. A device width of 375 gives a card 340 wide and about 194
 * high.
 */
export const DEBIT_CARD_WIDTH = AppUtils.deviceWidth - 35;
export const DEBIT_CARD_HEIGHT = DEBIT_CARD_WIDTH / 1.75;
/** The height of a card's header, which is also how much of it shows behind the next card of the stack. */
export const DEBIT_CARD_PADDING = 40;
export const DEBIT_CARD_RADIUS = 10;

interface Props {
  readonly face: number;
  readonly icon: ReactNode;
  readonly title: string;
  readonly amount: string;
  readonly headerTint: string;
  readonly children?: ReactNode;
}

export function DebitCard({ face, icon, title, amount, headerTint, children }: Props) {
  // Signed-out users see the title with an empty amount, whatever the caller passed.
  const isAuthenticated = useSelector(AppSelectors.isAuthenticated);
  return (
    <View style={styles.card}>
      <Image source={face} style={StyleSheet.absoluteFill} />
      <View style={[styles.header, { backgroundColor: headerTint }]}>
        {icon}
        <Text size={16} weight="bold" style={[styles.embossed, styles.title]}>
          {title}
        </Text>
        <Text size={16} weight="bold" style={styles.embossed}>
          {isAuthenticated ? amount : ''}
        </Text>
      </View>
      {children}
    </View>
  );
}

/**
 * The image fills the card absolutely, so it needs the hidden overflow to be cut to the rounded
 * corners.
 */
const styles = StyleSheet.create({
  card: { width: DEBIT_CARD_WIDTH, height: DEBIT_CARD_HEIGHT, borderRadius: DEBIT_CARD_RADIUS, overflow: 'hidden' },
  header: { height: DEBIT_CARD_PADDING, flexDirection: 'row', alignItems: 'center', gap: 7, paddingHorizontal: 10 },
  title: { flex: 1 },
  embossed: { textShadowColor: 'rgba(60,20,0,0.45)', textShadowRadius: 3, textShadowOffset: { width: 0, height: 1 } },
});
