import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { makeMutable } from 'react-native-reanimated';

import { type CurrencyMode, PickType, UIConstants } from '@/common/codes/AppEnumerations';
import { TicketDisclaimers } from '@/screens/ticket/footer/TicketDisclaimers';
import { TicketFooter } from '@/screens/ticket/footer/TicketFooter';
import { TicketType } from '@/screens/ticket/TicketType';
import {
  CoreAddUnansweredSubmitAction,
  CoreSetTicketProcessingStateAction,
  CoreUpdateCartItemAction,
  CoreUpdateSGPCoeffSuccessAction,
  CoreUpdateTicketPickTypeAction,
} from '@/store/actions/cart';
import { CoreUpdateCurrencyMode } from '@/store/actions/currency';
import { submitOf } from '@/store/rules/submits';
import * as texts from '@/ui/text/Text';
import { wireConfig } from '@test/fixtures/config';
import { wireEvent, type WireProposal } from '@test/fixtures/feed';
import { wireProfile } from '@test/fixtures/profile';
import { feed, market, press, receive, sportsBook } from '@test/fixtures/store';
import { renderWithStore } from '@test/renderWithStore';
import { wait } from '@test/screenSteps';

import * as legs from './SelectionItemContainer';
import { SelectionsList } from './SelectionsList';

const { CONST_81_STRAIGHT: STRAIGHT, CONST_82_PARLAY: PARLAY, CONST_84_SAME_GAME_PARLAY_PLUS: SGP } = PickType;
const { CONST__331__CASH: CASH, CONST__333__QUARN_COINS: COINS } = UIConstants;
const CHANGED = 'Odds or availability has changed.';
const NOT_COMBINABLE = 'Some selections cannot be combined.';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.restoreAllMocks());

/** A market whose first proposal is named after it: "Am". */
const offer = (key: string, revision: number, ...cells: Partial<WireProposal>[]) =>
  feed([
    market(
      key,
      revision,
      ...cells.map((cell) => ({ t_141_selection_name: key, t_121_event_info: `Game ${key.charAt(0)}`, ...cell })),
    ),
  ]);

const listEvents = (...keys: string[]) =>
  receive({ active_prematch_conflicts: keys.map((conflict_fkey) => wireEvent({ conflict_fkey })) });

const THREE_LEGS = { Am: { coeff: 150 }, Bm: { coeff: -110 }, Cm: { coeff: 200 } };

async function openTicket(
  pickType: PickType,
  mode: CurrencyMode,
  markets: Record<string, Partial<WireProposal>> = THREE_LEGS,
  config: Parameters<typeof wireConfig>[0] = {},
) {
  renderWithStore(
    <>
      <SelectionsList onListContentSizeChange={() => {}} />
      <TicketDisclaimers message="No price." isError isOnScreen />
      <TicketFooter ticketTypeSharedValue={makeMutable<TicketType>(TicketType.FULL_HEIGHT)} />
    </>,
  );
  act(() => {
    receive({ sb_config: wireConfig(config), sb_user_profile: wireProfile() });
    listEvents('A', 'B', 'C');
    CoreUpdateCartItemAction.dispatchResetCart();
    for (const [key, cell] of Object.entries(markets)) {
      offer(key, 1, cell);
      press(`${key}1`);
    }
    CoreUpdateTicketPickTypeAction.dispatchUpdateTicketPickType(pickType);
    CoreUpdateCurrencyMode.dispatchUpdateCurrencyMode(mode);
  });
  await wait(500);
}

const tap = (...names: (string | RegExp)[]) => {
  for (const name of names) fireEvent.press(screen.getByRole('button', { name }));
};
const shown = (testID: string) => screen.queryAllByTestId(testID).map((text) => text.children.join(''));
const textsIn = (testID: string) =>
  screen.queryAllByTestId(testID).flatMap((box) =>
    within(box)
      .getAllByText(/./)
      .map((text) => text.children.join('')),
  );
const risks = () => shown('SelectionsList.Leg.Inputs.Risk');
const payouts = () => shown('SelectionsList.Leg.Inputs.Payout');
const totals = () => ['Odds', 'Risk', 'Payout'].flatMap((name) => shown(`TicketTotal.${name}`));
const tapRisk = (index: number) => {
  const field = screen.getAllByText('Risk')[index];
  if (field) fireEvent.press(field);
};
const openKeypads = () =>
  screen.getAllByTestId('SelectionsList.Leg').flatMap((leg, index) => (within(leg).queryByText('MAX') ? [index] : []));
const slide = (value: number) =>
  fireEvent(screen.getByLabelText('Coins to risk'), 'rNCSliderValueChange', { nativeEvent: { value } });
const cartKeys = () => Object.values(sportsBook().shopping_cart.items).map((leg) => leg.proposal_fkey);

describe('amounts', () => {
  test.each([
    [['0', '1', '2', '5'], '1.25', '3.12'],
    [['1', '2', '5', 'Backspace'], '0.12', '0.30'],
    [['5', 'Backspace', 'Backspace'], '0.00', '0.00'],
    [['7', '+ 1.00', '+ 5.00'], '6.07', '15.17'],
    [['8', '0', '0', '0'], '75.00', '187.50'],
    [['MAX', '+ 1.00'], '75.00', '187.50'],
  ])('the keys %j risk %s for %s', async (keys, risk, payout) => {
    await openTicket(STRAIGHT, CASH);
    tap(...keys);
    expect([risks(), payouts(), totals()]).toEqual([
      [risk, '0.00', '0.00'],
      [payout, '0.00', '0.00'],
      [risk, payout],
    ]);
  });

  test('one keypad is open at a time, and it keeps its position when a leg is removed', async () => {
    await openTicket(STRAIGHT, COINS);
    tapRisk(1);
    await wait(100);
    expect(openKeypads()).toEqual([0, 1]);
    await wait(500);
    tap('+ 10,000', /Remove Am/);
    await wait(500);
    expect([openKeypads(), risks()]).toEqual([[1], ['11,000', '1,000']]);

    tapRisk(1);
    await wait(500);
    expect(openKeypads()).toEqual([]);
    act(() => CoreUpdateCartItemAction.dispatchResetCart());
    act(() => press('Am1'));
    await wait(500);
    expect(openKeypads()).toEqual([0]);
  });

  test.each<[string, CurrencyMode, () => void, string[]]>([
    ['a digit', CASH, () => tap('5'), ['0.05', '0.12']],
    ['a step of the slider', COINS, () => slide(4000), ['4,000', '10,000', '6,000', '14,909']],
  ])('%s re-renders one leg and the totals, but no key', async (_, mode, enter, amounts) => {
    const renderedTexts = jest.spyOn(texts, 'Text');
    const drawnLegs = jest.spyOn(legs, 'SelectionItemContainer');
    await openTicket(STRAIGHT, mode);
    jest.clearAllMocks();
    enter();

    expect(drawnLegs.mock.calls.map(([{ selection }]) => selection.proposal_fkey)).toEqual(['Am1']);
    const rendered = renderedTexts.mock.calls.map(([{ children }]) => [children].flat().join(''));
    // Four amounts, each with its label.
    expect(rendered).toHaveLength(8);
    expect(new Set(rendered)).toEqual(new Set([...amounts, 'Risk', 'Payout', 'Total Risk:', 'Total Payout:']));
  });

  test("a parlay's total re-renders no leg, and odds outside the ticket re-render nothing", async () => {
    const renderedTexts = jest.spyOn(texts, 'Text');
    const drawnLegs = jest.spyOn(legs, 'SelectionItemContainer');
    await openTicket(PARLAY, CASH);
    jest.clearAllMocks();
    act(() => offer('An', 2, { coeff: 300 }));
    expect(renderedTexts).not.toHaveBeenCalled();

    tap('5', '0', '0');
    expect(totals()).toEqual(['+ 1331', '5.00', '71.59']);
    expect(renderedTexts).toHaveBeenCalledTimes(3 * 4);
    expect(drawnLegs).not.toHaveBeenCalled();
  });

  test('a payout turns red above the maximum, not at it', async () => {
    await openTicket(STRAIGHT, CASH, { Am: { coeff: 100 } }, { quarn_cash_straight__max_payout_in_cents: 200 });
    const payout = () => screen.getByTestId('SelectionsList.Leg.Inputs.Payout');
    tap('+ 1.00');
    expect(payout()).toHaveStyle({ color: '#151544' });
    tap('Backspace', '1');
    expect(payout()).toHaveStyle({ color: '#ff233e' });
    expect(screen.getByText('Max single pick payout is 2.00.')).toBeOnTheScreen();
  });
});

describe('changes', () => {
  const SUSPENDED = { status: 748 };
  const NEXT_LINE = { type: 1, leadership_flag: 1, coeff: 120, grouping_tag: 'next' };

  test('changed and unavailable legs are marked, and the payout updates only after accepting', async () => {
    await openTicket(STRAIGHT, COINS);
    act(() => {
      offer('Am', 2, { coeff: 180 });
      offer('Bm', 2, SUSPENDED);
    });
    expect(textsIn('ChangeMark')).toEqual(['+ 180', 'Bm', 'N/A']);
    expect(payouts()).toEqual(['2,500', '1,909', '3,000']);
    expect(screen.getByText(CHANGED)).toBeOnTheScreen();
    expect(screen.getByRole('button', { name: 'Remove Am, + 180, changed' })).toBeOnTheScreen();
    expect(screen.getByLabelText('Bm, changed')).toBeOnTheScreen();

    act(() => CoreUpdateCartItemAction.dispatchRecalculateCartOnAcceptChanges());
    expect([textsIn('ChangeMark'), payouts()]).toEqual([[], ['2,800', '3,000']]);
  });

  test('a suspended leg is replaced once by the next line, which keeps its position and stake', async () => {
    await openTicket(STRAIGHT, COINS);
    slide(5000);
    act(() => offer('Am', 2, SUSPENDED, NEXT_LINE, { ...NEXT_LINE, grouping_tag: 'third' }));
    expect(cartKeys()).toEqual(['Am2', 'Bm1', 'Cm1']);
    expect([textsIn('ChangeMark'), risks()[0], payouts()[0]]).toEqual([['Am', '+ 120'], '5,000', '11,000']);

    act(() => listEvents('B', 'C'));
    expect([cartKeys()[0], textsIn('ChangeMark')]).toEqual(['Am2', ['Am', 'N/A']]);
  });

  test('an SGP+ leg shows its line, marked after it moved or the leg was replaced', async () => {
    const line = (t_142_selection_param_1: string) => ({ t_141_selection_name: 'Over', t_142_selection_param_1 });
    await openTicket(SGP, COINS, { Am: line('230.5'), Bm: {} });
    expect(textsIn('SelectionsList')).toEqual(expect.arrayContaining(['Over', '230.5']));
    act(() => offer('Am', 2, line('232.5')));
    expect(textsIn('ChangeMark')).toEqual(['232.5']);
    act(() => offer('Am', 3, { ...line('232.5'), ...SUSPENDED }, { ...NEXT_LINE, ...line('297.5') }));
    expect([cartKeys(), textsIn('ChangeMark')]).toEqual([
      ['Am2', 'Bm1'],
      ['Over', '297.5'],
    ]);
  });

  test('of two legs suspended together, one gets the only line left and the other stays', async () => {
    await openTicket(STRAIGHT, COINS, {});
    const lines = [{ grouping_tag: 'first' }, { grouping_tag: 'second' }];
    act(() => {
      offer('Am', 1, ...lines);
      press('Am1', 'Am2');
    });
    act(() => offer('Am', 2, ...lines.map((line) => ({ ...line, ...SUSPENDED })), NEXT_LINE));
    expect(cartKeys()).toEqual(['Am3', 'Am2']);
  });

  test.each([
    ['until a running submit has ended', false, 'Am2'],
    ['after a submit without an answer', true, 'Am1'],
  ])('no leg is replaced %s', async (_, isUnanswered, firstLeg) => {
    const setProcessing = CoreSetTicketProcessingStateAction.dispatchSetTicketProcessingState;
    await openTicket(STRAIGHT, COINS);
    const cart = sportsBook().shopping_cart;
    act(() => setProcessing(true));
    act(() => offer('Am', 2, { ...SUSPENDED, coeff: 900 }, NEXT_LINE));
    expect(sportsBook().shopping_cart).toBe(cart);
    act(() => {
      if (isUnanswered) CoreAddUnansweredSubmitAction.dispatchAddUnansweredSubmit(submitOf(cart, COINS));
      setProcessing(false);
    });
    expect(cartKeys()[0]).toBe(firstLeg);
  });

  test('odds without a decimal form pay nothing', async () => {
    await openTicket(STRAIGHT, COINS, { Am: { coeff: -100 } });
    expect([payouts(), totals()]).toEqual([['0'], ['1,000', '0']]);
  });
});

describe('combinations', () => {
  test('SGP+ groups legs under their events and shows only the quoted odds', async () => {
    await openTicket(SGP, COINS, { Bm: {}, Am: {}, Bn: {} });
    expect(textsIn('SelectionsList').filter((text) => /^(Game|[AB][mn]$|-110)/.test(text))).toEqual([
      'Game A',
      'Am',
      'Game B',
      'Bm',
      'Bn',
    ]);
    expect(totals()).toEqual(['500', '0']);
    act(() => CoreUpdateSGPCoeffSuccessAction.dispatchUpdateSGPCoeffSuccess({ coeff: 264, hasChangedOnSubmit: false }));
    expect(totals()).toEqual(['+ 264', '500', '1,820']);
  });

  test.each([
    [STRAIGHT, 0, ['Max number of selections in Straight mode is 2']],
    [PARLAY, 2, [NOT_COMBINABLE]],
    [SGP, 1, [NOT_COMBINABLE, 'No price.']],
  ])('pick type %d marks %d legs and warns of %j', async (pickType, marks, warnings) => {
    const markets = { Am: { parlay_calibrate: 1 }, An: { parlay_calibrate: 1, sgp_mode: 0 }, Bm: {} };
    await openTicket(pickType, COINS, markets, { max_number_of_selections_in_straight_mode: 2 });
    expect(screen.queryAllByText('!')).toHaveLength(marks);
    expect(textsIn('TicketDisclaimers')).toEqual(warnings);
  });

  test.each([
    ['No', 3],
    ['Yes', 0],
  ])('"%s" to deleting all picks leaves %d', async (answer, count) => {
    await openTicket(PARLAY, COINS);
    fireEvent.press(screen.getByTestId('TicketTotal.Odds'));
    await wait(500);
    tap(answer);
    await wait(500);
    expect(cartKeys()).toHaveLength(count);
    expect(screen.queryByText('Delete all picks')).toBeNull();
  });
});
