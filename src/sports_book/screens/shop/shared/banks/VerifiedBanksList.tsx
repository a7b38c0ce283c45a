import { useRef } from 'react';

import type { PaymentMethodToken } from '@/model/wallet/AdapterQCMPaymentMethodToken';

import type { BankSelection } from './bankSelection';
import { type RowHandle, VerifiedBankItem } from './VerifiedBankItem';

interface Props {
  readonly banksList: readonly PaymentMethodToken[];
  readonly selectedBankAccount: BankSelection;
  readonly onSelectBankAccount: (token: PaymentMethodToken) => void;
  /** Called without asking for confirmation. */
  readonly onDeleteBankAccount: (token: PaymentMethodToken) => void;
  readonly isDeleteDisabled?: boolean;
}

/** Saved bank accounts or cards. At most one row shows its delete action. */
export function VerifiedBanksList({ banksList, selectedBankAccount, isDeleteDisabled, ...props }: Props) {
  const openRow = useRef<RowHandle>(null);

  function closeOthers(row: RowHandle) {
    if (openRow.current !== row) openRow.current?.current?.close();
    openRow.current = row;
  }

  return banksList.map((bank) => (
    <VerifiedBankItem
      key={bank.payment_token}
      bank={bank}
      isSelected={bank.payment_token === selectedBankAccount?.payment_token}
      isDeleteDisabled={isDeleteDisabled}
      onPress={() => props.onSelectBankAccount(bank)}
      onDelete={() => props.onDeleteBankAccount(bank)}
      onWillOpen={closeOthers}
    />
  ));
}
