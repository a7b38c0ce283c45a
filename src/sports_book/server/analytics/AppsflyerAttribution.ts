import { logFailure } from '@/common/async/logFailure';
import { AppConfig } from '@/common/config/AppConfig';
import { attributionSdk, type DeepLink } from '@/common/device/attributionSdk';
import { PersistentStorage } from '@/common/storage/PersistentStorage';
import { AppStore } from '@/store/AppStore';

import { NO_CUSTOMER_ID } from './AppsflyerWrapper';

let isListening = false;

function storeReferrer({ status, deepLinkStatus, data }: DeepLink) {
  const hash = status === 'success' && deepLinkStatus === 'FOUND' && data?.deep_link_value;
  if (hash) PersistentStorage.setLastReferrerHash(hash);
}

/** Generates invite links, and stores the referrer when the app is opened from one. */
export const AppsflyerAttribution = {
  /** Call before the SDK starts: the SDK immediately reports the link that opened the app. */
  async init() {
    const sdk = attributionSdk();
    if (!sdk) return;
    if (!isListening) sdk.onDeepLink(storeReferrer);
    isListening = true;
    const { linkTemplate, linkDomain } = AppConfig.attribution;
    await sdk.setLinkTemplate(linkTemplate);
    await logFailure('AppsflyerAttribution.init', () => sdk.setLinkDomain(linkDomain));
  },

  /** Resolves to undefined when no link could be generated. */
  generateInviteLink: () =>
    logFailure('AppsflyerAttribution.generateInviteLink', async () => {
      const { user_id, referrer_username, sb_affiliate_hash } = AppStore.staticGetState().sportsBook.profile;
      const link = await attributionSdk()?.generateInviteLink({
        channel: 'User_invite',
        campaign: 'invites_campaign',
        customerID: user_id > 0 ? String(user_id) : NO_CUSTOMER_ID,
        brandDomain: AppConfig.attribution.linkDomain,
        referrerName: referrer_username,
        userParams: { deep_link_value: sb_affiliate_hash },
      });
      return typeof link === 'string' ? link : undefined;
    }),
};
