/*
 * Frames a bundle as a button with a light behind its content. The order of drawing matters: the
 * light comes first, then the children from the page, and the ribbon on top. Screen readers get
 * the coins and the price as the label and the promotion as a hint.
 */
import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';

import { CashAmountFormatters } from '@/common/AmountFormatters';
import type { Data__SB_PlayThroughBundle } from '@/model/wallet/AdapterSBPlayThroughBundle';
import { CardContainer } from '@/ui/layout/CardContainer';

import { BundleRibbon } from './BundleRibbon';
import { coinsText } from './bundleTexts';

interface Props {
  readonly bundle: Data__SB_PlayThroughBundle;
  readonly width: number;
  readonly height: number;
  /** The centre of the light behind the bundle's picture. */
  readonly glowAt: { readonly left: number; readonly top: number };
  /** For screen readers: what comes with the coins. */
  readonly promotion?: string;
  /**
   * Applied after the card's own content style, so it wins where both set the same property.
   */
  readonly contentStyle?: StyleProp<ViewStyle>;
  readonly onPress: () => void;
  readonly children: ReactNode;
}

/** The pressable frame of a bundle on either page, with its ribbon. */
export function BundleCard({ bundle, width, height, glowAt, promotion, contentStyle, onPress, children }: Props) {
  // The bundle holds its price in cents, so 199 stands for $1.99.
  const price = CashAmountFormatters.toDollarAmount(bundle.price_in_cents);
  return (
    <TouchableOpacity
      testID={`bundle.${bundle.bundle_code}`}
      accessibilityRole="button"
      accessibilityLabel={`${coinsText(bundle.amount_social_coins)}, ${price}`}
      accessibilityHint={promotion}
      onPress={onPress}
    >
      <CardContainer
        width={width}
        height={height}
        containerStyle={styles.frame}
        contentContainerStyle={[styles.content, contentStyle]}
      >
        <Image
          source={require('@/assets/pictures/shop/bundleGlow.webp')}
          contentFit="fill"
          style={[styles.glow, glowAt]}
        />
        {children}
        <BundleRibbon bundle={bundle} />
      </CardContainer>
    </TouchableOpacity>
  );
}

/**
 * The negative margins are half the picture's size, which puts its centre on glowAt. For left 60
 * and top 80 the picture spans -50 to 170 across and -20 to 180 down, and the content's hidden
 * overflow cuts off what sticks out.
 */
const styles = StyleSheet.create({
  frame: { marginHorizontal: 0, marginBottom: 0 },
  glow: { position: 'absolute', width: 220, height: 200, marginLeft: -110, marginTop: -100 },
  content: { overflow: 'hidden' },
});
