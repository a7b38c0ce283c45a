import { useSelector } from 'react-redux';

import { CoreSelectors } from '@/store/selectors/CoreSelectors';

import { RegisterMethodButton, type RegisterMethodButtonProps } from './RegisterMethodButton';

const MAX_BANK_ACCOUNTS = 3;

/** Renders nothing once the user has the maximum number of accounts for instant transfers. */
export function RegisterNewBankButton(props: Pick<RegisterMethodButtonProps, 'selectedBankAccount' | 'onPress'>) {
  const accounts = useSelector(CoreSelectors.Miscellaneous.mazoomaTokens);
  if (accounts.length >= MAX_BANK_ACCOUNTS) return null;
  return (
    <RegisterMethodButton
      {...props}
      imageSource={require('@/assets/pictures/payment/registerBank.webp')}
      label="Register a new bank account"
    />
  );
}
