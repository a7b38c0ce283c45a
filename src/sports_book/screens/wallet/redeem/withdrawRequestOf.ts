import { WithdrawalMethod } from '@/common/codes/AppEnumerations';
import type { WithdrawalProvider } from '@/common/config/Constants';
import type { Data__SB_User_Personal_Info } from '@/model/account/AdapterSBUserPersonalInfo';
import type { DataReq__SB_WithdrawRequest } from '@/model/protocol/requestData';

import { isTokenMethod, type WithdrawForm } from './withdrawForm';

const codes: Record<WithdrawalProvider, WithdrawalMethod> = {
  mazooma: WithdrawalMethod.CONST_7306_PAYMENT_TOKEN,
  cashApp: WithdrawalMethod.CONST_7303_CASH_APP,
  skrill: WithdrawalMethod.CONST_7304_SKRILL,
  bitcoin: WithdrawalMethod.CONST_7305_BITCOIN,
  bankWire: WithdrawalMethod.CONST_7307_MAZOOMA_DIRECT,
  fiservBank: WithdrawalMethod.CONST_7308_FISERV_PAYMENT_TOKEN,
  fiservCard: WithdrawalMethod.CONST_7308_FISERV_PAYMENT_TOKEN,
};

export const centsOf = ({ amount }: WithdrawForm) => Math.round(Number(amount.value) * 100);

/** What the user typed for other methods is not sent. */
export function withdrawRequestOf(
  form: WithdrawForm,
  person: Data__SB_User_Personal_Info,
): DataReq__SB_WithdrawRequest {
  const onlyFor = <Value>(method: WithdrawalProvider, { value }: { readonly value: Value }) =>
    form.method === method ? value : null;

  return {
    address: person.address_1,
    address2: person.address_2,
    city: person.city,
    country_state: person.country_state,
    zip_code: person.zip_code,
    country: 'USA',
    date_of_birth: person.date_of_birth,
    first_name: person.first_name,
    last_name: person.last_name,
    payment_method: codes[form.method || 'bankWire'],
    amount_in_cents: centsOf(form),
    tax_in_percents: 0,
    net_amount_in_cents: centsOf(form),
    bank_wire__account_number: onlyFor('bankWire', form.accountNumber),
    bank_wire__account_type: onlyFor('bankWire', form.accountType) || null,
    bank_wire__routing_number: onlyFor('bankWire', form.routingNumber),
    cash_app__cashtag: onlyFor('cashApp', form.cashTag),
    bitcoin__btcaddress: onlyFor('bitcoin', form.bitcoinAddress),
    skrill__email_address: onlyFor('skrill', form.skrillEmail),
    payment_token: isTokenMethod(form.method) ? (form.selection?.payment_token ?? null) : null,
  };
}
