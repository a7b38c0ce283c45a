import type * as onThePhone from './googleSignIn';
import { playedAccount } from './playedAccount.web';

let accessToken = '';

export const googleSignIn: typeof onThePhone.googleSignIn = {
  errorCodes: { inProgress: 'IN_PROGRESS', noPlayServices: 'PLAY_SERVICES_NOT_AVAILABLE' },
  configure: () => {},
  revokeAccess: async () => {},
  signOut: async () => {},
  requirePlayServices: async () => {},
  async chooseUser() {
    const account = playedAccount('Google');
    accessToken = account?.token ?? '';
    return account;
  },
  getAccessToken: async () => accessToken,
};
