import { SessionNumber } from '@/common/async/SessionNumber';
import { PickType, UIConstants } from '@/common/codes/AppEnumerations';
import * as analyticsSdk from '@/common/device/analyticsSdk';
import * as attributionSdk from '@/common/device/attributionSdk';
import { PersistentStorage } from '@/common/storage/PersistentStorage';
import { AdapterQCMProtocolResponseSlots } from '@/model/protocol/AdapterQCMProtocolResponseSlots';
import { CoreInjectProtocolSlotsAction } from '@/store/actions/serverState';
import { AppStore } from '@/store/AppStore';
import { buildValues } from '@test/buildValues';
import { enterAsVisitor } from '@test/enterAs';
import { wireProfile } from '@test/fixtures/profile';

import { Analytics } from './Analytics';
import { AppsflyerAttribution } from './AppsflyerAttribution';
import { AppsflyerWrapper } from './AppsflyerWrapper';
import { MixPanelGeneral } from './MixPanelGeneral';
import { MixPanelWrapper } from './MixPanelWrapper';
import { userRecordOf } from './UserRecord';

const client = { track: jest.fn(), identify: jest.fn(), setPeopleProperty: jest.fn(), flush() {}, reset() {} };
const sdk = { ...attributionSdk.attributionSdk()!, logEvent: jest.fn(), onDeepLink: jest.fn() };
const settled = () => new Promise(setImmediate);

function storeProfile(changes: Parameters<typeof wireProfile>[0]) {
  const slots = AdapterQCMProtocolResponseSlots.decode({ sb_user_profile: wireProfile(changes) }, 'slots');
  CoreInjectProtocolSlotsAction.dispatchInjectProtocolSlots(slots);
  return AppStore.staticGetState().sportsBook.profile;
}

beforeAll(() => {
  buildValues.APP_MIXPANEL_CLIENT_KEY = 'a-true-key';
  jest.spyOn(analyticsSdk, 'startAnalyticsClient').mockResolvedValue(client);
  jest.spyOn(attributionSdk, 'attributionSdk').mockReturnValue(sdk);
  return MixPanelWrapper.init();
});

beforeEach(() => {
  jest.clearAllMocks();
  enterAsVisitor();
});

test('a user is identified before "App Open", with no referrer properties if they have no referrer', async () => {
  Analytics.init(userRecordOf(storeProfile({ user_id: 77, referrer_id: 0, referrer_username: '', attributes: [] })));
  await settled();
  expect(client.identify).toHaveBeenCalledWith('77');
  expect(client.setPeopleProperty.mock.calls).toEqual([
    ['ID', '77'],
    ['$email', '[unknown email]'],
    ['Phone Number', '[unknown phone number]'],
    ['ATT Status', 'not-determined'],
    ['name', expect.any(String)],
    ['Full Name', expect.any(String)],
  ]);
  expect(client.track.mock.calls).toEqual([['App Open', undefined]]);
});

test('a user who has logged out meanwhile is not identified', async () => {
  Analytics.init(userRecordOf(storeProfile({})));
  SessionNumber.increment();
  await settled();
  expect([client.identify.mock.calls, client.track.mock.calls]).toEqual([[], []]);
});

test.each([
  [0, 'First Coins Cash Purchase', 'first_bundle_purchase'],
  [1, 'Full Conversion (Purchase)', 'second_bundle_purchase'],
  [2, 'Coins Cash Purchase', 'bundle_purchase'],
])('the purchase after %d others', (count, event, attributed) => {
  storeProfile({ s_3_total_money_in_purchase_count: count });
  MixPanelGeneral.trackCoinsCashPurchase('card', { price_in_cents: 1999 });
  AppsflyerWrapper.trackBundlePurchase('card', { price_in_cents: 1999 });
  expect(client.track).toHaveBeenCalledWith(event, { 'Product Price': 19.99, Vendor: 'card' });
  expect(sdk.logEvent).toHaveBeenCalledWith(attributed, {
    bundle: { price_in_cents: 1999, bundle_price_in_cents: 19.99 },
    af_revenue: 19.99,
    vendor: 'card',
  });
});

test('a pick is reported to both, even when one service throws; an old account is not a sign-up', () => {
  client.track.mockImplementationOnce(() => {
    throw new Error('broken');
  });
  MixPanelGeneral.trackPlacePick(UIConstants.CONST__331__CASH, PickType.CONST_84_SAME_GAME_PARLAY_PLUS);
  AppsflyerWrapper.trackPlacePick(UIConstants.CONST__331__CASH, PickType.CONST_84_SAME_GAME_PARLAY_PLUS, 0);
  MixPanelGeneral.trackSignUp(4999);
  AppsflyerWrapper.trackSignUp(-1);
  const properties = { 'Pick Type': 'Quarn Cash', 'Betting Mode': 'SGP' };
  expect(client.track.mock.calls).toEqual([['Pick Submitted', properties]]);
  expect(sdk.logEvent.mock.calls).toEqual([['first_pick_submitted', properties]]);
});

test('one listener keeps the referrer of the last link that was found', async () => {
  await AppsflyerAttribution.init();
  await AppsflyerAttribution.init();
  expect(sdk.onDeepLink).toHaveBeenCalledTimes(1);
  const [hear] = sdk.onDeepLink.mock.calls[0];
  hear({ status: 'success', deepLinkStatus: 'FOUND', data: { deep_link_value: 'Zoë & friends' } });
  hear({ status: 'success', deepLinkStatus: 'NOT_FOUND', data: { deep_link_value: 'stranger' } });
  hear({ status: 'success', deepLinkStatus: 'FOUND' });
  expect(PersistentStorage.getLastReferrerHash()).toBe('Zoë & friends');
});

test('an invite link carries the user’s hash, and an error is never returned as a link', async () => {
  storeProfile({ sb_affiliate_hash: 'abc' });
  expect(await AppsflyerAttribution.generateInviteLink()).toBe('https://invite.example.com/abc');
  jest.spyOn(sdk, 'generateInviteLink').mockRejectedValue('no network');
  expect(await AppsflyerAttribution.generateInviteLink()).toBeUndefined();
});
