import { AppConfig } from '@/common/config/AppConfig';
import { originOf } from '@/common/navigation/originOf';
import { record } from '@/model/decoding/record';
import { ValidationUtils as Check } from '@/model/decoding/ValidationUtils';
import { ServerSettings } from '@/server/api/profiles/ServerSettings';

const VENDOR = 'readyplayerme';
const EXPORTED = 'v1.avatar.exported';

/** The creator reports finished avatars only after it has received this. */
export const SUBSCRIBE_MESSAGE = JSON.stringify({ target: VENDOR, type: 'subscribe', eventName: EXPORTED });

export const creatorUrl = () =>
  `${ServerSettings.url('APP_RPM_CREATOR_URL').replace('{subdomain}', AppConfig.RPMDomain)}en/avatar?frameApi&clearCache`;

const decodeExport = record({
  source: Check.assertNonEmptyString,
  eventName: Check.assertNonEmptyString,
  data: record({ url: Check.assertNonEmptyString, userId: Check.assertNonEmptyString }),
});

/** The finished avatar in a page's message. Null for other messages, and for any page that is not the creator's. */
export function exportedAvatarOf(text: string, origin: string) {
  if (!origin || origin !== originOf(creatorUrl())) return null;
  try {
    const { source, eventName, data } = decodeExport(JSON.parse(text), 'message');
    return source === VENDOR && eventName === EXPORTED ? data : null;
  } catch {
    return null;
  }
}
