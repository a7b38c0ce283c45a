import { AppleAuthenticationScope, signInAsync } from 'expo-apple-authentication';

/** Apple provides the name and the e-mail address only on the first sign-in. */
export interface AppleCredential {
  readonly user: string;
  readonly email: string | null;
  readonly fullName: { readonly givenName: string | null; readonly familyName: string | null } | null;
  readonly identityToken: string | null;
  /** 0 unsupported, 1 unknown, 2 likely real. */
  readonly realUserStatus: number;
}

export const appleSignIn = {
  /** Rejects with an error whose `code` is, for example, "ERR_REQUEST_CANCELED". */
  request: (): Promise<AppleCredential> =>
    signInAsync({ requestedScopes: [AppleAuthenticationScope.EMAIL, AppleAuthenticationScope.FULL_NAME] }),
};
