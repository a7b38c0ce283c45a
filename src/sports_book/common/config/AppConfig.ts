import { AppUtilsCore } from '@/common/AppUtilsCore';
import { buildValue } from '@/common/device/buildValues';

/** A missing value is a build mistake, so this throws a plain `Error` that is not meant to be caught. */
function required(name: string, failure = '.env or .env.development is missing'): string {
  const value = buildValue(name);
  if (!value) throw new Error(failure);
  return value;
}

/** The key of an optional service. A placeholder from the example file counts as missing. */
function serviceKey(name: string) {
  const key = buildValue(name);
  return key && !key.includes('example') ? key : undefined;
}

/** Build-time values (see .env.example). A missing required value throws when it is read. */
export const AppConfig = {
  /** "development", "staging" or "production". */
  get env() {
    return required('ENV');
  },
  get pubnubPublishKey() {
    return required('APP_PUBNUB_PUBLISH_KEY', 'APP_PUBNUB_PUBLISH_KEY is missing');
  },
  get pubnubSubscribeKey() {
    return required('APP_PUBNUB_SUBSCRIBE_KEY', 'APP_PUBNUB_SUBSCRIBE_KEY is missing');
  },
  get marketingVersion() {
    return required('APP_MARKETING_VERSION');
  },
  get sentryDSNKey() {
    return serviceKey('APP_SENTRY_DSN_KEY');
  },
  get RPMDomain() {
    return required('APP_RPM_DOMAIN');
  },
  get googleClientId() {
    const ios = required('APP_GOOGLE_WEB_CLIENT_ID_IOS');
    const android = required('APP_GOOGLE_WEB_CLIENT_ID_ANDROID');
    return AppUtilsCore.isPlatformAndroid ? android : ios;
  },
  get appsflyerKey() {
    return serviceKey('APP_APPSFLYER_CLIENT_KEY');
  },
  get attribution() {
    return {
      storeId: required('APP_APPSFLYER_STORE_ID'),
      linkTemplate: required('APP_INVITE_LINK_TEMPLATE'),
      linkDomain: required('APP_INVITE_LINK_DOMAIN'),
    } as const;
  },
  get mixpanelKey() {
    return serviceKey('APP_MIXPANEL_CLIENT_KEY');
  },
  get googleDecodingKey() {
    return required('APP_GOOGLE_DECODING_API_KEY');
  },
  get ipApiKey() {
    return required('APP_IP_API_KEY');
  },
  get radarApiKey() {
    return serviceKey('APP_RADAR_CLIENT_KEY');
  },
  get capabilityNumber() {
    return Number(required('APP_CAPABILITY_NUMBER'));
  },
  get keepAppOpenedOnLogout() {
    return buildValue('KEEP_APP_OPENED_ON_LOGOUT') === 'true';
  },
  get defaultServerCode() {
    return buildValue('DEFAULT_SERVER_CODE') || undefined;
  },

  get bitcoinPriceSite() {
    return required('APP_BITCOIN_PRICE_SITE');
  },
  get supportEmail() {
    return required('APP_SUPPORT_EMAIL');
  },
  get deleteAccountCustomerEmail() {
    return required('APP_DELETE_ACCOUNT_EMAIL');
  },
  get devProductSku() {
    return required(AppUtilsCore.isPlatformIos ? 'APP_DEV_PRODUCT_SKU_IOS' : 'APP_DEV_PRODUCT_SKU_ANDROID');
  },
  get remoteUrls() {
    return {
      termsOfUse: required('APP_URL_TERMS_OF_USE'),
      sweepstakes: required('APP_URL_SWEEPSTAKES'),
      privacyPolicy: required('APP_URL_PRIVACY_POLICY'),
      sportPredictionRules: required('APP_URL_SPORT_PREDICTION_RULES'),
      helpCenter: required('APP_URL_HELP_CENTER'),
      casino: required('APP_URL_CASINO'),
      instagram: required('APP_URL_INSTAGRAM'),
      twitter: required('APP_URL_TWITTER'),
    } as const;
  },
  get webShopUrl() {
    return buildValue('APP_URL_WEB_SHOP') || undefined;
  },
  get storePages() {
    return {
      android: required('APP_URL_STORE_ANDROID'),
      iosApp: required('APP_URL_STORE_IOS_APP'),
      iosWeb: required('APP_URL_STORE_IOS_WEB'),
    } as const;
  },

  // Progress overlay modes: the delay in milliseconds before the spinner shows, or -1 for never.
  modalProgressBarTransparentMode: -1,
  modalProgressBarEnforceIndicatorMode: 0,
  modalProgressBarDefaultMode: 2000,
  modalProgressBarModalTransparent: 20000,
} as const;
