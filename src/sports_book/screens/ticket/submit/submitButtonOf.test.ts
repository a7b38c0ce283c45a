/*
 * Checks the button's rules in two ways. The table starts from a ticket that may be sent,
 * overrides a few facts and compares the label, colour and press that submitButtonOf returns,
 * which needs no store. The last test goes the other way: it fills a real store, changes the stake
 * and reads the facts through ticketFacts, so that the limits themselves are tested at their
 * edges.
 */
import { PickType, UIConstants } from '@/common/codes/AppEnumerations';
import { CoreUpdateTicketParlayRiskAmountAction, CoreUpdateTicketPickTypeAction } from '@/store/actions/cart';
import { CoreUpdateCurrencyMode } from '@/store/actions/currency';
import { feed, market, openStore, press, select } from '@test/fixtures/store';

import { type SubmitButton, submitButtonOf } from './submitButtonOf';
import { type TicketFacts, ticketFacts } from './ticketFacts';

/** A signed-in player with one straight pick in coins that may be sent. */
const ready: TicketFacts = {
  isSignedIn: true,
  needsPersonalDetails: false,
  isIdentityCheckPending: false,
  isProcessing: false,
  isRepeat: false,
  isCash: false,
  pickType: PickType.CONST_81_STRAIGHT,
  legCount: 1,
  hasTooManyLegs: false,
  haveOddsChanged: false,
  areAllLegsGone: false,
  hasOddsWithoutDecimalForm: false,
  isParlayAllowed: true,
  isSGPAllowed: true,
  lacksQuote: false,
  quoteFailure: null,
  stake: 1500,
  isBalanceExceeded: false,
  isBelowCashMinimum: false,
  isAnyStraightOverMaximum: false,
  areParlayLimitsBroken: false,
  maxXP: 10,
};

/**
 * Two legs are the least that a combined ticket needs. Cases about a ticket of one override
 * legCount after spreading this.
 */
const parlay = { pickType: PickType.CONST_82_PARLAY, legCount: 2 };
const sgp = { pickType: PickType.CONST_84_SAME_GAME_PARLAY_PLUS, legCount: 2 };
const changed = { haveOddsChanged: true };
const unverified = { needsPersonalDetails: true };
/**
 * Both flags are set because a parlay or SGP+ is disabled by areParlayLimitsBroken, while a
 * straight is disabled by isBelowCashMinimum. The same facts therefore serve all three pick types.
 */
const tooLittleCash = { isCash: true, isBelowCashMinimum: true, areParlayLimitsBroken: true };

/**
 * Label, colour and press are required in each case. The optional fourth entry names further
 * fields to compare, and fields left out of it are not checked.
 */
type Expected = [SubmitButton['label'], SubmitButton['color'], SubmitButton['press'], Partial<SubmitButton>?];
/**
 * The two grey results look alike apart from the risk limits, which are shown when too little cash
 * is the reason that the player can act on. Here they must be absent.
 */
const GREY: Expected = ['SUBMIT', 'lineColor', null, { isDisabled: true, showsRiskLimits: false }];
const GREY_WITH_LIMITS: Expected = ['SUBMIT', 'lineColor', null, { showsRiskLimits: true }];

// prettier-ignore
const cases: [string, Partial<TicketFacts>, Expected][] = [
  ['coins', {}, ['SUBMIT', 'gold', 'submit', { xp: 1.5 }]],
  ['more coins than earn XP', { ...parlay, stake: 20_000 }, ['SUBMIT', 'gold', 'submit', { xp: 10 }]],
  ['cash', { ...sgp, isCash: true }, ['SUBMIT', 'tertiary', 'submit', { xp: 0, showsRiskLimits: false }]],
  ['no legs', { legCount: 0 }, ['SUBMIT', 'gold', null]],
  ['more than the balance', { isBalanceExceeded: true }, ['SUBMIT', 'gold', 'showShortfall']],
  ['a repeat, whose stake may have left the balance', { isBalanceExceeded: true, isRepeat: true }, ['SUBMIT', 'gold', 'submit']],
  ['under way', { ...changed, isProcessing: true }, ['PROCESSING', 'lineColor', null, { xp: 0 }]],

  ['signed out, whatever the limits', { isSignedIn: false, hasTooManyLegs: true }, ['LOGIN or SIGN UP', 'gold', 'signUp']],
  ['signed out, odds changed', { ...changed, isSignedIn: false }, ['LOGIN or SIGN UP', 'orange', 'signUp']],
  ['signed out, a parlay of one', { ...parlay, legCount: 1, isSignedIn: false }, ['Add Selections', 'gold', 'signUp']],
  ['unverified, odds changed', { ...unverified, ...changed }, ['SUBMIT', 'gold', 'verifyPersonalDetails', { xp: 0 }]],
  ['unverified, SGP+ changed', { ...unverified, ...sgp, ...changed }, ['ACCEPT CHANGES', 'gold', 'verifyPersonalDetails']],
  ['under review', { ...unverified, isIdentityCheckPending: true }, ['SUBMIT', 'gold', 'showPendingVerification']],

  ['odds changed', { ...changed, ...tooLittleCash }, ['ACCEPT CHANGES', 'orange', 'acceptChanges', { showsRiskLimits: false }]],
  ['all legs gone', { ...changed, areAllLegsGone: true }, ['CLOSE', 'orange', 'acceptChanges']],
  ['odds without a decimal form', { hasOddsWithoutDecimalForm: true }, GREY],
  ['such odds, since changed', { ...changed, hasOddsWithoutDecimalForm: true }, ['ACCEPT CHANGES', 'orange', 'acceptChanges']],
  ['too many legs', { hasTooManyLegs: true }, GREY],

  ['straight, over the maximum', { isAnyStraightOverMaximum: true, isBalanceExceeded: true }, GREY],
  ['straight, too little cash', tooLittleCash, GREY_WITH_LIMITS],
  ['straight, ignores other rules', { isParlayAllowed: false, quoteFailure: 'transient' }, ['SUBMIT', 'gold', 'submit']],

  ['a parlay of one', { ...parlay, ...tooLittleCash, legCount: 1 }, ['Add Selections', 'tertiary', 'minimize', { showsRiskLimits: false }]],
  ['parlay, too little cash', { ...parlay, ...tooLittleCash }, GREY_WITH_LIMITS],
  ['parlay, legs that do not combine', { ...parlay, ...tooLittleCash, isParlayAllowed: false }, GREY],

  ['SGP+ of one', { ...sgp, legCount: 1, lacksQuote: true }, ['Add Selections', 'gold', 'minimize', { xp: 0 }]],
  ['SGP+ without a quote', { ...sgp, lacksQuote: true }, GREY],
  ['SGP+, too little cash', { ...sgp, ...tooLittleCash }, GREY_WITH_LIMITS],
  ['SGP+, legs that do not combine', { ...sgp, isSGPAllowed: false }, GREY],
  ['SGP+, fatal quote failure', { ...sgp, ...tooLittleCash, quoteFailure: 'fatal' }, GREY],
  ['SGP+, quote failed', { ...sgp, quoteFailure: 'transient' }, ['RETRY', 'orange', 'retryQuote', { isDisabled: true }]],
  ['SGP+, quote failed and odds changed', { ...sgp, ...changed, quoteFailure: 'transient' }, ['ACCEPT CHANGES', 'orange', 'acceptChanges']],
];

// Later spreads win, so a case states only how it differs from the ready ticket. For example, a
// stake of 20,000 would give 20 XP, but maxXP stays at 10 from the base and caps it.
test.each(cases)('%s', (_, facts, [label, color, press, rest]) => {
  expect(submitButtonOf({ ...ready, ...facts })).toMatchObject({ label, color, press, ...rest });
});

// Each row holds the last stake below the minimum, the minimum, the maximum and the first stake
// above it. Two legs at 150 multiply to 2.5 × 2.5 = 6.25, so 50,000 in cash would return 312,500
// and the cap on the stake decides. At 900 they multiply to 10 × 10 = 100, so 25,000 already
// returns 2,500,000 and the cap on the payout decides.
test.each([
  [UIConstants.CONST__331__CASH, 150, [49, 50, 50_000, 50_001]],
  [UIConstants.CONST__333__QUARN_COINS, 150, [499, 500, 500_000, 500_001]],
  // A hundredfold payout reaches its maximum first.
  [UIConstants.CONST__331__CASH, 900, [49, 50, 25_000, 25_001]],
] as const)('the limits of a parlay in currency %d with legs at %d', (currency, coeff, stakes) => {
  openStore();
  for (const key of ['Am', 'Bm']) feed([market(key, 1, { coeff })]);
  press('Am1', 'Bm1');
  CoreUpdateTicketPickTypeAction.dispatchUpdateTicketPickType(PickType.CONST_82_PARLAY);
  CoreUpdateCurrencyMode.dispatchUpdateCurrencyMode(currency);
  // Each call overwrites the stake in the same store, so one cart serves the whole row. The quote
  // failure is passed as null because it has no influence on this fact.
  const areBrokenBy = (stake: number) => {
    CoreUpdateTicketParlayRiskAmountAction.dispatchUpdateTicketParlayRiskAmount(stake);
    return select((state) => ticketFacts(state, null)).areParlayLimitsBroken;
  };
  // Both limits are inclusive: the two middle stakes are accepted and their outer neighbours are
  // not.
  expect(stakes.map(areBrokenBy)).toEqual([true, false, false, true]);
});
