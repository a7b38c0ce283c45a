/*
 * Builds the HTTP requests that obtain a token pair by password, refresh token or converted social
 * token. Nothing is sent here.
 */
import { base64Of } from '@/common/base64Of';
import { AppProfileUtils } from '@/server/api/AppProfileUtils';
import { type HttpRequest, REQUEST_CODE_HEADER } from '@/server/api/http/HttpClient';

const TOKEN_PATH = '/api/v1/oauth2/token/';

type Texts = Record<string, string>;

/**
 * Only the values are encoded, so field names must be plain. A password `a&b=c` becomes
 * `password=a%26b%3Dc`; unencoded, it would split into two fields.
 */
const grant = (requestCode: string, url: string, form: Texts, headers?: Texts): HttpRequest => ({
  method: 'POST',
  url,
  headers: { 'Content-Type': 'application/x-www-form-urlencoded', [REQUEST_CODE_HEADER]: requestCode, ...headers },
  data: Object.entries(form)
    .map(([name, value]) => `${name}=${encodeURIComponent(value)}`)
    .join('&'),
});

function clientAuthorization() {
  const { coreServerClientId: id, coreServerClientSecret: secret } = AppProfileUtils;
  return { Authorization: `Basic ${base64Of(`${id}:${secret}`)}` };
}

export const passwordGrant = (username: string, password: string) =>
  grant('account_login', TOKEN_PATH, { grant_type: 'password', username, password }, clientAuthorization());

/**
 * The refresh token travels twice, in the form and in a header.
 */
export const refreshGrant = (refresh_token: string) =>
  grant(
    'refresh_token',
    TOKEN_PATH,
    { grant_type: 'refresh_token', refresh_token },
    { ...clientAuthorization(), 'x-vg-refresh-token': refresh_token },
  );

/**
 * Unlike the other two grants, this one carries the client credentials as form fields, without an
 * `Authorization` header.
 */
export function conversionGrant(backend: string, token: string, details: string) {
  const { coreServerClientId: client_id, coreServerClientSecret: client_secret } = AppProfileUtils;
  const form = { grant_type: 'convert_token', client_id, client_secret, backend, token, details };
  return grant('social_login', '/api/v1/users/qconvert-token', form);
}
