import { UIConstants } from '@/common/codes/AppEnumerations';
import { Constants } from '@/common/config/Constants';
import { SportsBookResponse } from '@/model/protocol/SportsBookResponse';
import { AppSetUserAccountAction } from '@/store/actions/account';
import { CoreUpdateCurrencyMode } from '@/store/actions/currency';
import { CoreStateAction } from '@/store/actions/serverState';
import { wireChallenge, wireChallengesReport } from '@test/fixtures/challenges';
import {
  wireBundle,
  wireBundleBonus,
  wireCasinoPromotion,
  wireChannel,
  wireConfig,
  wirePermissions,
  type WirePermissions,
} from '@test/fixtures/config';
import { wireEvent } from '@test/fixtures/feed';
import { wireProfile } from '@test/fixtures/profile';
import { wireSportsBookReply } from '@test/fixtures/replies';
import { connectStore, feed, market, openStore, select, sportsBook } from '@test/fixtures/store';

import { CoreSelectors } from './CoreSelectors';

const { Balances, Challenges, Channels, CoinBundles, Events, Miscellaneous, Withdrawal } = CoreSelectors;

const openWithPermissions = (changes: Partial<WirePermissions>) =>
  openStore({ sb_config: wireConfig({ default_pdata: wirePermissions(changes) }) });
const switchToCash = () => CoreUpdateCurrencyMode.dispatchUpdateCurrencyMode(UIConstants.CONST__331__CASH);

test('channels are listed as live or as offers only with an event of that kind', () => {
  const channels = [-333, 1, 2, 3, 4].map((id) => wireChannel({ id, inplay_pos: id }));
  openStore({
    sb_config: wireConfig({ channels }),
    active_prematch_conflicts: [wireEvent({ conflict_fkey: 'A', filter_ids: [3, -777], offer_type: 4 })],
    active_inplay_conflicts: [wireEvent({ channel_id: 2, filter_ids: [-333, 1, 2], offer_type: 3 })],
  });
  expect(select(Channels.liveChannels).map(({ id }) => id)).toEqual([2, 1]);
  expect(select(Channels.offersChannels).map(({ id }) => id)).toEqual([4]);
  expect(select(Events.liveEventsCountMap)).toEqual({ 2: 1 });
});

test("an event's boosted offers are those whose showcase market names it", () => {
  openStore({
    active_prematch_conflicts: ['A', 'B', 'C'].map((conflict_fkey) =>
      wireEvent({ conflict_fkey, filter_ids: conflict_fkey === 'C' ? [] : [-777] }),
    ),
  });
  const showcase = (key: string, revision: number, t_303_related_conflict_id: number) =>
    feed([{ ...market(key, revision, { t_303_related_conflict_id }), subfeed_code: 3_000_001 }]);
  showcase('Am', 1, 17);
  showcase('Bm', 1, 170);
  showcase('Cm', 1, 17);
  const selectOffers = Events.makeSelectEventBoostedOffers('17_c_inplay');
  const offers = select(selectOffers);
  expect(offers.map((offer) => offer.conflict_fkey)).toEqual(['A']);

  showcase('Am', 2, 17);
  expect(select(selectOffers)).toBe(offers);
});

test('bundles are classified by price and cash, and a chosen one is looked up in the list of the currency', () => {
  const data = [
    wireBundle({ bundle_code: 'cash', amount_quarn_cash: 500, level_2_data: [wireBundleBonus()] }),
    wireBundle({ bundle_code: 'coins' }),
    wireBundle({ bundle_code: 'free', price_in_cents: 0, min_next_obtain_stamp_sec: 7 }),
  ];
  openWithPermissions({ play_through_data: { data } });
  expect(select(CoinBundles.activeQuarnCoinBundles)).toMatchObject([{ bundle_code: 'coins' }]);
  expect(select(CoinBundles.freeBundle)).toMatchObject({ bundle: { bundle_code: 'free' }, nextClaimStamp: 7000 });

  const selectChosen = CoinBundles.selectedBundleVerifyFactory(select(CoinBundles.activeQuarnCashBundles)[0] ?? null);
  expect(select(selectChosen)).toBeUndefined();
  switchToCash();
  expect(select(selectChosen)).toMatchObject({ bundle_code: 'cash' });
});

test.each([
  [4501, 7500],
  [4502, 5000],
])('in play-through mode %i picks may use %i cents', (place_pick_play_through_mode, cents) => {
  openStore({ sb_user_profile: wireProfile({ place_pick_play_through_mode }) });
  expect(select(Balances.playableTotalQuarnCashBalance)).toBe(cents);
});

test('the balance label follows currency and sign-in', () => {
  openStore();
  expect(select(Balances.currencyTotalBalanceLabel)).toBe('290,000 Quarn Coins');
  switchToCash();
  expect(select(Balances.currencyTotalBalanceLabel)).toBe('0.00 Quarn Cash');
  AppSetUserAccountAction.dispatchSetProfileOnSuccessAuth();
  expect(select(Balances.currencyTotalBalanceLabel)).toBe(sportsBook().profile.v_total_balance_on_home_screen);
});

test('each redemption method has its own maximum, and is not offered without one', () => {
  connectStore();
  expect([select(Withdrawal.withdrawalAvailableMethods), select(Withdrawal.isWithdrawalAvailable)]).toEqual([
    [],
    false,
  ]);

  openStore({ sb_user_profile: wireProfile({ withdraw_7304__SKRILL__max_amount: 0 }) });
  const maximums = Object.entries(select(Withdrawal.withdrawalLimitsConfig)).map(([method, { max }]) => [method, max]);
  expect(Object.fromEntries(maximums)).toEqual({
    cashApp: 1000,
    skrill: 0,
    bitcoin: 3000,
    mazooma: 4000,
    bankWire: 5000,
    fiservBank: 6000,
    fiservCard: 6000,
  });
  expect(select(Withdrawal.withdrawalAvailableMethods)).toEqual(
    Constants.withdrawalMethods.filter(({ value }) => value !== 'skrill'),
  );
  // The form's select uses these entries directly, and would silently show no image if the field were renamed.
  expect(select(Withdrawal.withdrawalAvailableMethods).every(({ imageSource }) => imageSource)).toBe(true);
});

test("completed challenges come first, while the store keeps the server's order", () => {
  connectStore();
  const data = [false, true, false].map((is_completed) => wireChallenge({ is_completed }));
  const reply = wireSportsBookReply({ today_challenges_report: wireChallengesReport({ data }) });
  CoreStateAction.dispatchUpdateCoreState(SportsBookResponse.decode(reply, 'reply'));

  const isCompleted = ({ is_completed }: { is_completed: boolean }) => is_completed;
  expect(select(Challenges.todayChallengesReport).data.map(isCompleted)).toEqual([true, false, false]);
  expect(sportsBook().today_challenges_report.data.map(isCompleted)).toEqual([false, true, false]);
  expect(select(Challenges.availableTodayToEarnXP)).toBe(4);
});

test('empty texts of the casino promotion come from the default', () => {
  openWithPermissions({ casino_promotion: wireCasinoPromotion({ button_text: '', first_slide_first_text: 'Spin' }) });
  expect(select(Miscellaneous.casinoPromotion)).toMatchObject({
    button_text: Constants.defaultCasinoPromotionConfig.button_text,
    first_slide_first_text: 'Spin',
  });
});

test('there is no chat without a social profile', () => {
  openWithPermissions({ more_markets_screen_chat_mode: 7132 });
  expect(select(Miscellaneous.moreMarketsChatMode)).toBe(7131);
});
