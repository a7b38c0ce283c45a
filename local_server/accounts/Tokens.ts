import { randomBytes } from 'node:crypto';

import type { WireAuthTokens } from '@/model/account/AuthTokensResponse';

import type { Account } from './Account';
import { type Clock, HOUR, SECOND } from '../Clock';
import type { Request } from '../Route';

const LIFETIME = 10 * HOUR;

const newToken = () => randomBytes(18).toString('hex');
const bearerOf = ({ headers }: Pick<Request, 'headers'>) => headers.authorization?.replace(/^Bearer /, '') ?? '';

/** The OAuth tokens that were issued. */
export class Tokens {
  /** How many times tokens were refreshed. */
  refreshes = 0;
  private readonly access = new Map<string, { readonly account: Account; readonly end: number }>();
  private readonly refresh = new Map<string, { readonly account: Account; readonly predecessor?: string }>();

  constructor(private readonly clock: Clock) {}

  issue(account: Account, predecessor?: string): WireAuthTokens {
    const [access_token, refresh_token] = [newToken(), newToken()];
    this.access.set(access_token, { account, end: this.clock.now + LIFETIME });
    this.refresh.set(refresh_token, { account, predecessor });
    return { access_token, refresh_token, token_type: 'Bearer', scope: 'read write', expires_in: LIFETIME / SECOND };
  }

  /** A refresh token stays valid until its successor is used, so that a lost reply does not end the session. */
  renew(refreshToken: string): WireAuthTokens | undefined {
    const grant = this.refresh.get(refreshToken);
    if (!grant) return undefined;
    if (grant.predecessor) this.refresh.delete(grant.predecessor);
    this.refreshes++;
    return this.issue(grant.account, refreshToken);
  }

  /** Returns the account whose valid token is in the request's Authorization header. */
  accountOf(request: Pick<Request, 'headers'>): Account | undefined {
    const grant = this.access.get(bearerOf(request));
    return grant && grant.end > this.clock.now ? grant.account : undefined;
  }

  /** Expires the access token of one request, or all access tokens. */
  expire(request?: Pick<Request, 'headers'>) {
    if (request) this.access.delete(bearerOf(request));
    else this.access.clear();
  }

  /** Ends every session: refresh tokens are refused too. */
  revoke() {
    this.access.clear();
    this.refresh.clear();
  }
}
