import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { AppTheme } from '@/common/AppTheme';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { IconGlow } from '@/ui/icons/IconGlow';
import type { IconName } from '@/ui/icons/IconName';
import { Screen } from '@/ui/screen/Screen';
import { Text } from '@/ui/text/Text';

import { TopTitle } from './TopTitle';
import { XpMark } from './XpMark';

const background = require('@/assets/pictures/invite/invite-friends-background.webp');

/** The offer alone: a visitor has no code and no earnings. */
export function InviteFriendsNonAuthedScreen() {
  const perDollar = useSelector(SportsBookSelectors.getReferralBonusReceivedAmountPerFriendPurchase);
  return (
    <Screen>
      <Image source={background} style={styles.background} />
      <TopTitle />
      <OfferBox iconName="gift" description="For every $1 your friends spend on Quarn Coins">
        Receive {perDollar} <XpMark size={18} />
      </OfferBox>
      <OfferBox iconName="invite-friend" description="You can invite an unlimited number of friends">
        Unlimited
      </OfferBox>
    </Screen>
  );
}

interface BoxProps {
  readonly iconName: IconName;
  readonly description: string;
  /** The title. */
  readonly children: ReactNode;
}

const OfferBox = ({ iconName, description, children }: BoxProps) => (
  <View style={styles.box}>
    <IconGlow iconName={iconName} size={20} glowColor="cyan" isGlowVisible />
    <View style={styles.texts}>
      <Text size={16} weight="bold">
        {children}
      </Text>
      <Text>{description}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  background: { position: 'absolute', bottom: 0, width: '100%', aspectRatio: 390 / 280 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    marginTop: 15,
    marginHorizontal: 15,
    padding: 15,
    borderRadius: 10,
    backgroundColor: AppTheme.colors.whiteOpacity(0.05),
  },
  texts: { flex: 1, gap: 4 },
});
