/*
 * Checks what CardSelectionsList puts on screen for each kind of pick, and what a screen reader
 * hears for each leg. Legs are built from wire fixtures and pass through the real decoder, the
 * list is rendered with a store, and the config is then delivered to supply the channels. The
 * assertions compare whole ordered arrays, so an extra, missing or misplaced text fails them.
 */
import { act, screen } from '@testing-library/react-native';

import { PickType } from '@/common/codes/AppEnumerations';
import { DateFormatters } from '@/common/time/DateFormatters';
import { Adapter__SB_Pick_Selection } from '@/model/picks/AdapterSBPick';
import { wireConfig } from '@test/fixtures/config';
import { wireSelection, type WireSelection } from '@test/fixtures/picks';
import { receive } from '@test/fixtures/store';
import { renderWithStore } from '@test/renderWithStore';
import { shownTexts } from '@test/shownTexts';

import { CardSelectionsList } from './CardSelectionsList';

const { CONST_81_STRAIGHT: STRAIGHT, CONST_82_PARLAY: PARLAY, CONST_84_SAME_GAME_PARLAY_PLUS: SGP } = PickType;
/**
 * Formatted with the same function as the component uses, so the expected text does not depend on
 * the machine's time zone.
 */
const START = DateFormatters.formatDateTime(wireSelection().event_start_timestamp_utc);
/**
 * A channel id that the fixture config does not contain.
 */
const unlisted = { channel_id: 404 };

/** The first letter of its name is its event. */
const leg = (name: string, changes: Partial<WireSelection> = {}) =>
  Adapter__SB_Pick_Selection.decode(
    wireSelection({
      t_141_selection_name: name,
      t_121_event_info: `Game ${name[0]}`,
      conflict_fkey: name[0],
      ...changes,
    }),
    'leg',
  );

/**
 * The list omits legs whose channel is not in the config, so the config has to arrive before
 * anything is asserted. Wrapping it in act applies the resulting render first.
 */
function show(type: PickType, selections: ReturnType<typeof leg>[]) {
  renderWithStore(<CardSelectionsList type={type} selections={selections} currency={333} state={501} coeff={264} />);
  act(() => receive({ sb_config: wireConfig() }));
}

// In the same-game case the legs go in as B1, A1, B2 and come out as A1, B1, B2, with a new header
// where the event changes. In the last case A1 is the leg that opens the parlay's only group, so
// the header disappears with it, and B1 does not open another.
test.each([
  [
    'a straight pick, under the name of the stored channel when it brings none',
    STRAIGHT,
    [leg('A1', { channel_name: '', coeff: 150, t_142_selection_param_1: '4.5', t_132_market_note: 'OT' })],
    [`PBL | ${START}`, 'A1', '4.5 (+ 150)', 'MONEYLINE', '(OT)', 'Game A'],
  ],
  [
    'a parlay in its own order, under one header',
    PARLAY,
    [leg('B1'), leg('A1')],
    [
      ...['2 Leg Parlay', 'Multiple selections included', '+ 264'],
      ...['B1', '-110', 'MONEYLINE', 'Game B', START],
      ...['A1', '-110', 'MONEYLINE', 'Game A', START],
    ],
  ],
  [
    'a same-game parlay by event, with lines but no odds',
    SGP,
    [leg('B1'), leg('A1', { t_142_selection_param_1: '24.5' }), leg('B2')],
    [...['Game A', START, 'A1', '24.5', 'Moneyline'], ...['Game B', START, 'B1', 'Moneyline', 'B2', 'Moneyline']],
  ],
  [
    'neither a leg of an unlisted channel nor its header',
    PARLAY,
    [leg('A1', unlisted), leg('B1')],
    ['B1', '-110', 'MONEYLINE', 'Game B', START],
  ],
])('shows %s', (_, type, selections, texts) => {
  show(type, selections);
  expect(shownTexts()).toEqual(texts);
});

// The first leg keeps the fixture's in-play flag and is announced as live. The others switch the
// flag off, because otherwise the live mark would hide their states.
test('a screen reader hears the state of each leg: live, or its result', () => {
  const states = [501, 511, 512, 513, 514].map((state) => leg(`A${state}`, { is_conflict_in_play: false, state }));
  show(PARLAY, [leg('A1'), ...states]);
  const marks = screen.getAllByRole('img').map((mark) => mark.props['aria-label']);
  expect(marks).toEqual(['Live', 'Active', 'WIN', 'Loss', 'Push', 'No Action']);
});
