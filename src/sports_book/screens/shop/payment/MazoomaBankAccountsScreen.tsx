import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';

import type { ScreenProps } from '@/common/navigation/routes';
import type { PaymentMethodToken } from '@/model/wallet/AdapterQCMPaymentMethodToken';
import {
  type BankSelection,
  isRegisterToken,
  REGISTER_TOKEN,
  toggleSelection,
} from '@/screens/shop/shared/banks/bankSelection';
import { RegisterNewBankButton } from '@/screens/shop/shared/banks/RegisterNewBankButton';
import { VerifiedBanksList } from '@/screens/shop/shared/banks/VerifiedBanksList';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { Button } from '@/ui/controls/Button';
import { useNewestState } from '@/ui/hooks/useNewestState';
import { useOneAtATime } from '@/ui/hooks/useOneAtATime';
import { LabelSeparator } from '@/ui/layout/LabelSeparator';
import { RegularHeader } from '@/ui/screen/RegularHeader';
import { Screen } from '@/ui/screen/Screen';
import { RegularLoadingContainer } from '@/ui/status/RegularLoadingContainer';
import { WarningSubtitle } from '@/ui/status/WarningSubtitle';

import { PaymentMethodsUtils } from './PaymentMethodsUtils';

/** Asks which saved bank account pays for the bundle, or whether to register a new one. */
export function MazoomaBankAccountsScreen({ route: { params } }: ScreenProps<'MazoomaBankAccountsScreen'>) {
  const accounts = useSelector(CoreSelectors.Miscellaneous.mazoomaTokens);
  const [selection, setSelection, getSelection] = useNewestState<BankSelection>(null);

  const toggle = (pressed: NonNullable<BankSelection>) => setSelection((now) => toggleSelection(now, pressed));
  const submit = useOneAtATime(() => PaymentMethodsUtils.handleMazoomaFlowSubmit(getSelection(), params));

  function deleteAccount({ payment_token }: PaymentMethodToken) {
    setSelection(null);
    void PrivateCoreApi.safeBlockingTransparentDisablePaymentToken(payment_token);
  }

  return (
    <>
      <RegularHeader title="Instant Bank Transfer" />
      <RegularLoadingContainer onRequest={PrivateCoreApi.safeBlockingTransparentGetPaymentTokens}>
        <Screen testID="MazoomaBankAccountsScreen" preset="scroll" withTopShadow style={styles.content}>
          <LabelSeparator label="Select a Bank Account:" />
          <VerifiedBanksList
            banksList={accounts}
            selectedBankAccount={selection}
            onSelectBankAccount={toggle}
            onDeleteBankAccount={deleteAccount}
          />
          <RegisterNewBankButton selectedBankAccount={selection} onPress={() => toggle(REGISTER_TOKEN)} />
          <View style={styles.note}>
            <WarningSubtitle subtitle="Your purchase will be credited to your Quarn account instantly." />
          </View>
          <Button label={isRegisterToken(selection) ? 'Next' : 'Submit'} onPress={submit} />
        </Screen>
      </RegularLoadingContainer>
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 10, paddingHorizontal: 15, paddingBottom: 50 },
  note: { marginVertical: 10 },
});
