import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { BaseUIAmountsFormatters } from '@/common/AmountFormatters';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { WarningSubtitle } from '@/ui/status/WarningSubtitle';
import { Text } from '@/ui/text/Text';

import { XpMark } from './XpMark';

/** The referral offer. */
export function TopTitle() {
  const maximum = BaseUIAmountsFormatters.withThousandsSeparators(
    useSelector(SportsBookSelectors.getReferralMaxBonusReceivedAmount),
  );
  const perDollar = useSelector(SportsBookSelectors.getReferralBonusReceivedAmountPerFriendPurchase);
  const { disclaimer } = useSelector(SportsBookSelectors.getInviteFriendsDescriptions);

  return (
    <View style={styles.box}>
      <Text accessibilityRole="header" accessibilityLabel={`${maximum} XP per friend`} size={24} weight="bold">
        {maximum} <XpMark size={24} /> per friend
      </Text>
      <Text
        accessibilityLabel={`Earn ${perDollar} XP for every $1 your friends spend on Quarn Coins.`}
        style={styles.offer}
      >
        Earn {perDollar} <XpMark size={15} /> for every $1 your friends spend on Quarn Coins.
      </Text>
      {!!disclaimer && <WarningSubtitle subtitle={disclaimer} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 7, padding: 15, paddingBottom: 4 },
  offer: { lineHeight: 20 },
});
