import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { WithdrawalBankAccountType } from '@/common/codes/AppEnumerations';
import { chooseAccountType, type TextField } from '@/screens/wallet/redeem/withdrawForm';
import { LegacyInput } from '@/ui/form/legacy/LegacyInput';
import type { LegacyRegularTextProps } from '@/ui/form/legacy/LegacyRegularText';
import { LabelSeparator } from '@/ui/layout/LabelSeparator';
import { Spacing } from '@/ui/layout/Spacing';
import { Disclaimer } from '@/ui/status/Disclaimer';

import { useMakeWithdraw, useTextField } from './MakeWithdrawContextProvider';

const ACCOUNT_TYPES = [
  { value: WithdrawalBankAccountType.CONST_7401_CHECKING, label: 'Checking' },
  { value: WithdrawalBankAccountType.CONST_7402_SAVINGS, label: 'Savings' },
];

/** The fields of the methods whose payout details the user types. */
export function WithdrawalProviderForm() {
  switch (useMakeWithdraw().form.method) {
    case 'bitcoin':
      return (
        <Section
          title="Bitcoin Address"
          disclaimer="Ensure the address entered is a valid BTC address. Bitcoin transactions are not reversible."
        >
          <Field name="bitcoinAddress" placeholder="BTC Address" />
        </Section>
      );
    case 'cashApp':
      return (
        <Section title="Cash App Account Details">
          <Field name="cashTag" placeholder="$Cashtag" />
        </Section>
      );
    case 'bankWire':
      return (
        <Section title="Bank Account Details">
          <Field name="routingNumber" placeholder="Routing Number" keyboardType="number-pad" maxLength={9} />
          <Field name="accountNumber" placeholder="Account Number" keyboardType="number-pad" />
          <AccountTypeSelect />
        </Section>
      );
    case 'skrill':
      return (
        <Section
          title="Skrill Email Address"
          disclaimer="Make sure the email address above matches the one associated with your Skrill account."
        >
          <SkrillEmail />
        </Section>
      );
    default:
      return null;
  }
}

type SectionProps = PropsWithChildren<{ readonly title: string; readonly disclaimer?: string }>;

const Section = ({ title, disclaimer, children }: SectionProps) => (
  <View>
    <LabelSeparator label={title} />
    <View style={styles.fields}>{children}</View>
    {!!disclaimer && (
      <Spacing top={20}>
        <Disclaimer disclaimer={disclaimer} />
      </Spacing>
    )}
  </View>
);

/** The keyboard must not correct or capitalise a payout address: that would send the money elsewhere. */
function Field({ name, ...props }: { readonly name: TextField } & Omit<LegacyRegularTextProps, 'validationState'>) {
  const field = useTextField(name);
  return <LegacyInput.RegularText {...field} {...props} autoCapitalize="none" autoCorrect={false} />;
}

function SkrillEmail() {
  const field = useTextField('skrillEmail');
  return <LegacyInput.Email {...field} />;
}

function AccountTypeSelect() {
  const { form, update } = useMakeWithdraw();
  return (
    <LegacyInput.Select
      placeholder="Account Type"
      data={ACCOUNT_TYPES}
      validationState={form.accountType}
      onSelect={(type) => () => update((now) => chooseAccountType(now, type))}
    />
  );
}

const styles = StyleSheet.create({ fields: { gap: 10 } });
