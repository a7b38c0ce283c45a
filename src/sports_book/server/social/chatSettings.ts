import { AppConfig } from '@/common/config/AppConfig';
import { hostOf, ServerSettings } from '@/server/api/profiles/ServerSettings';

/** The SDK's settings. Unless the build sets a chat URL, the SDK connects to the production service. */
export function chatSettings(userId: string) {
  const url = ServerSettings.url('APP_CHAT_URL');
  return {
    publishKey: AppConfig.pubnubPublishKey,
    subscribeKey: AppConfig.pubnubSubscribeKey,
    userId,
    ...(url && { origin: hostOf(url), ssl: url.startsWith('https:') }),
  };
}
