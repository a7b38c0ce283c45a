/*
 * Issues access tokens for the OAuth token endpoint. The function grant checks the client, picks a
 * handler by grant_type and turns a thrown Refusal into a packed reply. The password grant covers
 * sign-up, e-mail sign-in and the two steps of phone sign-in, all told apart in accountOf. The
 * other grants renew a token pair or map a social login to an account.
 */
import { packedRefusal } from './statusReplies';
import type { Account } from '../accounts/Account';
import type { Registration } from '../accounts/Accounts';
import { CODE_SECONDS } from '../accounts/PhoneCodes';
import { orRefusal, Refusal, RefusalCode } from '../Refusal';
import { json, type Reply, type Request, type Route } from '../Route';
import type { World } from '../World';

/** In the password grant, the `password` field is one of these as JSON. */
type Credentials =
  | { readonly login_data: { readonly login_token: string; readonly password: string } }
  | { readonly signup_data: Registration & { readonly email: string; readonly password: string } };

type ProviderProfile = Partial<Record<`provider_${'email' | 'givenName' | 'familyName'}`, string>>;

type Grant = (field: (name: string) => string, world: World) => Reply;

const BACKENDS = ['google-oauth2', 'apple-id'];

const oauthError = (error: string, error_description: string, status = 400) =>
  json({ error, error_description }, status);

/**
 * Returns the account, or undefined if the credentials are wrong. It throws a Refusal when the
 * sign-in cannot finish with this request.
 */
function accountOf(credentials: Credentials, { accounts, codes }: World): Account | undefined {
  if ('signup_data' in credentials) {
    const { username, email, password, bonus_code } = credentials.signup_data;
    // Must precede create, so that a refused registration leaves no account behind.
    accounts.checkRegistration(credentials.signup_data);
    const referrerId = accounts.ofBonusCode(bonus_code)?.id;
    return accounts.create({ username, email, password, isCompleted: true, referrerId });
  }
  const { login_token, password } = credentials.login_data;
  // Cuts the kind of login off: "phone:555" gives "555". Whatever does not start with "email:" is
  // treated as a phone number below.
  const login = login_token.replace(/^\w+:/, '');
  if (login_token.startsWith('email:')) {
    const account = accounts.find('email', login);
    // An unknown address and a wrong password both end in the same invalid_grant reply.
    if (!password || account?.password !== password) return undefined;
    if (!account.needsSecondFactor) return account;
    throw new Refusal(RefusalCode.secondFactorNeeded, 'Please confirm this sign-in with your phone number.');
  }
  // Second step of the phone sign-in: the password field now holds the texted code. A bad code
  // stops the sign-in by throwing, as the result of use is not looked at.
  if (password) {
    codes.use(login, password);
    return accounts.ofPhone(login);
  }
  codes.send(login);
  // Thrown although the code was sent, because there is no account to issue tokens for until the
  // code comes back.
  throw new Refusal(RefusalCode.codeSent, `We sent you a code, expiring in ${CODE_SECONDS} seconds.`);
}

const grants: Readonly<Record<string, Grant>> = {
  password(field, world) {
    // With another username this is false and the password field is not parsed.
    const account = field('username') === 'quarn_v2_auth' && accountOf(JSON.parse(field('password')), world);
    return account ? json(world.tokens.issue(account)) : oauthError('invalid_grant', 'Invalid credentials given.');
  },

  refresh_token(field, { tokens }) {
    const pair = tokens.renew(field('refresh_token'));
    return pair ? json(pair) : oauthError('invalid_grant', 'The refresh token is invalid or expired.');
  },

  /** The provider is not contacted: the same token, or a known e-mail address, maps to the same account. */
  convert_token(field, { accounts, tokens }) {
    if (!BACKENDS.includes(field('backend'))) return oauthError('invalid_request', 'Invalid backend parameter.');
    if (!field('token')) return oauthError('invalid_request', 'Missing access token.');
    // The backend is part of the key, so the same token text from two providers means two logins.
    const socialLogin = `${field('backend')} ${field('token')}`;
    const person: ProviderProfile = JSON.parse(field('details') || '{}');
    const {
      provider_email: email = '',
      provider_givenName: firstName = '',
      provider_familyName: lastName = '',
    } = person;
    // The social login goes first. The address decides only if that login is new, and a match
    // there signs in to the existing account.
    const known = accounts.find('socialLogin', socialLogin) ?? accounts.find('email', email);
    return json(
      tokens.issue(known ?? accounts.create({ socialLogin, email, isEmailVerified: !!email, firstName, lastName })),
    );
  },
};

function grant({ body, headers, refusal }: Request, world: World): Reply {
  const form = new URLSearchParams(body);
  // Missing fields read as empty text, so the handlers need no separate test for null.
  const field = (name: string) => form.get(name) ?? '';
  // Any client is accepted, as long as it sends credentials.
  const hasClient = headers.authorization?.startsWith('Basic ') || (field('client_id') && field('client_secret'));
  // Client and grant type are checked before a refusal that came with the request, so an unknown
  // client gets 401 in either case.
  if (!hasClient) return oauthError('invalid_client', 'Unknown client.', 401);
  const handle = grants[field('grant_type')];
  if (!handle) return oauthError('unsupported_grant_type', 'Unknown grant.');
  const reply = refusal ?? orRefusal(() => handle(field, world));
  return reply instanceof Refusal ? packedRefusal(reply) : reply;
}

/**
 * Both paths share one handler: grant_type in the form decides what happens, not the path.
 */
export const oauthRoutes: readonly Route[] = [
  ['POST /api/v1/oauth2/token/', grant],
  ['POST /api/v1/users/qconvert-token', grant],
];
