import type * as onThePhone from './appleSignIn';
import { playedAccount } from './playedAccount.web';

export const appleSignIn: typeof onThePhone.appleSignIn = {
  async request() {
    const account = playedAccount('Apple');
    if (!account) throw Object.assign(new Error(), { code: 'ERR_REQUEST_CANCELED' });
    const { id, email, token, ...fullName } = account;
    return { user: id, email, fullName, identityToken: token, realUserStatus: 2 };
  },
};
