import { useSelector } from 'react-redux';

import { chooseMethod } from '@/screens/wallet/redeem/withdrawForm';
import { CoreSelectors } from '@/store/selectors/CoreSelectors';
import { LegacyInput } from '@/ui/form/legacy/LegacyInput';
import { untouched } from '@/ui/form/ValidationState';

import { useMakeWithdraw } from './MakeWithdrawContextProvider';

export function WithdrawalMethodSelect() {
  const { form, update } = useMakeWithdraw();
  const methods = useSelector(CoreSelectors.Withdrawal.withdrawalAvailableMethods);
  return (
    <LegacyInput.Select
      placeholder="Select Prize Redemption Method"
      data={methods}
      // A check mark would cover the chevron, the only sign that the method can be changed.
      validationState={untouched(form.method)}
      onSelect={(method) => () => update((now) => chooseMethod(now, method))}
    />
  );
}
