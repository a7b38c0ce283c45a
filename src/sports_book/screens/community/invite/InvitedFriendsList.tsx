import { FlashList } from '@shopify/flash-list';
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';

import { BaseUIAmountsFormatters } from '@/common/AmountFormatters';
import { AppTheme } from '@/common/AppTheme';
import type { Data__QCM_ReferralReportItem as Friend } from '@/model/wallet/AdapterQCMGetReferralReportResponse';
import { AppUtils } from '@/store/AppUtils';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { ImageIcons } from '@/ui/icons/ImageIcons';
import { flashListDefaults } from '@/ui/layout/AnimatedFlashList';
import { LabelSeparator } from '@/ui/layout/LabelSeparator';
import { ProgressBar } from '@/ui/status/ProgressBar';
import { Text } from '@/ui/text/Text';

interface Props {
  readonly referralData: readonly Friend[];
  readonly totalAmount: number;
  /** Scrolls with the list, above it. */
  readonly children?: ReactNode;
}

const keyOf = (friend: Friend) => String(friend.user_id);

/** What each invited friend has earned the user. The server names the amounts cents, but each cent is one XP. */
export function InvitedFriendsList({ referralData, totalAmount, children }: Props) {
  const maximum = useSelector(SportsBookSelectors.getReferralMaxBonusReceivedAmount);
  const { bottom } = useSafeAreaInsets();
  const header = (
    <>
      {children}
      <EarningSummary friendsCount={referralData.length} totalAmount={totalAmount} />
    </>
  );
  return (
    <FlashList
      {...flashListDefaults}
      data={referralData}
      keyExtractor={keyOf}
      renderItem={({ item }) => (
        <ReferralFriendItem referralReportItem={item} maxAmountWhichCanBeEarnedByUser={maximum} />
      )}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingBottom: 15 + bottom }}
      ListHeaderComponent={header}
    />
  );
}

interface SummaryProps extends Pick<Props, 'totalAmount'> {
  readonly friendsCount: number;
}

function EarningSummary({ friendsCount, totalAmount }: SummaryProps) {
  return (
    <View style={styles.header}>
      <LabelSeparator label="Earning Summary" />
      <View style={styles.summary}>
        <Figure caption="Total Earnings">
          <XpAmount amount={totalAmount} isTotal />
        </Figure>
        <Figure caption={AppUtils.pluraliseS(friendsCount, 'Friend')}>
          <Text size={24} weight="bold">
            {friendsCount}
          </Text>
        </Figure>
      </View>
    </View>
  );
}

const Figure = ({ caption, children }: { readonly caption: string; readonly children: ReactNode }) => (
  <View accessible style={styles.figure}>
    {children}
    <Text size={12} color="secondaryParagraph">
      {caption}
    </Text>
  </View>
);

function XpAmount({ amount, isTotal }: { readonly amount: number; readonly isTotal?: boolean }) {
  const text = BaseUIAmountsFormatters.withThousandsSeparators(amount);
  const pictureSize = isTotal ? 20 : 16;
  return (
    <View style={styles.row}>
      <Text
        accessibilityLabel={`${text} XP`}
        size={isTotal ? 24 : 16}
        weight={isTotal ? 'bold' : 'regular'}
        numberOfLines={1}
        adjustsFontSizeToFit
        style={styles.shrinking}
      >
        {text}
      </Text>
      <ImageIcons.xpIcon width={pictureSize} height={pictureSize} />
    </View>
  );
}

interface FriendProps {
  readonly referralReportItem: Friend;
  /** -1 until the configuration has arrived. */
  readonly maxAmountWhichCanBeEarnedByUser: number;
}

const ReferralFriendItem = memo(function ReferralFriendItem(props: FriendProps) {
  const { username, rewards_cash_earned_in_cents: earned } = props.referralReportItem;
  // 0 of 0 is not a number. The bar clamps every other result.
  const percent = Math.round((earned / props.maxAmountWhichCanBeEarnedByUser) * 100) || 0;
  return (
    <View testID={`ReferralFriendItem.${username}`} style={styles.item}>
      <ProgressBar activeColor="pink" progressInPercent={percent} />
      <View accessible style={[styles.row, styles.friend]}>
        <Text size={16} weight="bold" numberOfLines={1} style={styles.shrinking}>
          {username}
        </Text>
        <XpAmount amount={earned} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  header: { paddingTop: 8, paddingHorizontal: 15 },
  summary: { flexDirection: 'row', gap: 10, marginBottom: 4 },
  item: { paddingHorizontal: 15 },
  figure: {
    flex: 1,
    justifyContent: 'center',
    gap: 2,
    height: 66,
    paddingHorizontal: 15,
    borderRadius: 10,
    backgroundColor: AppTheme.colors.whiteOpacity(0.05),
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  friend: { justifyContent: 'space-between', marginTop: -5, marginBottom: 3, paddingHorizontal: 5 },
  shrinking: { flexShrink: 1 },
});
