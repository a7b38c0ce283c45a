import { StyleSheet, View } from 'react-native';

import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { RegularHeader } from '@/ui/screen/RegularHeader';
import { Screen } from '@/ui/screen/Screen';
import { RegularLoadingContainer } from '@/ui/status/RegularLoadingContainer';

import { AccountInfo } from './form/AccountInfo';
import { AmountInput } from './form/AmountInput';
import { MakeWithdrawContextProvider, useMakeWithdraw } from './form/MakeWithdrawContextProvider';
import { SavedMethodsSelection } from './form/SavedMethodsSelection';
import { SubmitButton } from './form/SubmitButton';
import { WithdrawalMethodSelect } from './form/WithdrawalMethodSelect';
import { WithdrawalMethodsList } from './form/WithdrawalMethodsList';
import { WithdrawalProviderForm } from './form/WithdrawalProviderForm';
import { isTokenMethod } from './withdrawForm';

/** The prize redemption form. It mounts only after the saved accounts and cards have loaded. */
export const MakeWithdrawScreen = () => (
  <>
    <RegularHeader title="Redeem Quarn Cash" />
    <RegularLoadingContainer onRequest={PrivateCoreApi.safeBlockingTransparentGetPaymentTokens}>
      <Screen testID="MakeWithdrawScreen" withTopShadow>
        <MakeWithdrawContextProvider>
          <AccountInfo />
          <Form />
        </MakeWithdrawContextProvider>
      </Screen>
    </RegularLoadingContainer>
  </>
);

function Form() {
  const { method } = useMakeWithdraw().form;
  if (!method) return <WithdrawalMethodsList />;
  return (
    <View style={styles.sections}>
      <WithdrawalMethodSelect />
      <AmountInput />
      {/* The key keeps the focused input of one method from being reused for another's field. */}
      {isTokenMethod(method) ? <SavedMethodsSelection method={method} /> : <WithdrawalProviderForm key={method} />}
      <SubmitButton />
    </View>
  );
}

const styles = StyleSheet.create({ sections: { marginTop: 20, gap: 10 } });
