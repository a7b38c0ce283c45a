import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Profiler } from 'react';
import { StyleSheet } from 'react-native';
import { Provider } from 'react-redux';
import { legacy_createStore } from 'redux';

import { ServerClock } from '@/common/time/ServerClock';
import { AppStore } from '@/store/AppStore';
import type { Data__CellParamsHolder } from '@/store/records/SuperMarket';
import { rootReducer } from '@/store/rootReducer';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { wireConfig } from '@test/fixtures/config';
import { wireEvent, type WireProposal } from '@test/fixtures/feed';
import { feed, legOf, market, openStore, receive, select, sportsBook } from '@test/fixtures/store';

import { CardCellRawParamLabel } from './CardCellRawParamLabel';
import { OddsCell } from './OddsCell';

const NOW = Date.parse('2026-03-14T18:30:00Z');
const [UP, DOWN, SUSPENDED] = [135, 136, 748];

function holderOf(key: string): Data__CellParamsHolder {
  const { markets = [] } = sportsBook().bet_supermarket.shelves_by_conflict_fkey.get(key.charAt(0)) ?? {};
  const proposals = markets.flatMap(({ groups }) => groups).flatMap((group) => group.proposals);
  return {
    event: legOf(key).event,
    proposal: proposals.find(({ proposal_fkey }) => proposal_fkey === key)!,
  };
}

const onRender = jest.fn();
const cells = (...holders: Data__CellParamsHolder[]) => (
  <Provider store={AppStore.store}>
    {holders.map((holder, index) => (
      <Profiler key={index} id={String(index)} onRender={onRender}>
        <OddsCell testID={holder.proposal.proposal_fkey} cellParamsHolder={holder} width={52} height={46} />
      </Profiler>
    ))}
  </Provider>
);

const press = (key: string) => fireEvent.press(screen.getByTestId(key, { includeHiddenElements: true }));
const ticket = () => Object.values(sportsBook().shopping_cart.items).map((leg) => leg.proposal_fkey);
const glow = () => ['oddsUp', 'oddsDown'].find((id) => screen.queryByTestId(id));
const moved = (change_type: number, millisAgo: number) => ({ change_type, coeff_updated_utc: Date.now() - millisAgo });
const update = (revision: number, ...changes: Partial<WireProposal>[]) =>
  act(() => feed([market('Am', revision, ...changes)]));

function open(limit: number, ...first: Partial<WireProposal>[]) {
  openStore({ sb_config: wireConfig({ max_number_of_selections_total: limit }) });
  feed([market('Am', 1, ...first)]);
  feed([market('Bm', 1, {})]);
}

beforeEach(() => {
  jest.useFakeTimers({ now: NOW });
  jest.spyOn(ServerClock, 'get_latest_known_server_utc_stamp_millis').mockImplementation(Date.now);
});
afterEach(() => jest.useRealTimers());

test('at the limit a press still swaps a selection or takes it out, and only a new group is refused', () => {
  open(1, {}, {});
  render(cells(holderOf('Am1'), holderOf('Am2'), holderOf('Bm1')));

  press('Am1');
  press('Am2');
  expect(screen.getAllByRole('button', { selected: true })).toEqual([screen.getByTestId('Am2')]);
  press('Bm1');
  expect(ticket()).toEqual(['Am2']);
  expect(JSON.stringify(select(AppSelectors.coreAppUI))).toContain('Maximum number of picks is 1.');
  press('Am2');
  expect(ticket()).toEqual([]);
});

test('there is no limit until the server has sent one', () => {
  open(0, {});
  const config = { ...sportsBook().config, max_number_of_selections_total: -1 };
  const state = { ...AppStore.staticGetState(), sportsBook: { ...sportsBook(), config } };
  AppStore.connect(legacy_createStore(rootReducer, state));
  render(cells(holderOf('Am1')));
  press('Am1');

  expect(ticket()).toEqual(['Am1']);
});

test.each<[string, () => void]>([
  ['its proposal is suspended', () => update(2, { status: SUSPENDED })],
  ['its proposal is suspended and has no odds left', () => update(2, { status: SUSPENDED, coeff: 0 })],
  ['its market no longer lists it', () => update(2, { proposal_fkey: 'other' })],
  [
    'its event is suspended, though the card still holds the old one',
    () =>
      act(() => receive({ active_prematch_conflicts: [wireEvent({ conflict_fkey: 'A', live_status: SUSPENDED })] })),
  ],
])('a selected cell locks when %s', (_, happen) => {
  open(10, { coeff: 150, t_141_selection_name: 'Herons' });
  render(cells(holderOf('Am1')));
  press('Am1');
  expect(screen.getByRole('button', { name: 'Herons, + 150', selected: true })).toHaveTextContent('+ 150');

  happen();
  press('Am1');

  expect(screen.getByRole('button', { name: 'Herons, Locked', selected: false })).toBeTruthy();
  expect(screen.queryByText('+ 150')).toBeNull();
  expect(ticket()).toEqual(['Am1']);
});

test('odds of 0 leave a cell empty, so that no leg without odds gets into the ticket', () => {
  open(10, { coeff: 0 });
  render(cells(holderOf('Am1')));
  press('Am1');
  expect(ticket()).toEqual([]);
  expect(screen.queryByRole('button')).toBeNull();

  update(2, { coeff: 150 });
  press('Am1');
  expect(ticket()).toEqual(['Am1']);
});

test('a text is smaller only while it would take two lines', () => {
  const label = (text: string) => <CardCellRawParamLabel rawParam={text} isOptionSelected={false} />;
  const sizeAt = (text: string, height: number) => {
    fireEvent(screen.getByText(text), 'layout', { nativeEvent: { layout: { height } } });
    return StyleSheet.flatten(screen.getByText(text).props.style).fontSize;
  };
  render(label('O 218.5'));
  expect(sizeAt('O 218.5', 17)).toBe(14);
  screen.rerender(label('Over 218.5 points'));
  expect([sizeAt('Over 218.5 points', 34), sizeAt('Over 218.5 points', 24)]).toEqual([10, 10]);
  screen.rerender(label('O 218.5'));
  expect(sizeAt('O 218.5', 17)).toBe(14);
});

test('new odds re-render only their own cell, and a later press uses the newest revision', () => {
  open(10, {}, {});
  render(cells(holderOf('Am1'), holderOf('Am2')));
  onRender.mockClear();

  update(2, { coeff: 120 }, {});
  expect(new Set(onRender.mock.calls.map(([id]) => id))).toEqual(new Set(['0']));

  press('Am2');
  expect(Object.values(sportsBook().shopping_cart.items)).toMatchObject([{ revisionId: 2 }]);
});

test.each([
  ['first shown', UP, 39_000, 'oddsUp'],
  ['first shown', UP, 40_000, undefined],
  ['on show', DOWN, 19_000, 'oddsDown'],
  ['on show', DOWN, 20_000, undefined],
])('a cell %s, with a change of type %d made %d ms ago, glows for a second: %s', (when, type, age, expected) => {
  open(10, when === 'first shown' ? moved(type, age) : {});
  render(cells(holderOf('Am1')));
  if (when === 'on show') update(2, moved(type, age));

  act(() => jest.advanceTimersByTime(999));
  expect(glow()).toBe(expected);
  act(() => jest.advanceTimersByTime(1));
  expect(glow()).toBeUndefined();
});

test('a cell stops glowing when it is recycled for another proposal, and a selected one does not glow', () => {
  open(10, moved(UP, 0));
  render(cells(holderOf('Am1')));
  expect(glow()).toBe('oddsUp');

  screen.rerender(cells(holderOf('Bm1')));
  expect(glow()).toBeUndefined();

  screen.rerender(cells(holderOf('Am1')));
  press('Am1');
  expect(glow()).toBeUndefined();
});
