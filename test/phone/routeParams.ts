import { IdentityVerificationMode, PhoneVerificationMode } from '@/common/codes/verificationModes';
import type { RouteName, RouteParams } from '@/common/navigation/routes';
import type { Data__Slide_GiftCardBrand } from '@/model/wallet/AdapterSlideGiftCardBrand';
import { LocationCheckStatus } from '@/server/location/LocationCheckStatus';

import { phones } from '../../local_server/accounts/people';
import { brandOf, withOrigin } from '../../local_server/gift_cards/brands';
import type { LocalServer } from '../../local_server/LocalServer';
import { chatChannelOf } from '../../local_server/past/joinPastChats';
import { wireGiftCard, wireTransaction } from '../fixtures/wallet';

const mode = PhoneVerificationMode.CONST_1_REQUIRED_AFTER_SIGN_UP;

const vendorPage = ({ origin }: LocalServer) => ({
  verificationUrl: `${origin}/u/identity_check`,
  verificationMode: IdentityVerificationMode.CONST_2_VIP,
});

const bundleChoice = (): RouteParams<'PaymentMethodsScreen'> => {
  const goods = { bundle_code: 'cash_999', serialized_goods: 'goods', amount_quarn_cash: 1000 };
  const bundleBonus = { ...goods, multiplier_in_percents: 100, level_2_skin: 2001 };
  const offer = { price_in_cents: 999, amount_social_coins: 10_000, level_1_skin: 902, level_2_data: [bundleBonus] };
  return { bundle: { ...goods, ...offer, v_bonus_banner: '', min_next_obtain_stamp_sec: 0 }, bundleBonus };
};

const ownKey = ({ community, accounts }: LocalServer) => ({
  userFKey: community.memberOf(accounts.ofPhone(phones.verified)).key,
});

// The decoders import React Native, which this process cannot load, so these records are written out.
const brandRecord = (id: string, { origin }: LocalServer): Data__Slide_GiftCardBrand => ({
  ...withOrigin(brandOf(id)!.wire, origin),
  is_popular: false,
  cashback_in_promiles: 0,
});

const giftCardBrand = (id: string) => (server: LocalServer) => ({ store: brandRecord(id, server) });

type Sample<Name extends RouteName> = (server: LocalServer) => RouteParams<Name>;
type Samples = { readonly [Name in RouteName]?: Sample<Name> } & {
  readonly [Name in RouteName as undefined extends RouteParams<Name> ? never : Name]: Sample<Name>;
};

/** The parameters with which the walks open a route. A route that takes none needs no row. */
export const routeParams: Samples = {
  ActivityFeedProfileScreen: ({ community }) => ({ userFKey: community.players[0]!.key }),
  MoreMarketsScreen: ({ day }) => {
    // An upcoming college game has the most tabs.
    const { key, listing } = day.games.find(
      (game) => game.phase === 'prematch' && game.seat.league.shortName === 'NCAAB',
    )!;
    return { eventConflictFkey: key, eventChannelId: listing.channel };
  },
  MazoomaBankAccountScreen: ({ origin }) => ({ type: 'cashOut', redirectUri: `${origin}/u/payment/bank` }),
  FiservPaymentScreen: ({ origin }) => ({ provider: 'fiservCard', redirectUri: `${origin}/u/registration/expired` }),
  MazoomaBankAccountsScreen: bundleChoice,
  PaymentMethodsScreen: bundleChoice,
  PaysafeScreen: ({ origin }) => ({ ...bundleChoice(), url: `${origin}/u/payment/card` }),
  FollowersListScreen: ownKey,
  FollowingListScreen: ownKey,
  OffersCategoriesScreen: () => ({ categoryIndex: 2 }),
  PickCopyUsersScreen: ({ community }) => ({
    pickFKey: community.posts.findLast(
      ({ copiers, isInCoins }) => isInCoins && [...copiers].some((it) => !it.hidesCopies),
    )!.key,
  }),
  ChatScreen: ({ day }) => ({ chatChannel: chatChannelOf(day.games[0]!) }),
  OffersHowToPayScreen: giftCardBrand('solstep'),
  OffersPurchaseStateScreen: () => ({ state: 'error', stateCategory: 30316, orderId: 55, error: 7 }),
  TransactionReceiptScreen: (server) => ({
    transaction: {
      ...wireTransaction({ type: 4063 }),
      amount: 0,
      referral_data: null,
      user_gift_card: { ...wireGiftCard(), brand: brandRecord('bramble-bean', server) },
    },
  }),
  SignUpConfirmationScreen: () => ({
    signUpFilledData: { username: 'casey', email: 'casey@example.com', password: 'Example-123' },
  }),
  OffersAvailableGiftCardsScreen: giftCardBrand('solstep'),
  OffersPurchaseScreen: giftCardBrand('bramble-bean'),
  SportsMenuScreen: () => ({ preMatchLeagues: [] }),
  VerifyIdentityHomeScreen: () => ({ type: 'placePick' }),
  VerifyIdentityPendingScreen: () => ({ verificationMode: IdentityVerificationMode.CONST_2_VIP }),
  VerifyIdScreen: vendorPage,
  VerifyLocationScreen: () => ({
    locationState: { status: LocationCheckStatus.CONST_1_PERMISSION_DENIED, debugInfo: '' },
  }),
  VerifyPersonalDetailsScreen: vendorPage,
  VerifyPhoneNumberConfirmScreen: () => ({ phoneNumber: '+12125550123', mode }),
  VerifyPhoneNumberScreen: () => ({ mode }),
};
