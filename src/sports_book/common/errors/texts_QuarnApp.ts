import { AppConfig } from '@/common/config/AppConfig';

/** "{0}" marks where `format` puts a value. */
export const texts_QuarnApp = {
  SCREEN_WITHDRAWAL__DIALOG_REQUEST_WITHDRAWAL_SUCCESS__TITLE: 'PRIZE REDEMPTION REQUEST',
  SCREEN_WITHDRAWAL__DIALOG_REQUEST_WITHDRAWAL_FAILURE__TITLE: 'PRIZE REDEMPTION REQUEST UNSUCCESSFUL',
  get SCREEN_CASHOUT__DIALOG_REQUEST_CASHOUT_SUCCESS__MESSAGE() {
    return `Congratulations! Your prize redemption request was submitted successfully and is now pending review by our team.\n\nPlease allow 1-{0} business days for your prize redemption to be processed. You can contact ${AppConfig.supportEmail} if you have any questions.`;
  },
  SCREEN_CONTACT_US__EMAIL_SUBJECT__8: 'Account Deletion Request',
  SCREEN_CONTACT_US__SUCCESS__TITLE__MESSAGE: 'Support',
  SCREEN_CONTACT_US__SUCCESS__BODY__MESSAGE: 'An email has been sent to Quarn support.\nThank you!',

  DEFAULT_RETRY_AND_CONTACT_SUPPORT_MESSAGE:
    'Please, wait a couple of seconds and try again. If you receive the same error, please contact support.',
  ERROR_TITLE__INTERNAL_ERROR: 'Internal error ',
  ERROR_TITLE__SYSTEM_CONFIG_ERROR: 'System config error [{0}]',
  ERROR_TITLE__SESSION_EXPIRED_ERROR: 'Session expired [{0}]',
  ERROR_TITLE__UNEXPECTED_ERROR: 'Unexpected error [{0}]',
  ERROR_TITLE__SERVER_REPORTS_ERROR: 'Response [{0}]',
  ERROR_TITLE__SERVICE_ERROR: 'Service error [{0}]',
  ERROR_TITLE__ERROR_1001__COMMON_NETWORK_ERROR: 'Communication error',
  ERROR_MESSAGE__ERROR_1001__COMMON_NETWORK_ERROR: 'Please check your network settings and try again.',
  ERROR_TITLE__ERROR_1009__DUMMY_NETWORK_ERROR: '(dummy) Communication error',
  ERROR_MESSAGE__ERROR_1009__DUMMY_NETWORK_ERROR: '(dummy) Please check your network settings and try again.',
  ERROR_TITLE__ERROR_2001__LOGIN_ERROR__BAD_CREDENTIALS: 'Login error',
  ERROR_MESSAGE__ERROR_2001__LOGIN_ERROR__BAD_CREDENTIALS: 'Please verify your password and try again.',
  ERROR_TITLE__ERROR_6001__COMMON_VALIDATION_ERROR: 'Invalid response received from server',
  ERROR_MESSAGE__ERROR_6001__COMMON_VALIDATION_ERROR: 'Details: {0}',

  ERROR_TITLE__FACEBOOK_SDK_LOGIN_ERROR: 'Facebook login error [{0}]',
  ERROR_MESSAGE__ERROR_2301__SDK_FACEBOOK__SDK_ERROR_LOGINWITHPERMISSIONS: 'Error from Facebook while trying to login',
  ERROR_MESSAGE__ERROR_2302__SDK_FACEBOOK__SDK_ERROR_GETCURRENTACCESSTOKEN:
    'Error from Facebook while trying to get access token',
  ERROR_MESSAGE__ERROR_2321__SDK_FACEBOOK__LOGIN_CANCELED: 'Login canceled',
  ERROR_MESSAGE__ERROR_2322__SDK_FACEBOOK__NO_TOKEN: 'Bad identity token',
  ERROR_MESSAGE__ERROR_2323__SDK_FACEBOOK__BAD_TOKEN: 'Bad identity token',
  ERROR_MESSAGE__ERROR_2399__SDK_FACEBOOK__UNKNOWN_ERROR: 'Unexpected error while trying to login via Facebook',

  ERROR_TITLE__GOOGLE_SDK_LOGIN_ERROR: 'Google login error [{0}]',
  ERROR_MESSAGE__ERROR_2501__SDK_GOOGLE__SDK_ERROR_GOOGLESIGNIN_CONFIGURE: 'Error from Google SDK during configure',
  ERROR_MESSAGE__ERROR_2502__SDK_GOOGLE__SDK_ERROR_GOOGLESIGNIN_HASPLAYSERVICES:
    'Google login requires Google Play Services',
  ERROR_MESSAGE__ERROR_2503__SDK_GOOGLE__SDK_ERROR_GOOGLESIGNIN_SIGN_IN_OTHER:
    'Unknown error from Google SDK during sign in [{0}]',
  ERROR_MESSAGE__ERROR_2504__SDK_GOOGLE__SDK_ERROR_GOOGLESIGNIN_SIGN_IN_UNKNOWN:
    'Unexpected error from Google SDK during sign in',
  ERROR_MESSAGE__ERROR_2521__SDK_GOOGLE__NO_ACCESS_TOKEN: 'Bad identity token',
  ERROR_MESSAGE__ERROR_2531__SDK_GOOGLE__SIGN_IN_CANCELLED: 'Login canceled',
  ERROR_MESSAGE__ERROR_2532__SDK_GOOGLE__IN_PROGRESS: 'Unexpected error from Google SDK during sign in (in progress)',
  ERROR_MESSAGE__ERROR_2533__SDK_GOOGLE__PLAY_SERVICES_NOT_AVAILABLE:
    'Unexpected error from Google SDK during sign in (play services not available)',
  ERROR_MESSAGE__ERROR_2599__SDK_GOOGLE__UNKNOWN_ERROR: 'Unexpected error while trying to login via Google',

  ERROR_TITLE__APPLEID_SDK_LOGIN_ERROR: 'Apple ID login error [{0}]',
  ERROR_MESSAGE__ERROR_2601__SDK_APPLEID__SDK_ERROR_APPLEAUTHENTICATION_SIGNINASYNC_OTHER:
    'Unknown error from Apple ID SDK during sign in [{0}]',
  ERROR_MESSAGE__ERROR_2602__SDK_APPLEID__SDK_ERROR_APPLEAUTHENTICATION_SIGNINASYNC_UNKNOWN:
    'Unexpected error from Apple ID SDK during sign in',
  ERROR_MESSAGE__ERROR_2699__SDK_APPLEID__UNKNOWN_ERROR: 'Unexpected error while trying to login via Apple ID',

  ERROR_IN_APP_PURCHASE__TITLE__ERROR_3030__PAYMENT_CANCELED: 'In-App Purchase Canceled',
  ERROR_IN_APP_PURCHASE__MESSAGE__ERROR_3030__PAYMENT_CANCELED: 'In-App Purchase has been canceled by user',
  ERROR_TITLE_ERROR_3003: 'In-App Purchase Canceled',
  get ERROR_MESSAGE_ERROR_3003() {
    return `Unable to fetch in-app purchases. Please, make sure a payment method is configured for in-app purchases.\n\nIf the problem persists, please contact ${AppConfig.supportEmail}`;
  },
  ERROR_IN_APP_PURCHASE__TITLE__ERROR_3xxx__COMMON_OTHER: 'In-App Purchase Error [{0}]',
  ERROR_IN_APP_PURCHASE__MESSAGE__ERROR_3xxx__COMMON_OTHER: '{0}',
} as const;
