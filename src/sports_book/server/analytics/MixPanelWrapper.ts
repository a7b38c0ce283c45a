import { logFailure } from '@/common/async/logFailure';
import { AppConfig } from '@/common/config/AppConfig';
import { DevConstants } from '@/common/config/DevConstants';
import { type AnalyticsClient, type EventProperties, startAnalyticsClient } from '@/common/device/analyticsSdk';
import { getTrackingStatus } from '@/common/device/tracking';
import { SessionGuard } from '@/server/api/SessionGuard';

import type { UserRecord } from './UserRecord';

let client: AnalyticsClient | undefined;
let starting: Promise<unknown> | undefined;

async function start() {
  const key = AppConfig.mixpanelKey;
  if (key) client = await startAnalyticsClient(key, DevConstants.isDevMode);
}

/** The analytics client. Every call is a no-op until the client has started. */
export class MixPanelWrapper {
  /** Idempotent: every call resolves when the first initialisation has finished. */
  static init() {
    return (starting ??= logFailure('MixPanelWrapper.init', start));
  }

  static trackEvent(event: string, properties?: EventProperties) {
    void logFailure('MixPanelWrapper.trackEvent', () => client?.track(event, properties));
  }

  static reset() {
    void logFailure('MixPanelWrapper.reset', () => client?.reset());
  }

  static async setCustomerIdentifier(user: UserRecord) {
    if (!client) return;
    const session = new SessionGuard();
    const [, trackingStatus] = await Promise.all([client.identify(String(user.userId)), getTrackingStatus()]);
    if (!session.isCurrent) return;
    const properties = {
      ID: String(user.userId),
      $email: user.primaryEmail,
      'Phone Number': user.primaryPhoneNumber,
      'ATT Status': trackingStatus,
      name: user.username,
      'Full Name': user.fullName,
      ...(user.referrerId !== 0 && { 'Referrer ID': user.referrerId }),
      ...(user.referrerUsername !== '' && { 'Referrer Name': user.referrerUsername }),
    };
    for (const [name, value] of Object.entries(properties)) client.setPeopleProperty(name, value);
    client.flush();
  }

  static async setCustomerATTStatus() {
    await logFailure('MixPanelWrapper.setCustomerATTStatus', async () =>
      client?.setPeopleProperty('ATT Status', await getTrackingStatus()),
    );
  }
}
