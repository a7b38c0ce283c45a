import { chatRoutes } from './chat/ChatServer';
import { controlRoutes } from './control/controlPage';
import { fileRoutes } from './fileRoutes';
import { affiliateRoutes } from './protocols/affiliate';
import { coreRoutes } from './protocols/core';
import { emailRoutes } from './protocols/email';
import { identityVendorRoutes } from './protocols/identityVendor';
import { locationRoutes } from './protocols/location';
import { oauthRoutes } from './protocols/oauth';
import { promotionRoutes } from './protocols/promotions';
import { siteRoutes } from './protocols/site';
import { sportsBookRoutes } from './protocols/sportsBook';
import { supportRoutes } from './protocols/support';
import { termsRoutes } from './protocols/terms';
import { textRoutes } from './protocols/texts';
import { registrationRoutes } from './redemption/registrationPages';
import type { Route } from './Route';
import { paymentRoutes } from './shop/paymentPages';
import { avatarVendorRoutes } from './social/avatarVendor';
import { socialRoutes } from './social/socialRoutes';

/** Every protocol's routes. The first match wins; the file routes are the fallback. */
export const routes: readonly Route[] = [
  ...coreRoutes,
  ...sportsBookRoutes,
  ...oauthRoutes,
  ...termsRoutes,
  ...textRoutes,
  ...emailRoutes,
  ...supportRoutes,
  ...identityVendorRoutes,
  ...paymentRoutes,
  ...registrationRoutes,
  ...controlRoutes,
  ...promotionRoutes,
  ...siteRoutes,
  ...affiliateRoutes,
  ...locationRoutes,
  ...socialRoutes,
  ...avatarVendorRoutes,
  ...chatRoutes,
  ...fileRoutes,
];
