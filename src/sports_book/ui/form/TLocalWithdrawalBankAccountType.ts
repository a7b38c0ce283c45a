/** The value of the bank account type field before a type is chosen. */
export enum TLocalWithdrawalBankAccountType {
  CONST_0_NONE = 0,
}
