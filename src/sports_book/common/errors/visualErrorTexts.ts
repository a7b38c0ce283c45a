import { DevConstants } from '@/common/config/DevConstants';

import { format } from './format';
import type { QuarnException } from './QuarnException';
import { texts_QuarnApp as texts } from './texts_QuarnApp';

export type VisualErrorTexts = readonly [title: string, message: string];

const RETRY = texts.DEFAULT_RETRY_AND_CONTACT_SUPPORT_MESSAGE;
const NETWORK = texts.ERROR_MESSAGE__ERROR_1001__COMMON_NETWORK_ERROR;
/** In a message of the tables below, "{0}" is the error's own message; in a title it is the code. */
const OWN = '{0}';

export const INTERNAL_ERROR_TEXTS: VisualErrorTexts = [texts.ERROR_TITLE__INTERNAL_ERROR, RETRY];

interface Family {
  /** A family covers the 99 codes above each of its base codes. */
  readonly bases: readonly number[];
  readonly title: string;
  readonly messages?: Readonly<Record<number, string>>;
  readonly otherMessage: string;
}

const families: readonly Family[] = [
  {
    bases: [2300],
    title: texts.ERROR_TITLE__FACEBOOK_SDK_LOGIN_ERROR,
    messages: {
      2301: texts.ERROR_MESSAGE__ERROR_2301__SDK_FACEBOOK__SDK_ERROR_LOGINWITHPERMISSIONS,
      2302: texts.ERROR_MESSAGE__ERROR_2302__SDK_FACEBOOK__SDK_ERROR_GETCURRENTACCESSTOKEN,
      2321: texts.ERROR_MESSAGE__ERROR_2321__SDK_FACEBOOK__LOGIN_CANCELED,
      2322: texts.ERROR_MESSAGE__ERROR_2322__SDK_FACEBOOK__NO_TOKEN,
      2323: texts.ERROR_MESSAGE__ERROR_2323__SDK_FACEBOOK__BAD_TOKEN,
    },
    otherMessage: texts.ERROR_MESSAGE__ERROR_2399__SDK_FACEBOOK__UNKNOWN_ERROR,
  },
  {
    bases: [2500],
    title: texts.ERROR_TITLE__GOOGLE_SDK_LOGIN_ERROR,
    messages: {
      2501: texts.ERROR_MESSAGE__ERROR_2501__SDK_GOOGLE__SDK_ERROR_GOOGLESIGNIN_CONFIGURE,
      2502: texts.ERROR_MESSAGE__ERROR_2502__SDK_GOOGLE__SDK_ERROR_GOOGLESIGNIN_HASPLAYSERVICES,
      2503: texts.ERROR_MESSAGE__ERROR_2503__SDK_GOOGLE__SDK_ERROR_GOOGLESIGNIN_SIGN_IN_OTHER,
      2504: texts.ERROR_MESSAGE__ERROR_2504__SDK_GOOGLE__SDK_ERROR_GOOGLESIGNIN_SIGN_IN_UNKNOWN,
      2521: texts.ERROR_MESSAGE__ERROR_2521__SDK_GOOGLE__NO_ACCESS_TOKEN,
      2531: texts.ERROR_MESSAGE__ERROR_2531__SDK_GOOGLE__SIGN_IN_CANCELLED,
      2532: texts.ERROR_MESSAGE__ERROR_2532__SDK_GOOGLE__IN_PROGRESS,
      2533: texts.ERROR_MESSAGE__ERROR_2533__SDK_GOOGLE__PLAY_SERVICES_NOT_AVAILABLE,
    },
    otherMessage: texts.ERROR_MESSAGE__ERROR_2599__SDK_GOOGLE__UNKNOWN_ERROR,
  },
  {
    bases: [2600],
    title: texts.ERROR_TITLE__APPLEID_SDK_LOGIN_ERROR,
    messages: {
      2601: texts.ERROR_MESSAGE__ERROR_2601__SDK_APPLEID__SDK_ERROR_APPLEAUTHENTICATION_SIGNINASYNC_OTHER,
      2602: texts.ERROR_MESSAGE__ERROR_2602__SDK_APPLEID__SDK_ERROR_APPLEAUTHENTICATION_SIGNINASYNC_UNKNOWN,
      2621: OWN,
      2622: OWN,
      2623: OWN,
      2624: OWN,
      2625: OWN,
    },
    otherMessage: texts.ERROR_MESSAGE__ERROR_2699__SDK_APPLEID__UNKNOWN_ERROR,
  },
  {
    bases: [3000],
    title: texts.ERROR_IN_APP_PURCHASE__TITLE__ERROR_3xxx__COMMON_OTHER,
    otherMessage: texts.ERROR_IN_APP_PURCHASE__MESSAGE__ERROR_3xxx__COMMON_OTHER,
  },
  { bases: [11000, 12000, 13000], title: texts.ERROR_TITLE__SYSTEM_CONFIG_ERROR, otherMessage: `${OWN}\n\n${RETRY}` },
  { bases: [1900], title: texts.ERROR_TITLE__SESSION_EXPIRED_ERROR, otherMessage: OWN },
  { bases: [9000], title: texts.ERROR_TITLE__UNEXPECTED_ERROR, otherMessage: OWN },
];

const singleCodes: Readonly<Record<number, VisualErrorTexts>> = {
  3030: [
    texts.ERROR_IN_APP_PURCHASE__TITLE__ERROR_3030__PAYMENT_CANCELED,
    texts.ERROR_IN_APP_PURCHASE__MESSAGE__ERROR_3030__PAYMENT_CANCELED,
  ],
  3003: [texts.ERROR_TITLE_ERROR_3003, texts.ERROR_MESSAGE_ERROR_3003],
  9997: [texts.ERROR_TITLE__UNEXPECTED_ERROR, OWN],
  9996: [texts.ERROR_TITLE__UNEXPECTED_ERROR, OWN],
  9995: [texts.ERROR_TITLE__UNEXPECTED_ERROR, `${NETWORK}\n\n${OWN}`],
  1001: [texts.ERROR_TITLE__ERROR_1001__COMMON_NETWORK_ERROR, `${NETWORK}\n\n${OWN}`],
  9998: [texts.ERROR_TITLE__UNEXPECTED_ERROR, NETWORK],
  1009: [
    texts.ERROR_TITLE__ERROR_1009__DUMMY_NETWORK_ERROR,
    `${texts.ERROR_MESSAGE__ERROR_1009__DUMMY_NETWORK_ERROR}\n\n${OWN}`,
  ],
  2001: [
    texts.ERROR_TITLE__ERROR_2001__LOGIN_ERROR__BAD_CREDENTIALS,
    texts.ERROR_MESSAGE__ERROR_2001__LOGIN_ERROR__BAD_CREDENTIALS,
  ],
  6001: [
    texts.ERROR_TITLE__ERROR_6001__COMMON_VALIDATION_ERROR,
    `${texts.ERROR_MESSAGE__ERROR_6001__COMMON_VALIDATION_ERROR}\n\n${RETRY}`,
  ],
};

const codesWithoutSuffix = [3003, 9998];

function patternsFor(code: number): VisualErrorTexts {
  const single = singleCodes[code];
  if (single) return single;

  const family = families.find(({ bases }) => bases.some((base) => base < code && code < base + 100));
  if (family) return [family.title, family.messages?.[code] ?? family.otherMessage];

  if (code >= 20000) return [texts.ERROR_TITLE__SERVER_REPORTS_ERROR, OWN];
  if (code >= 10000) return [texts.ERROR_TITLE__SERVICE_ERROR, OWN];
  return [texts.ERROR_TITLE__UNEXPECTED_ERROR, RETRY];
}

function developerSuffix({ error_code, debug_error_source }: QuarnException, label: string) {
  if (!DevConstants.isDevMode || codesWithoutSuffix.includes(error_code)) return '';
  if (debug_error_source) return `\n\n[ Dev debug info: ${debug_error_source} ]`;
  return label ? ` [${label}]` : '';
}

export function visualErrorTexts(error: QuarnException, label: string): VisualErrorTexts {
  const [title, message] = patternsFor(error.error_code);
  return [format(title, error.error_code), format(message, error.error_message) + developerSuffix(error, label)];
}
