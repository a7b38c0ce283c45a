import { Pressable, StyleSheet, View } from 'react-native';

import { CashAmountFormatters } from '@/common/AmountFormatters';
import { AppTheme } from '@/common/AppTheme';
import { Icon } from '@/ui/icons/Icon';
import { Text } from '@/ui/text/Text';

import { ChargeLine } from './ChargeLine';

interface Props {
  readonly amount: number;
  readonly isSelected: boolean;
  readonly onPress: () => void;
}

export const PurchaseAmountCard = ({ amount, isSelected, onPress }: Props) => (
  <Pressable
    testID={`PurchaseAmountCard.${amount}`}
    role="radio"
    aria-checked={isSelected}
    style={[styles.card, isSelected && styles.raised]}
    onPress={onPress}
  >
    <Text size={30} weight="bold">
      {CashAmountFormatters.toDollarAmount(amount)}
    </Text>
    <ChargeLine amount={amount} weight="bold" />
    {isSelected && (
      <View style={[StyleSheet.absoluteFill, styles.border]}>
        <Icon iconName="filled-checkmark" size={20} style={styles.checkmark} />
      </View>
    )}
  </Pressable>
);

const styles = StyleSheet.create({
  card: {
    height: 80,
    marginHorizontal: 20,
    marginVertical: 10,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: AppTheme.colors.whiteOpacity(0.1),
  },
  raised: { top: -3 },
  border: { borderWidth: 3, borderRadius: 8, borderColor: AppTheme.colors.white },
  checkmark: { position: 'absolute', top: 5, right: 5 },
});
