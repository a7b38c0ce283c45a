import type { AttributionSdk } from './attributionSdk';

const doNothing = async () => {};

/** Reports nothing. Its invite links are put together here and lead nowhere. */
export const attributionSdk = (): AttributionSdk | undefined => ({
  start: doNothing,
  logEvent: doNothing,
  setCustomerUserId: doNothing,
  setUserEmails: doNothing,
  setLinkTemplate: doNothing,
  setLinkDomain: doNothing,
  onDeepLink() {},
  generateInviteLink: async ({ brandDomain, userParams }) => `https://${brandDomain}/${userParams.deep_link_value}`,
});
