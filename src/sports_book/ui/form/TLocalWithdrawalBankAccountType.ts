/** What the bank-account-type field holds before a type is chosen. */
export enum TLocalWithdrawalBankAccountType {
  CONST_0_NONE = 0,
}
