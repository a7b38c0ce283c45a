import { AppConfig } from '@/common/config/AppConfig';
import { hostOf, ServerSettings } from '@/server/api/profiles/ServerSettings';

/** The SDK's settings. Without an address of the build's own it goes to the live service. */
export function chatSettings(userId: string) {
  const address = ServerSettings.address('APP_CHAT_URL');
  return {
    publishKey: AppConfig.pubnubPublishKey,
    subscribeKey: AppConfig.pubnubSubscribeKey,
    userId,
    ...(address && { origin: hostOf(address), ssl: address.startsWith('https:') }),
  };
}
