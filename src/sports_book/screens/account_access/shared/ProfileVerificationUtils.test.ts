import { QuarnException } from '@/common/errors/QuarnException';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { DataBIFResponse } from '@/model/protocol/DataBIFResponse';
import { DefaultBIFResponse } from '@/model/protocol/DefaultBIFResponse';
import { AdapterSlideGiftCardBrand } from '@/model/wallet/AdapterSlideGiftCardBrand';
import { MixPanelGeneral } from '@/server/analytics/MixPanelGeneral';
import { SportsBookBIF } from '@/server/api/SportsBookBIF';
import { SportsBookSignInBIF } from '@/server/session/SportsBookSignInBIF';
import { AppSetUserAccountAction } from '@/store/actions/account';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { wireAttribute, type WireProfile, wireProfile } from '@test/fixtures/profile';
import { connectStore, openStore, select } from '@test/fixtures/store';
import { wireGiftCardBrand } from '@test/fixtures/wallet';

import { ProfileVerificationUtils as Utils } from './ProfileVerificationUtils';

const attributes = (phone: number, email: number) => [
  wireAttribute({ code: 9121, state: phone }),
  wireAttribute({ code: 9122, state: email }),
];

/** Signs in a verified user with `changes` applied. Returns the navigation calls recorded from then on. */
function signedIn(changes: Partial<WireProfile> = {}, stack = ['HomeScreenTabs']) {
  const profile = wireProfile({ identity_verification_status: 7001, attributes: attributes(1, 1), ...changes });
  openStore({ sb_user_profile: profile });
  AppSetUserAccountAction.dispatchSetProfileOnSuccessAuth();
  const moves: unknown[] = [];
  const routes = stack.map((name) => ({ name }));
  jest.spyOn(RootNavigation, 'getRootState').mockReturnValue({ routes } as never);
  jest.spyOn(RootNavigation, 'navigate').mockImplementation((...call) => void moves.push(...call));
  jest.spyOn(RootNavigation, 'popToTop').mockImplementation(() => void moves.push('popToTop'));
  jest.spyOn(RootNavigation, 'reset').mockImplementation(({ routes }) => void moves.push(routes.at(-1)));
  return moves;
}

const isDialogVisible = () => select(AppSelectors.coreAppUI).isModalDialogVisible;

afterEach(() => jest.restoreAllMocks());

const pending = ['VerifyIdentityPendingScreen', { verificationMode: 0 }];
const toVerify = ['VerifyIdentityHomeScreen', { type: 'withdrawal' }];

test.each<[Partial<WireProfile>, unknown[]]>([
  [{}, ['MakeWithdrawScreen']],
  [{ identity_verification_status: 7002 }, ['MakeWithdrawScreen']],
  [{ next_withdraw_days_left: 2 }, ['UnavailableWithdrawScreen']],
  [{ d_51072_withdraw__locked_count: 1 }, ['UnavailableWithdrawScreen']],
  [{ identity_verification_status: 7000 }, toVerify],
  [{ attributes: attributes(0, 1) }, toVerify],
  [{ attributes: attributes(1, -1) }, toVerify],
  [{ attributes: [] }, toVerify],
  [{ identity_verification_status: 7011 }, pending],
  [{ identity_verification_status: 7012 }, pending],
  [{ identity_verification_status: 7013, attributes: [] }, pending],
])('prize redemption with %j opens %j', (profile, expected) => {
  const moves = signedIn(profile);
  Utils.handleVerificationPress('VerifyIdentityHomeScreen', true);
  expect(moves).toEqual(expected);
});

test.each([
  ['SettingsScreen', ['SettingsScreen']],
  ['VerifyIdentityStatusScreen', ['popToTop', 'MakeWithdrawScreen']],
])('a phone verified from %s leads to %j', async (origin, expected) => {
  const moves = signedIn({}, ['HomeScreenTabs', origin, 'VerifyPhoneNumberConfirmScreen']);
  await Utils.handlePhoneNumberSuccessVerificationSubmit(0);
  expect(moves).toEqual(expected);
});

test.each([
  [1, 321, ['HomeScreenTabs'], [[96000]]],
  [2, 321, ['HomeScreenTabs'], []],
  [1, 1906, [{ name: 'TermsOfUseAcceptanceScreen' }], []],
  [2, 1905, [{ name: 'VerifyPhoneNumberScreen', params: { mode: 1 } }], []],
  [1, 1001, [], []],
])('a right code in mode %d, then %d: %j', async (mode, code, expected, signUps) => {
  const moves = signedIn();
  const trackSignUp = jest.spyOn(MixPanelGeneral, 'trackSignUp');
  jest
    .spyOn(SportsBookSignInBIF, 'blockingAuthenticateWithSavedTokensOnStartup')
    .mockResolvedValue(
      code === 321
        ? DefaultBIFResponse.create_for_resultCode(code)
        : DataBIFResponse.create_for_exception(new QuarnException(code, '')),
    );
  await Utils.handlePhoneNumberSuccessVerificationSubmit(mode, 96000);
  expect([moves, trackSignUp.mock.calls, isDialogVisible()]).toEqual([expected, signUps, code === 1001]);
});

test.each([
  [0, 30122, 7002, true],
  [0, 30121, 7013, false],
  [1, 30122, 7001, true],
  [1, 30122, 7002, true],
  [2, 30121, 7001, false],
  [2, 30122, 7002, true],
  [3, 30121, 7000, true],
  [3, 30123, 7002, false],
  [4, 30121, 7002, false],
])('check %d with details %d and identity %d is done: %s', (mode, details, identity, isDone) => {
  expect(Utils.getIdentityVerificationStatusByMode(mode, details, identity)).toBe(isDone);
});

test.each([
  [1, 30122, 'https://example.com', 'VerifyIdScreen'],
  [1, 30122, '', null],
  [3, 30123, 'https://example.com', 'VerifyPersonalDetailsScreen'],
  [3, 30123, '', null],
  [3, 30122, '', 'VerifyPersonalDetailsScreen'],
])('check %d with details %d and the address "%s" opens %s', async (mode, details, url, screen) => {
  const moves = signedIn({ account_details_status: details });
  const start = jest
    .spyOn(SportsBookBIF, 'blocking_initiate_persona_verify')
    .mockResolvedValue(DataBIFResponse.create_for_data({ verification_url: url }));
  await (mode === 3 ? Utils.handlePersonalDetailsVerification() : Utils.handleIdentityVerificationInit(mode));
  expect(start).toHaveBeenCalledWith({ verification_mode: mode });
  expect(moves).toEqual(screen ? [screen, { verificationUrl: url, verificationMode: mode }] : []);
  expect(isDialogVisible()).toBe(!screen);
});

test.each<[Partial<WireProfile> | null, number, string]>([
  [null, 1, 'VerifyPhoneNumberScreen'],
  [{ identity_verification_status: 7013, open_orders_count: 1 }, 1, 'VerifyIdHomeScreen'],
  [{ open_orders_count: 1 }, 1, 'OffersPurchaseStateScreen'],
  [{}, 1, 'OffersPurchaseScreen'],
  [{}, 500, 'OffersAvailableGiftCardsScreen'],
])('a gift card, for %j and in steps of %d, opens %s', (profile, cvc_increment, screen) => {
  const moves = signedIn(profile ?? {});
  if (!profile) connectStore();
  Utils.handleSlideStorePress({ ...AdapterSlideGiftCardBrand.decode(wireGiftCardBrand(), 'brand'), cvc_increment });
  expect(moves[0]).toBe(screen);
});
