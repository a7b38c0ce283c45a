import { CashAmountFormatters } from '@/common/AmountFormatters';
import { AppUtilsCore } from '@/common/AppUtilsCore';
import { logFailure } from '@/common/async/logFailure';
import type { CurrencyMode, PickType } from '@/common/codes/AppEnumerations';
import { AppConfig } from '@/common/config/AppConfig';
import { attributionSdk } from '@/common/device/attributionSdk';
import { SessionGuard } from '@/server/api/SessionGuard';

import { isNewAccount, pickProperties, type PurchasedBundle, purchaseEvent } from './eventFacts';
import type { UserRecord } from './UserRecord';

/** The App Tracking Transparency prompt may appear long after launch. */
const TRACKING_ANSWER_WAIT = 120000;
export const NO_CUSTOMER_ID = '-1';

let isStarted = false;

const track = (event: string, values: object = {}) =>
  void logFailure('AppsflyerWrapper.track', () => attributionSdk()?.logEvent(event, values));

/** The attribution client and its events. Tracking an event never throws. */
export const AppsflyerWrapper = {
  async init() {
    if (isStarted) return;
    await attributionSdk()?.start({
      isDebug: false,
      appId: AppConfig.attribution.storeId,
      onDeepLinkListener: true,
      timeToWaitForATTUserAuthorization: TRACKING_ANSWER_WAIT,
    });
    isStarted = true;
  },

  async initUserData({ userId, primaryEmail }: UserRecord) {
    const session = new SessionGuard();
    await attributionSdk()?.setCustomerUserId(userId ? String(userId) : NO_CUSTOMER_ID);
    // Each platform's SDK uses a different constant for the email hash type.
    if (session.isCurrent) await attributionSdk()?.setUserEmails([primaryEmail], AppUtilsCore.isPlatformIos ? 2 : 3);
  },

  forgetUser: async () => attributionSdk()?.setCustomerUserId(NO_CUSTOMER_ID),

  trackPlacePick: (currencyMode: CurrencyMode, pickType: PickType, totalPicks: number) =>
    track(totalPicks === 0 ? 'first_pick_submitted' : 'pick_submitted', pickProperties(currencyMode, pickType)),

  trackSignUp(userId: number) {
    if (isNewAccount(userId)) track('af_complete_registration');
  },

  trackBundlePurchase(vendor: string | number, bundle: PurchasedBundle) {
    const dollars = CashAmountFormatters.quarnCentsAsNumber(bundle.price_in_cents);
    track(purchaseEvent('first_bundle_purchase', 'second_bundle_purchase', 'bundle_purchase'), {
      // In dollars, despite the field name.
      bundle: { ...bundle, bundle_price_in_cents: dollars },
      af_revenue: dollars,
      vendor,
    });
  },
};
