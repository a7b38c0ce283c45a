/*
 * Checks the booking and settling of picks through a test client, from the request to the picks
 * and balances that result. Each test builds its own scene, makes proposals with chosen odds,
 * wraps them in picks and places them as a cart. The placing helper reuses one cart id, so a
 * second call in a scene counts as a resubmission of the same cart; the tests of lost replies and
 * delays depend on that.
 */
import { phones } from '../accounts/people';
import { RefusalCode } from '../Refusal';
import type { Game } from '../sport/Game';
import type { Proposal } from '../sport/Market';
import { testClient } from '../testClient';

const [CASH, COINS] = [331, 333];
const [STRAIGHT, PARLAY, SGP] = [81, 82, 84];
const HOME_WINS = { home: 30, away: 3 };
const AWAY_WINS = { home: 3, away: 30 };

function setUp() {
  const client = testClient();
  const { day, accounts } = client.server;
  const token = client.server.tokensFor(phones.verified).access_token;
  // Relies on the order of the day's games: the one at index 0 must be live and those at 1 and 3
  // not yet started. Index 2 is skipped.
  const [live, first, , second] = day.games as [Game, Game, Game, Game];

  /** The home team to win, at the given odds. */
  const home = (game: Game, coeff = 150) => {
    // Takes the last showcase proposal to be the home team's win; the settlement cases below
    // depend on this position.
    const key = game.showcase.proposals.at(-1)!.wire.proposal_fkey;
    day.moveOdds(key, coeff);
    // Looked up after the move, so that the proposal carries the new odds.
    return day.findProposal(key)!;
  };
  const place = async (...picks: object[]) => {
    const cart = { unique_shopping_cart_id: 'cart', picks };
    const { result, x_slots } = await client.core('Place_Pick', cart, token);
    const reply = result.response?.__object_class_name === 'QCM__Place_Pick__Response' ? result.response : null;
    // A refused cart has no reply, so `picks` is undefined and only `error` and `x_slots` tell
    // what happened.
    return { ...reply?.place_picks_operation_status, picks: reply?.picks, error: result.error?.errorCode, x_slots };
  };
  return {
    ...client,
    ...client.server,
    token,
    live,
    first,
    second,
    home,
    place,
    account: accounts.ofPhone(phones.verified),
  };
}

/**
 * Copies each leg's odds when called. A pick built before the odds move therefore still asks for
 * the old ones, which the live test needs.
 */
const pick = (type: number, legs: readonly Proposal[], changes: object = {}) => ({
  type,
  currency_code: COINS,
  risk_amount: 1000,
  confirmed_server_quote_coeff: 0,
  is_same_game_parlay_mode: false,
  selections: legs.map(({ wire: { proposal_fkey, coeff } }) => ({ proposal_fkey, coeff })),
  ...changes,
});

test('a cart is booked once: after a lost reply, either protocol returns the first answer', async () => {
  const { server, book, day, place, operation, token, home, first, account } = setUp();
  const straight = pick(STRAIGHT, [home(first)]);
  // Only the reply is lost: the cart is already booked when the call rejects.
  server.faults.add({ kind: 'lostReply', on: 'Place_Pick' });
  await expect(place(straight)).rejects.toThrow('lost');
  // The repeat must come from the stored answer, which is returned before any leg is looked up or
  // priced again.
  day.setMarketState(first.showcase, 'suspended');

  const again = await place(straight);
  const cart = { unique_shopping_cart_id: 'cart', picks: [straight] };
  const older = await operation('sports_book', { code: 21, place_pick_request_data: cart }, token);
  // Odds of +150 pay 2.5 times the stake: 1000 becomes 2500.
  expect(again).toMatchObject({ status: 8300, picks: [{ payout_amount: 2500 }] });
  expect(older.place_picks_operation_status?.picks).toEqual(again.picks);
  expect(older.profile).toMatchObject({ amount_v2_tokens: 249_000, d_51002_tokens_active_picks_count: 1 });
  expect([book.picks.length, server.ledger.balancesOf(account).coins]).toEqual([1, 249_000]);
});

test('a pick on a live game waits once, and fails with the new odds if they fall meanwhile', async () => {
  const { place, home, live, book } = setUp();
  const straight = pick(STRAIGHT, [home(live)]);
  expect(await place(straight)).toMatchObject({ status: 8301, required_resubmit_delay_millis: 1500 });
  // The odds fall from 150 to 140, while `straight` still asks for 150.
  const fallen = home(live, 140);
  const refused = await place(straight);
  expect(refused.error).toBe(RefusalCode.oddsChanged);
  expect(JSON.stringify(refused.x_slots?.inplaySubfeedsUpdate)).toContain('"coeff":140');
  expect(book.picks).toEqual([]);

  // The refused attempt used up the cart's wait, so the cart must wait again before it is booked.
  expect((await place(pick(STRAIGHT, [fallen]))).status).toBe(8301);
  expect((await place(pick(STRAIGHT, [fallen]))).status).toBe(8300);
});

test('legs of one game are quoted, and booked only at the newest quote', async () => {
  const { place, home, first, book } = setUp();
  const legs = [home(first), first.showcase.proposals[1]!];
  const { required_confirmed_server_quote_coeff: quote } = await place(
    pick(SGP, legs, { is_same_game_parlay_mode: true }),
  );
  // Moves the share kept by the second leg of the game from 0.85 to 0.8, which lowers the quote.
  book.requote();
  const stale = await place(pick(SGP, legs, { confirmed_server_quote_coeff: quote }));
  const newest = stale.required_confirmed_server_quote_coeff!;
  expect(stale.status).toBe(8302);
  expect(newest).toBeLessThan(quote!);
  const booked = await place(pick(SGP, legs, { confirmed_server_quote_coeff: newest }));
  // Positive odds pay 1000 * (1 + coeff / 100), or 1000 + 10 * coeff. The precision of -0.5 allows
  // a difference of about 1.58, enough for the payout being rounded down.
  expect(booked.picks).toMatchObject([{ coeff: newest, payout_amount: expect.closeTo(1000 + 10 * newest, -0.5) }]);
});

test.each<[string, number, (scene: ReturnType<typeof setUp>) => object[]]>([
  [
    'a stake below the least',
    RefusalCode.outsideLimits,
    ({ home, first }) => [pick(STRAIGHT, [home(first)], { risk_amount: 1 })],
  ],
  [
    'stakes that together pass the balance',
    RefusalCode.balanceTooLow,
    ({ home, first, second }) => [first, second].map((game) => pick(STRAIGHT, [home(game)], { risk_amount: 200_000 })),
  ],
  [
    'a plain parlay within one game',
    RefusalCode.badCombination,
    ({ first }) => [pick(PARLAY, first.showcase.proposals.slice(0, 2))],
  ],
  [
    'a game that has started since',
    RefusalCode.selectionUnavailable,
    ({ home, first, second, day }) => {
      // The valid pick comes first, so an empty book shows that it was not booked before the other
      // was refused. Both are built before the game starts.
      const picks = [pick(STRAIGHT, [home(second)]), pick(STRAIGHT, [home(first)])];
      day.start(first);
      return picks;
    },
  ],
])('%s is refused, and nothing of the cart is booked', async (_, code, picksOf) => {
  const scene = setUp();
  expect((await scene.place(...picksOf(scene))).error).toBe(code);
  expect([scene.book.picks, scene.ledger.balancesOf(scene.account).coins]).toEqual([[], 250_000]);
});

// At +150 and -200 the parlay pays 1000 * 2.5 * 1.5 = 3750; with the second game cancelled, 1000 *
// 2.5 = 2500. The stake takes pending cash from 12,500 to 11,500, and payouts return there: 11,500
// + 3750 = 15,250.
test.each([
  ['both legs win', HOME_WINS, HOME_WINS, { state: 511, payout_amount: 3750 }, [15_250, 8640]],
  ['one loses', HOME_WINS, AWAY_WINS, { state: 512, payout_amount: 0 }, [11_500, 8640]],
  ['one game is cancelled', HOME_WINS, null, { state: 511, payout_amount: 2500 }, [14_000, 8640]],
  ['both are cancelled', null, null, { state: 514, payout_amount: 1000 }, [12_500, 8640]],
])('a cash parlay is settled when %s', async (_, firstScore, secondScore, settled, balances) => {
  const { place, home, first, second, day, core, token, account, ledger } = setUp();
  const report = async (report_mode: number) =>
    (await core('Get_Picks_Report', { report_mode, currency_code: CASH }, token)).result.response;
  await place(pick(PARLAY, [home(first), home(second, -200)], { currency_code: CASH }));

  if (firstScore) day.end(first, firstScore);
  else day.cancel(first);
  // A first leg that is won or cancelled decides nothing while the other is pending. A lost one
  // would settle the parlay at once.
  expect(await report(6031)).toMatchObject({ picks: [{ state: 501 }] });
  if (secondScore) day.end(second, secondScore);
  else day.cancel(second);
  expect(await report(6032)).toMatchObject({ picks: [settled] });
  const { pendingCash, redeemableCash } = ledger.balancesOf(account);
  expect([pendingCash, redeemableCash]).toEqual(balances);
});
