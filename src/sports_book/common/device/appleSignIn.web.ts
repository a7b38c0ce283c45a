/*
 * Imitates Apple's sign-in with a simulated account. Having no account counts as the user
 * cancelling, with the same error code as on a phone.
 */
import type * as native from './appleSignIn';
import { simulatedAccount } from './simulatedAccount.web';

export const appleSignIn: typeof native.appleSignIn = {
  async request() {
    const account = simulatedAccount('Apple');
    if (!account) throw Object.assign(new Error(), { code: 'ERR_REQUEST_CANCELED' });
    const { id, email, token, ...fullName } = account;
    return { user: id, email, fullName, identityToken: token, realUserStatus: 2 };
  },
};
