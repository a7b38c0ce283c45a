import { Image } from 'expo-image';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { BaseUIAmountsFormatters } from '@/common/AmountFormatters';
import { AppTheme } from '@/common/AppTheme';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { ModalBase } from '@/ui/modals/ModalBase';
import type { ModalHandle } from '@/ui/modals/PortalModal';
import { Text } from '@/ui/text/Text';

import { XpMark } from './XpMark';

const pictures = {
  share: require('@/assets/pictures/invite/ico_circle.webp'),
  friend: require('@/assets/pictures/invite/ico_circle_invited_friend.webp'),
  xp: require('@/assets/pictures/invite/ico_circle_xp.webp'),
  coins: require('@/assets/pictures/invite/ico_coin_bundle.webp'),
  giftCards: require('@/assets/pictures/invite/ico_circle_gift_cards.webp'),
};

/** Explains how referrals earn XP, and what XP buys. */
export function InviteFriendsDescModal({ ref }: { readonly ref: Ref<ModalHandle> }) {
  const { referral_text } = useSelector(CoreSelectors.Miscellaneous.onboardingPromotion);
  const perDollar = BaseUIAmountsFormatters.withThousandsSeparators(
    useSelector(SportsBookSelectors.getReferralBonusReceivedAmountPerFriendPurchase),
  );

  return (
    <ModalBase ref={ref} testID="InviteFriendsDescModal">
      <View style={styles.section}>
        <Text accessibilityRole="header" size={16} weight="bold">
          How does it work ?
        </Text>
        <Point picture={pictures.share} text="Copy the referral code or referral link and share with your friends." />
        <Point picture={pictures.friend} text={referral_text} />
        <Point
          picture={pictures.xp}
          text={`You will earn ${perDollar}XP for every dollar your friends spend purchasing Quarn Coins.`}
        />
      </View>
      <View style={styles.divider} />
      <View style={styles.section}>
        <Text accessibilityRole="header" accessibilityLabel="What can I use my XP for?" size={16} weight="bold">
          What can I use my <XpMark size={18} /> for ?
        </Text>
        <Point picture={pictures.coins} text="Purchasing Quarn Coins." />
        <Point picture={pictures.giftCards} text="Purchase gift cards from your favorite brands." />
      </View>
    </ModalBase>
  );
}

const Point = ({ picture, text }: { readonly picture: number; readonly text: string }) => (
  <View style={styles.point}>
    <Image source={picture} style={styles.picture} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  section: { gap: 15, paddingHorizontal: 15, paddingBottom: 20 },
  divider: { height: 1, marginBottom: 20, backgroundColor: AppTheme.colors.whiteOpacity(0.1) },
  point: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 35, height: 35 },
  text: { flex: 1, lineHeight: 20 },
});
