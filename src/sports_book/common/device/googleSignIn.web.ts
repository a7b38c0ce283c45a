import type * as native from './googleSignIn';
import { simulatedAccount } from './simulatedAccount.web';

let accessToken = '';

export const googleSignIn: typeof native.googleSignIn = {
  errorCodes: { inProgress: 'IN_PROGRESS', noPlayServices: 'PLAY_SERVICES_NOT_AVAILABLE' },
  configure: () => {},
  revokeAccess: async () => {},
  signOut: async () => {},
  requirePlayServices: async () => {},
  async chooseUser() {
    const account = simulatedAccount('Google');
    accessToken = account?.token ?? '';
    return account;
  },
  getAccessToken: async () => accessToken,
};
