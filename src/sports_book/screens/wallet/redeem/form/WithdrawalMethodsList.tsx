import { Image } from 'expo-image';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSelector } from 'react-redux';

import { CashAmountFormatters } from '@/common/AmountFormatters';
import { AppTheme } from '@/common/AppTheme';
import type { Constants } from '@/common/config/Constants';
import { chooseMethod } from '@/screens/wallet/redeem/withdrawForm';
import type { AppState } from '@/store/rootReducer';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { Checkmark } from '@/ui/icons/Checkmark';
import { Icon } from '@/ui/icons/Icon';
import { LabelSeparator } from '@/ui/layout/LabelSeparator';
import { Text } from '@/ui/text/Text';

import { useMakeWithdraw } from './MakeWithdrawContextProvider';
import { whiteCard } from './whiteCard';

const { colors } = AppTheme;

const shortened = (dollars: number) => `$${CashAmountFormatters.toShortenQCDollarAmount(dollars)}`;

export function WithdrawalMethodsList() {
  const methods = useSelector(CoreSelectors.Withdrawal.withdrawalAvailableMethods);
  return (
    <>
      <LabelSeparator label="Prize Redemption Methods" containerStyle={styles.heading} />
      {methods.map((method) => (
        <WithdrawalMethodsListItem key={method.value} method={method} />
      ))}
    </>
  );
}

function WithdrawalMethodsListItem({ method }: { readonly method: (typeof Constants.withdrawalMethods)[number] }) {
  const { update } = useMakeWithdraw();
  const { min, max } = useSelector((state: AppState) =>
    CoreSelectors.Withdrawal.withdrawalLimitSingleConfigFactory(state, method.value),
  );
  const limits = [`Min: ${shortened(min)}`, `Max: ${Number.isFinite(max) ? shortened(max) : 'Varies'}`];
  const isInstant = method.value === 'mazooma';
  const isDisabled = method.value === 'cashApp';

  return (
    <TouchableOpacity
      testID={`method.${method.value}`}
      accessibilityRole="button"
      aria-label={[method.label, ...limits].join(', ')}
      disabled={isDisabled}
      style={styles.card}
      onPress={() => update((form) => chooseMethod(form, method.value))}
    >
      <View style={styles.upper}>
        {!isInstant && <Image source={method.imageSource} contentFit="contain" style={styles.picture} />}
        <View style={styles.name}>
          <Text size={16} weight="bold" color="purple">
            {method.label}
          </Text>
          {isInstant && <Image source={require('@/assets/pictures/payment/bankStrip.webp')} style={styles.banks} />}
        </View>
        {isDisabled ? (
          <Text size={16} weight="bold" color="secondaryParagraph" style={styles.unavailable}>
            {'Temporarily\nUnavailable'}
          </Text>
        ) : (
          <Icon iconName="chevron-right" size={15} color="purple" />
        )}
      </View>
      <View style={styles.strip}>
        {limits.map((limit) => (
          <Text key={limit} size={13} color="secondaryParagraph">
            {limit}
          </Text>
        ))}
        {isInstant && <ListItemChip label="Fastest" />}
      </View>
      {isDisabled && <View style={[StyleSheet.absoluteFill, styles.veil]} />}
    </TouchableOpacity>
  );
}

const ListItemChip = ({ label }: { readonly label: string }) => (
  <View style={styles.chip}>
    <Text size={9} weight="bold">
      {label.toUpperCase()}
    </Text>
    <Checkmark size={20} containerStyle={styles.check} />
  </View>
);

const styles = StyleSheet.create({
  heading: { paddingTop: 20, paddingBottom: 10 },
  card: { ...whiteCard, height: 100, marginTop: 10, overflow: 'hidden' },
  upper: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 15 },
  picture: { width: 35, height: 35 },
  name: { flex: 1, gap: 4 },
  banks: { width: 130, height: 30, marginLeft: -1.5, marginBottom: -3 },
  unavailable: { textAlign: 'right', lineHeight: 19 },
  strip: {
    height: 30,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 15,
    backgroundColor: colors.lineColor,
  },
  veil: { backgroundColor: colors.blackOpacity(0.3) },
  chip: {
    height: 18,
    justifyContent: 'center',
    marginLeft: 'auto',
    marginRight: 8,
    paddingLeft: 9,
    paddingRight: 15,
    borderRadius: 9,
    backgroundColor: colors.tertiary,
  },
  check: { position: 'absolute', top: -1, right: -10, borderWidth: 1.5, borderColor: colors.white },
});
