import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import { BaseUIAmountsFormatters, CashAmountFormatters } from '@/common/AmountFormatters';
import { AppTheme, type ThemeColor } from '@/common/AppTheme';
import { SportsBookSelectors } from '@/store/selectors/SportsBookSelectors';
import { Button } from '@/ui/controls/Button';
import { ImageIcons } from '@/ui/icons/ImageIcons';
import { ModalBase } from '@/ui/modals/ModalBase';
import type { ModalHandle } from '@/ui/modals/PortalModal';
import { Text } from '@/ui/text/Text';

interface Props {
  readonly ref: Ref<ModalHandle>;
  readonly enteredAmount: number;
  readonly onPay: () => void;
}

/** The last step before XP is spent. */
export function ConfirmGiftCardPurchaseModal({ ref, enteredAmount, onPay }: Props) {
  const balance = useSelector(SportsBookSelectors.getXPBalance);
  const isShort = balance < enteredAmount;

  return (
    <ModalBase
      ref={ref}
      testID="ConfirmGiftCardPurchaseModal"
      mustBeRead
      containerStyle={styles.sheet}
      contentContainerStyle={styles.content}
    >
      <Text role="heading" size={24} weight="bold" color="purple" style={styles.centred}>
        Review and Pay
      </Text>
      <Text color="secondaryParagraph" style={[styles.centred, styles.explanation]}>
        Use the digital gift card on the next screen to pay the merchant. All gift card purchases are final.
      </Text>
      <Row label="Gift Card Purchase" amount={enteredAmount} />
      <Row label="Points Charge" amount={enteredAmount} isXP />
      <Row label="Available Points Balance" amount={balance} isXP color={isShort ? 'primary' : 'purple'} />
      <Button label="Pay Now" disabled={isShort} containerStyle={styles.pay} onPress={onPay} />
    </ModalBase>
  );
}

interface RowProps {
  readonly label: string;
  readonly amount: number;
  readonly isXP?: boolean;
  readonly color?: ThemeColor;
}

function Row({ label, amount, isXP, color = 'purple' }: RowProps) {
  const value = isXP
    ? BaseUIAmountsFormatters.withThousandsSeparators(amount)
    : CashAmountFormatters.toDollarAmount(amount);
  return (
    <View accessible aria-label={`${label}, ${value}${isXP ? ' XP' : ''}`} style={styles.row}>
      <Text size={16} color="secondaryParagraph" style={styles.label}>
        {label}
      </Text>
      <Text size={20} weight="bold" color={color}>
        {value}
      </Text>
      {isXP && <ImageIcons.xpIcon width={20} height={20} />}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { backgroundColor: AppTheme.colors.white },
  content: { paddingHorizontal: 15 },
  centred: { textAlign: 'center' },
  explanation: { marginVertical: 10 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    height: 50,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppTheme.colors.lightGrey,
  },
  label: { flex: 1 },
  pay: { marginTop: 20 },
});
