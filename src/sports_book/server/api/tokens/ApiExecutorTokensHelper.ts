import { PersistentStorage } from '@/common/storage/PersistentStorage';
import { AppProfileUtils } from '@/server/api/AppProfileUtils';

export interface AppTokens {
  readonly accessToken: string;
  readonly refreshToken: string;
  /** The grant by which the pair was first obtained. */
  readonly tokensSource: string;
  /** How many token responses have been installed, including the first. */
  readonly tokensRefreshCount: number;
}

const NO_TOKENS: AppTokens = { accessToken: '', refreshToken: '', tokensSource: '', tokensRefreshCount: 0 };

/** Manages the token pair, which is persisted only once a sign-in is complete. */
export class ApiExecutorTokensHelper {
  tokens = NO_TOKENS;
  private shouldPersist = false;

  get isComplete() {
    return this.tokens.accessToken !== '' && this.tokens.refreshToken !== '';
  }

  /** Restores the stored tokens and their server profile. Returns whether there are tokens. */
  async initOnStartup() {
    await PersistentStorage.initOnStartup();
    const [serverCode, accessToken, refreshToken, tokensSource, tokensRefreshCount] =
      PersistentStorage.loadAuthTokens();
    this.tokens = { accessToken, refreshToken, tokensSource, tokensRefreshCount };
    if (serverCode) AppProfileUtils.selectCurrentAppProfile(serverCode);
    if (serverCode !== AppProfileUtils.coreServerProfileCode) this.resetAuthTokens();
    this.shouldPersist = this.isComplete;
    return this.shouldPersist;
  }

  installAuthTokensResponse(
    { accessToken, refreshToken }: Pick<AppTokens, 'accessToken' | 'refreshToken'>,
    source = '',
  ) {
    const { tokensSource, tokensRefreshCount } = this.tokens;
    this.tokens = {
      accessToken,
      refreshToken,
      tokensSource: tokensSource || source,
      tokensRefreshCount: tokensRefreshCount + 1,
    };
    if (this.shouldPersist) this.save();
    return this.tokens;
  }

  persistAuthTokens() {
    this.shouldPersist = true;
    this.save();
  }

  /** Clears the tokens in memory, but not in storage. */
  forgetAuthTokens() {
    this.tokens = NO_TOKENS;
    this.shouldPersist = false;
  }

  resetAuthTokens() {
    this.forgetAuthTokens();
    this.save();
  }

  resetAccessToken() {
    this.tokens = { ...this.tokens, accessToken: '' };
  }

  /** For developers: the server will reject the token, so that the refresh runs. */
  damageAccessToken() {
    const { accessToken } = this.tokens;
    this.tokens = { ...this.tokens, accessToken: accessToken && `z_${accessToken}` };
  }

  private save() {
    const { accessToken, refreshToken, tokensSource, tokensRefreshCount } = this.tokens;
    const serverCode = AppProfileUtils.coreServerProfileCode;
    PersistentStorage.saveAuthTokens(serverCode, accessToken, refreshToken, tokensSource, tokensRefreshCount);
  }
}
