import { FlashList, type ListRenderItem } from '@shopify/flash-list';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useSelector } from 'react-redux';

import { BaseUIAmountsFormatters } from '@/common/AmountFormatters';
import { AppTheme } from '@/common/AppTheme';
import { TransactionType as Type } from '@/common/codes/ServerEnumerations';
import { DateFormatters } from '@/common/time/DateFormatters';
import type { Data__QCM_Transaction as Transaction } from '@/model/wallet/AdapterQCMTransaction';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { Icon } from '@/ui/icons/Icon';
import { ImageIcons } from '@/ui/icons/ImageIcons';
import { flashListDefaults } from '@/ui/layout/AnimatedFlashList';
import { RegularHeader } from '@/ui/screen/RegularHeader';
import { Screen } from '@/ui/screen/Screen';
import { Text } from '@/ui/text/Text';

const LABELS: Partial<Record<Type, string>> = {
  [Type.CONST_4043_V2_POINTS_BONUS_COMPLETED_CHALLENGE]: 'Challenge Completed',
  [Type.CONST_4049_V3_XPOINTS_BONUS_COMPLETED_CHALLENGE]: 'Challenge Completed',
  [Type.CONST_4045_V2_POINTS_BONUS_PLACE_PICK]: 'Quarn Coins Pick',
  [Type.CONST_4048_V3_XPOINTS_BONUS_PLACE_PICK]: 'Quarn Coins Pick',
  [Type.CONST_4046_V2_POINTS_BONUS_COMPLETED_ALL_DAILY_CHALLENGES]: 'All Daily Challenges Completed',
  [Type.CONST_4050_V3_XPOINTS_BONUS_COMPLETED_ALL_DAILY_CHALLENGES]: 'All Daily Challenges Completed',
};

const renderItem: ListRenderItem<Transaction> = ({ item }) => <TransactionItem transaction={item} />;

/** Shows the stored report. Open it with `openXpHistory`, which loads that. */
export function RewardsPointsHistoryScreen() {
  const { data } = useSelector(CoreSelectors.pointsTransactionsReport);
  const { bottom } = useSafeAreaInsets();
  return (
    <>
      <RegularHeader title="Details" />
      <Screen testID="RewardsPointsHistoryScreen" withTopShadow>
        <FlashList
          {...flashListDefaults}
          data={data}
          renderItem={renderItem}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={{ paddingBottom: bottom }}
          ListHeaderComponent={Title}
        />
      </Screen>
    </>
  );
}

const Title = () => (
  <Text accessibilityRole="header" size={20} weight="bold" style={styles.title}>
    Recently Earned XP
  </Text>
);

function TransactionItem({ transaction }: { readonly transaction: Transaction }) {
  const xp = BaseUIAmountsFormatters.withThousandsSeparators(transaction.obtained_v3_xpoints);
  return (
    <View accessible style={styles.card}>
      <View style={styles.texts}>
        <Text size={16} weight="bold" color="purple" numberOfLines={1} adjustsFontSizeToFit>
          {LABELS[transaction.type] ?? 'Unknown'}
        </Text>
        <View style={styles.line}>
          <Icon iconName="calendar" size={12} color="secondaryParagraph" />
          <Text color="secondaryParagraph">{DateFormatters.formatDateTime(transaction.created_timestamp_utc)}</Text>
        </View>
      </View>
      <View style={[styles.line, styles.pill]}>
        <Text aria-label={`${xp} XP`} size={16} weight="bold">
          {xp}
        </Text>
        <ImageIcons.xpIcon width={20} height={20} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { marginVertical: 20, marginLeft: 15 },
  card: {
    height: 70,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    marginVertical: 7,
    marginHorizontal: 17,
    paddingHorizontal: 15,
    borderRadius: 5,
    backgroundColor: AppTheme.colors.white,
  },
  texts: { flex: 1, gap: 5 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  pill: { height: 32, paddingHorizontal: 10, borderRadius: 5, backgroundColor: AppTheme.colors.purple },
});
