/*
 * Shows a sheet with a full-width picture whose lower half carries three texts and a button. The
 * texts come from the casino promotion in the store, and the button's label and action come from
 * `useCasinoPromotionButton`. The parent controls the sheet through `ref` and learns through
 * `onHide` that the button was pressed.
 */
import { Image } from 'expo-image';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { useCasinoPromotionButton } from '@/screens/shop/shared/useCasinoPromotionButton';
import { AppUtils } from '@/store/AppUtils';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { Button } from '@/ui/controls/Button';
import { ImageIcons } from '@/ui/icons/ImageIcons';
import { ModalBase } from '@/ui/modals/ModalBase';
import { ModalTopGradient } from '@/ui/modals/ModalTopGradient';
import type { ModalHandle } from '@/ui/modals/PortalModal';
import { MarkdownUtils } from '@/ui/text/MarkdownUtils';
import { Text } from '@/ui/text/Text';

const { colors } = AppTheme;

/**
 * Maps the tokens that may occur in the second promotion text to the icons drawn in their place.
 * The keys must match the tokens in that text exactly, angle brackets and spaces included.
 */
const icons = {
  '<dollar banknote>': <ImageIcons.quarn_cash_vertical_Icon width={40} height={40} />,
  '<quarn coin>': <ImageIcons.tokenCoinIcon width={35} height={35} />,
};

interface Props {
  /**
   * Passed on to ModalBase, so the parent holds the handle of the modal itself.
   */
  readonly ref: Ref<ModalHandle>;
  readonly onHide: () => void;
  readonly testID: string;
}

/** Promotes the casino after a claim of the daily bundle. */
export function CasinoPromotionModal({ ref, onHide, testID }: Props) {
  const promotion = useSelector(CoreSelectors.Miscellaneous.casinoPromotion);
  const button = useCasinoPromotionButton();
  // Keeps the button clear of the system area at the bottom, with at least 30 below it: an inset
  // of 34 gives 34, an inset of 0 gives 30.
  const paddingBottom = Math.max(30, useSafeAreaInsets().bottom);

  // Asks the parent to hide the sheet before the button's own action runs, so the request to close
  // does not depend on how that action ends.
  const openCasino = () => {
    onHide();
    button.onPress();
  };

  // The picture comes first and is positioned absolutely, so it lies behind the texts and takes no
  // room in the layout.
  return (
    <ModalBase ref={ref} testID={testID} containerStyle={styles.sheet} contentContainerStyle={styles.content}>
      <Image source={require('@/assets/pictures/casinoPromotion.webp')} style={styles.picture} />
      <ModalTopGradient
        gradientHeight={100}
        borderGradientColors={[colors.coquelicotOpacity(0), colors.coquelicotOpacity(0.3)]}
      />
      <View style={[styles.texts, { paddingBottom }]}>
        <Text accessibilityRole="header" size={18} weight="bold" style={styles.centred}>
          {promotion.casino_follow_up_modal_first_text}
        </Text>
        <Text
          font="headline"
          weight="bold"
          size={AppTheme.isNarrow ? 30 : 40}
          numberOfLines={2}
          ellipsizeMode="middle"
          style={[styles.centred, styles.offer]}
        >
          {MarkdownUtils.toTextWithIcons(promotion.casino_follow_up_modal_second_text, icons)}
        </Text>
        <Text size={10} style={[styles.centred, styles.terms]}>
          {promotion.casino_follow_up_modal_third_text}
        </Text>
        <Button label={button.label} onPress={openCasino} />
      </View>
    </ModalBase>
  );
}

/**
 * 0.875 is the picture's width divided by its height, so a screen 350 wide gives a height of 400.
 */
const PICTURE_HEIGHT = AppUtils.deviceWidth / 0.875;

/**
 * For a picture 400 high, the texts' block is at least 400 high with 200 of padding on top, and
 * its content is pushed to the bottom. Longer texts make the block grow and do not climb into the
 * upper half. The sheet's own vertical padding is 0, so the picture starts at the top edge.
 */
const styles = StyleSheet.create({
  sheet: { backgroundColor: colors.purple },
  content: { paddingTop: 0, paddingBottom: 0 },
  picture: { position: 'absolute', width: '100%', height: PICTURE_HEIGHT },
  // The upper half of the picture stays free of text.
  texts: {
    minHeight: PICTURE_HEIGHT,
    justifyContent: 'flex-end',
    paddingTop: PICTURE_HEIGHT / 2,
    paddingHorizontal: 15,
  },
  centred: { textAlign: 'center' },
  offer: { marginTop: 5 },
  terms: { marginTop: 10, marginBottom: 20 },
});
