import type { Route } from '../Route';
import { expiredPage, webPage } from '../webPage';

export const AFFILIATE_PATH = '/affiliate';

function dataOf(url: URL): { readonly token?: unknown; readonly referral_url?: unknown } {
  // The app does not escape the Base64 text, so its plus signs arrive as blanks.
  const base64 = (url.searchParams.get('data') ?? '').replaceAll(' ', '+');
  try {
    return JSON.parse(Buffer.from(base64, 'base64').toString()) ?? {};
  } catch {
    return {};
  }
}

/** Stands in for the affiliate dashboard, which signs the player in with the access token in its URL. */
export const affiliateRoutes: readonly Route[] = [
  [
    `GET ${AFFILIATE_PATH}`,
    ({ url }, { tokens }) => {
      const { token, referral_url } = dataOf(url);
      const account = tokens.accountOf({ headers: { authorization: `Bearer ${token}` } });
      if (!account) return expiredPage();
      const link = typeof referral_url === 'string' ? encodeURI(referral_url) : 'none';
      return webPage('Referrals Dashboard', `<p>Signed in as ${account.username}.</p><p>Your invite link: ${link}</p>`);
    },
  ],
];
