import { AppUtilsCore } from '@/common/AppUtilsCore';
import { ChannelSkins } from '@/common/codes/AppEnumerations';
import { TransactionType } from '@/common/codes/ServerEnumerations';

import { AppConfig } from './AppConfig';
import { bundleArtwork } from './bundleArtwork';
import { DevConstants } from './DevConstants';

const casinoBonus: number = require('@/assets/pictures/casinoBonus.webp');
const casinoCash: number = require('@/assets/pictures/casinoCash.webp');
const bankWire: number = require('@/assets/pictures/withdrawalMethods/bankWire.png');
const bitcoin: number = require('@/assets/pictures/withdrawalMethods/bitcoin.png');
const cashApp: number = require('@/assets/pictures/withdrawalMethods/cashApp.png');
const visa: number = require('@/assets/pictures/withdrawalMethods/fiserv.png');
const skrill: number = require('@/assets/pictures/withdrawalMethods/skrill.png');

const { remoteUrls } = AppConfig;

const boostedChannelsSkinIds: readonly number[] = [
  ChannelSkins.SB_CHANNEL_ICON_7388_OFFERS,
  ChannelSkins.SB_CHANNEL_ICON_7500_BOOSTED,
  ChannelSkins.SB_CHANNEL_ICON_7501_NEW_USER,
  ChannelSkins.SB_CHANNEL_ICON_7502_CREATOR,
  ChannelSkins.SB_CHANNEL_ICON_7503_USER,
];

/** Withdrawals whose amount is still locked. */
const cancelableTransactionTypes: readonly TransactionType[] = [
  TransactionType.CONST_4017_V5_WITHDRAW_LOCK_AMOUNT_BANK_WIRE,
  TransactionType.CONST_4018_V5_WITHDRAW_LOCK_AMOUNT_CASH_APP,
  TransactionType.CONST_4019_V5_WITHDRAW_LOCK_AMOUNT_SKRILL,
  TransactionType.CONST_4020_V5_WITHDRAW_LOCK_AMOUNT_BITCOIN,
  TransactionType.CONST_4023_V6_WITHDRAW_LOCK_AMOUNT_PAYMENT_TOKEN,
  TransactionType.CONST_4024_V6_WITHDRAW_LOCK_AMOUNT_MAZOOMA_DIRECT,
  TransactionType.CONST_4161_V6_FISERV_WITHDRAW_LOCK_AMOUNT_PAYMENT_TOKEN,
];

/** The outcomes of a withdrawal. */
const processedTransactionTypes: readonly TransactionType[] = [
  TransactionType.CONST_4131_ADMIN_OPERATION_WITHDRAWAL_REQUEST_APPROVED,
  TransactionType.CONST_4141_MAZOOMA_TRANSFER_CONFIRMED_SUCCESS,
  TransactionType.CONST_4132_ADMIN_OPERATION_WITHDRAWAL_REQUEST_DECLINED,
  TransactionType.CONST_4022_WITHDRAW_CANCELLED_BY_USER,
  TransactionType.CONST_4142_MAZOOMA_TRANSFER_FAILED,
  TransactionType.CONST_4171_FISERV_TRANSFER_CONFIRMED_SUCCESS,
  TransactionType.CONST_4172_FISERV_TRANSFER_FAILED,
];

const onAllSides = (points: number) => ({ top: points, bottom: points, left: points, right: points });

/** Fixed values that are neither build configuration nor the servers' codes. */
export const Constants = {
  // App-defined channel and tab ids are negative so that they cannot collide with the server's.
  homeChannelId: -333,
  liveChannelId: -555,
  offersChannelId: -777,
  pokerChannelId: -789,
  mmaChannelId: 4950,
  favoriteTabCode: -999,
  summaryTabCode: -1000,
  chatTabCode: -1001,
  boostedTabCode: -1002,
  activitySummaryTabCode: '-1000',

  /** Older accounts are not reported to analytics as sign-ups. */
  get minUserIDAsSignUp() {
    return DevConstants.isDevMode ? 5000 : 95000;
  },

  /** In development every purchase is made for this product. */
  get devProductSku() {
    if (!DevConstants.isDevMode) throw new Error('This purchase must be used only in dev mode.');
    return AppConfig.devProductSku;
  },

  /** A provider's web flow has ended when its URL contains this string, at any position. */
  webviewCatchSuffixes: {
    fiserv: '/u/fiserv/opiv_probe',
    persona: '/u/persona_verification_done',
    mazoomaPayment: 'u/mazooma_payment_in_done',
    mazoomaCashOut: '/u/mazooma_obv_done',
    paysafe: '/u/paysafe/payment_in__done',
    tou: 'u/tou_session_done',
  },

  remoteUrls,
  get deleteAccountCustomerEmail() {
    return AppConfig.deleteAccountCustomerEmail;
  },

  /** Defaults for the fields that the server leaves empty. Tokens in angle brackets are rendered as icons. */
  defaultCasinoPromotionConfig: {
    button_text: 'Sign Up With Kettrin Social Casino',
    button_url: remoteUrls.casino,
    first_slide_first_text: 'daily login bonus',
    first_slide_second_text: 'free quarn cash',
    first_slide_third_text: 'everyday',
    first_slide_image_url: casinoCash,
    second_slide_first_text: 'exclusive for quarn users',
    second_slide_second_text: 'first purchase',
    second_slide_third_text: '100% match bonus',
    second_slide_image_url: casinoBonus,
    casino_follow_up_modal_first_text: 'More Daily Bonuses are Available!',
    casino_follow_up_modal_second_text: 'FREE <dollar banknote> QUARN CASH + <quarn coin> QUARN COINS EVERYDAY',
    casino_follow_up_modal_third_text: 'Terms and Conditions apply. Must be 18+. Void where prohibited.',
  },

  boostedChannelsSkinIds,

  withdrawalMethods: [
    { value: 'mazooma', label: 'Instant Bank Transfer', imageSource: bankWire },
    { value: 'cashApp', label: 'Cash App', imageSource: cashApp },
    { value: 'skrill', label: 'Skrill', imageSource: skrill },
    { value: 'bitcoin', label: 'Bitcoin', imageSource: bitcoin },
    { value: 'bankWire', label: 'Standard Bank Transfer', imageSource: bankWire },
    { value: 'fiservBank', label: 'Bank Transfer', imageSource: bankWire },
    { value: 'fiservCard', label: 'Push-to-Debit (Visa Cards Only)', imageSource: visa },
  ],

  hitSlops: { small: onAllSides(10), medium: onAllSides(20) },

  offersDescriptions: [
    {
      title: 'Purchase a Gift Card',
      description: 'Enter the amount you want. A gift card for the exact amount will be generated instantly.',
      iconName: 'card',
    },
    {
      title: 'Pay The Merchant With Quarn',
      description:
        'Enter your gift card serial number and/or PIN to pay online, or scan the barcode at the register to pay in-store.',
      iconName: 'computer',
    },
  ],

  /** The skeleton rows of the brand lists. */
  slideBrandsLoadingSampleData: Array.from({ length: 10 }, (_, index) => ({ b_uuid: String(index + 1) })),

  /** Eight states are left out on purpose. */
  usaStates: [
    'Alaska',
    'Arizona',
    'Arkansas',
    'California',
    'Colorado',
    'Connecticut',
    'Delaware',
    'Florida',
    'Hawaii',
    'Illinois',
    'Indiana',
    'Iowa',
    'Kansas',
    'Kentucky',
    'Louisiana',
    'Maine',
    'Maryland',
    'Massachusetts',
    'Michigan',
    'Missouri',
    'Montana',
    'Nebraska',
    'New Hampshire',
    'New Jersey',
    'New Mexico',
    'New York',
    'North Carolina',
    'North Dakota',
    'Ohio',
    'Oklahoma',
    'Oregon',
    'Pennsylvania',
    'Rhode Island',
    'South Dakota',
    'Tennessee',
    'Texas',
    'Utah',
    'Vermont',
    'Virginia',
    'West Virginia',
    'Wisconsin',
    'Wyoming',
  ],

  ...bundleArtwork,
  cancelableTransactionTypes,
  processedTransactionTypes,
  phoneVerificationCodeLength: 6,

  get topTabsLazyLoading() {
    return AppUtilsCore.isPlatformIos;
  },
} as const;

export type WithdrawalProvider = (typeof Constants.withdrawalMethods)[number]['value'];
