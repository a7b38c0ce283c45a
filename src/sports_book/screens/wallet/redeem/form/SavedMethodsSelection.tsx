import { useRef } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';

import type { PaymentMethodToken } from '@/model/wallet/AdapterQCMPaymentMethodToken';
import { type BankSelection, REGISTER_TOKEN } from '@/screens/shop/shared/banks/bankSelection';
import { RegisterMethodButton } from '@/screens/shop/shared/banks/RegisterMethodButton';
import { VerifiedBanksList } from '@/screens/shop/shared/banks/VerifiedBanksList';
import { toggleToken, type TokenMethod, tokensOf } from '@/screens/wallet/redeem/withdrawForm';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { LabelSeparator } from '@/ui/layout/LabelSeparator';

import { useMakeWithdraw } from './MakeWithdrawContextProvider';
import { MazoomaTooltip } from './MazoomaTooltip';

const MAX_TOKENS = 30;

const NEW_ACCOUNT = {
  label: 'Register a new bank account',
  imageSource: require('@/assets/pictures/payment/registerBank.webp'),
};
const NEW_CARD = {
  label: 'Register a new debit card',
  imageSource: require('@/assets/pictures/payment/registerCard.webp'),
};

/** The saved accounts or cards of the method, and the row for a new one. */
export function SavedMethodsSelection({ method }: { readonly method: TokenMethod }) {
  const { form, update } = useMakeWithdraw();
  const tokens = tokensOf(method, useSelector(CoreSelectors.Miscellaneous.paymentTokens));
  const registerRow = useRef<View>(null);
  const isInstant = method === 'mazooma';

  const toggle = (token: NonNullable<BankSelection>) => update((now) => toggleToken(now, token));

  function deleteToken({ payment_token }: PaymentMethodToken) {
    update((now) => ({ ...now, selection: null }));
    void PrivateCoreApi.safeBlockingTransparentDisablePaymentToken(payment_token);
  }

  return (
    <View>
      <LabelSeparator label={isInstant ? 'Select a bank account' : 'Select Payment Method'} />
      <VerifiedBanksList
        banksList={tokens}
        selectedBankAccount={form.selection}
        isDeleteDisabled={!isInstant}
        onSelectBankAccount={toggle}
        onDeleteBankAccount={deleteToken}
      />
      {tokens.length < MAX_TOKENS && (
        <View ref={registerRow} collapsable={false}>
          <RegisterMethodButton
            {...(method === 'fiservCard' ? NEW_CARD : NEW_ACCOUNT)}
            selectedBankAccount={form.selection}
            onPress={() => toggle(REGISTER_TOKEN)}
          />
        </View>
      )}
      {isInstant && <MazoomaTooltip hasAccount={tokens.length > 0} registerRow={registerRow} />}
    </View>
  );
}
