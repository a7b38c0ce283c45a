import { renderHook } from '@testing-library/react-native';

import { ServerObj_Temp_Data_For_Complete_Profile as TempAccount } from '@/model/account/ServerObj_Temp_Data_For_Complete_Profile';
import { AppSetUserAccountAction } from '@/store/actions/account';
import { wireAttribute, wireProfile, wireTempAccount } from '@test/fixtures/profile';
import { openStore } from '@test/fixtures/store';
import { Providers } from '@test/renderWithStore';

import { useStoredPhone } from './useStoredPhone';

const phone = wireAttribute({ code: 9121, value: '+12125550123', min_claim_stamp_seconds_utc: 7 });
const KNOWN = { verifiedNumber: '+12125550123', nextClaimMillis: 7000 };
const UNKNOWN = { verifiedNumber: '', nextClaimMillis: 0 };

const atGate = (id: number) => () =>
  AppSetUserAccountAction.dispatchSetIncompleteProfile({
    temp_quarn_account: TempAccount.create(wireTempAccount({ id })),
  });

test.each([
  ['its owner, signed in', AppSetUserAccountAction.dispatchSetProfileOnSuccessAuth, 0, KNOWN],
  ['its owner at the gate', atGate(42), 1, KNOWN],
  ['another account at the gate', atGate(43), 1, UNKNOWN],
  ['whoever signs in next', atGate(42), 2, UNKNOWN],
])('the stored phone, for %s', (_, arrange, mode, expected) => {
  openStore({ sb_user_profile: wireProfile({ user_id: 42, attributes: [phone] }) });
  arrange();
  const { result } = renderHook(() => useStoredPhone(mode), {
    wrapper: Providers,
  });
  expect(result.current).toEqual(expected);
});
