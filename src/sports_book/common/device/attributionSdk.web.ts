import type { AttributionSdk } from './attributionSdk';

const doNothing = async () => {};

/** Reports nothing. Invite links are built locally and do not resolve. */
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
