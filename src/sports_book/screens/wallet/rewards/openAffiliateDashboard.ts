import { base64Of } from '@/common/base64Of';
import { DevConstants } from '@/common/config/DevConstants';
import { PersistentStorage } from '@/common/storage/PersistentStorage';
import { AppsflyerAttribution } from '@/server/analytics/AppsflyerAttribution';
import { ServerSettings } from '@/server/api/profiles/ServerSettings';
import { SessionGuard } from '@/server/api/SessionGuard';
import { AppUtils } from '@/store/AppUtils';

const mayCarryToken = (url: string) =>
  url.startsWith('https://') || (DevConstants.isDevMode && url.startsWith(`${ServerSettings.localOrigin}/`));

/** The dashboard expects the access token in its URL, so that URL must be encrypted in transit and never logged. */
export async function openAffiliateDashboard(dashboardUrl: string) {
  if (!mayCarryToken(dashboardUrl)) return;
  const session = new SessionGuard();
  const referral_url = await AppsflyerAttribution.generateInviteLink();
  if (!session.isCurrent) return;

  const [, token] = PersistentStorage.loadAuthTokens();
  await AppUtils.openUrlPreview(`${dashboardUrl}?data=${base64Of(JSON.stringify({ token, referral_url }))}`);
}
