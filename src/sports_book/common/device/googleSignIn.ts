import { GoogleSignin, statusCodes } from '@react-native-google-signin/google-signin';

export interface GoogleUser {
  readonly id: string;
  readonly email: string;
  readonly givenName: string | null;
  readonly familyName: string | null;
}

export const googleSignIn = {
  /** Values of `code` in the errors that sign-in throws. */
  errorCodes: { inProgress: statusCodes.IN_PROGRESS, noPlayServices: statusCodes.PLAY_SERVICES_NOT_AVAILABLE },
  configure: (clientId: string) =>
    GoogleSignin.configure({
      scopes: ['https://www.googleapis.com/auth/userinfo.profile'],
      webClientId: clientId,
      iosClientId: clientId,
      offlineAccess: true,
      forceCodeForRefreshToken: true,
    }),
  revokeAccess: async () => void (await GoogleSignin.revokeAccess()),
  signOut: async () => void (await GoogleSignin.signOut()),
  requirePlayServices: async () => void (await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true })),
  /** Null when the user has cancelled. */
  chooseUser: async (): Promise<GoogleUser | null> => (await GoogleSignin.signIn()).data?.user ?? null,
  getAccessToken: async () => (await GoogleSignin.getTokens()).accessToken,
};
