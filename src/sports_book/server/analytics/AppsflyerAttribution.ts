import { guarded } from '@/common/async/guarded';
import { AppConfig } from '@/common/config/AppConfig';
import { attributionSdk, type DeepLink } from '@/common/device/attributionSdk';
import { PersistentStorage } from '@/common/storage/PersistentStorage';
import { AppStore } from '@/store/AppStore';

import { NO_CUSTOMER_ID } from './AppsflyerWrapper';

let isListening = false;

function keepReferrer({ status, deepLinkStatus, data }: DeepLink) {
  const hash = status === 'success' && deepLinkStatus === 'FOUND' && data?.deep_link_value;
  if (hash) PersistentStorage.setLastReferrerHash(hash);
}

/** Invitations: the links that a user hands out, and the referrer that such a link brings along. */
export const AppsflyerAttribution = {
  /** Call it before the SDK starts, which reports the link that opened the app at once. */
  async init() {
    const sdk = attributionSdk();
    if (!sdk) return;
    if (!isListening) sdk.onDeepLink(keepReferrer);
    isListening = true;
    const { linkTemplate, linkDomain } = AppConfig.attribution;
    await sdk.setLinkTemplate(linkTemplate);
    await guarded('AppsflyerAttribution.init', () => sdk.setLinkDomain(linkDomain));
  },

  /** Undefined when there is no link to be had. */
  generateInviteLink: () =>
    guarded('AppsflyerAttribution.generateInviteLink', async () => {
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
