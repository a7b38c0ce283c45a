import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { RootNavigation } from '@/common/navigation/RootNavigation';
import { ServerClock } from '@/common/time/ServerClock';
import { AdapterEvent } from '@/model/feed/AdapterEvent';
import { GameCardUtils } from '@/screens/sports/shared/GameCardUtils';
import { AppStore } from '@/store/AppStore';
import { wireChannel, wireConfig } from '@test/fixtures/config';
import { wireEvent, type WireEvent, type WireProposal } from '@test/fixtures/feed';
import { feed, market, openStore, sportsBook } from '@test/fixtures/store';

import { GameCardView } from './GameCardView';
import { CardKind } from './records/GameCard';

const [HOME_FIRST, AWAY_FIRST, MMA] = [991, 992, 4950];
const SCORES = { live_home_score: 71, live_away_score: 68, live_x_score_home: '2_3_40', live_x_score_away: '1_5_15' };

interface Setting {
  readonly order?: number;
  readonly event?: Partial<WireEvent>;
  readonly offers?: readonly Partial<WireProposal>[];
}

function show(kind: CardKind, { order = HOME_FIRST, event: changes, offers = [{}] }: Setting) {
  openStore({ sb_config: wireConfig({ channels: [wireChannel({ id: 5, type: order })] }) });
  feed([market('Am', 1, ...offers)]);
  const { bet_supermarket, config } = sportsBook();
  const event = AdapterEvent.decode(wireEvent({ conflict_fkey: 'A_inplay', ...SCORES, ...changes }), 'event');
  const layout = bet_supermarket.shelves_by_conflict_fkey.get('A')!.markets[0]!;
  const card = GameCardUtils.gamesCardsConfigByType[kind].mapper!(layout, event, config.channels[0]!);
  render(
    <Provider store={AppStore.store}>
      <GameCardView testID="card" cardData={card} isGameCardFooterHidden={false} />
    </Provider>,
  );
}

test.each<[string, CardKind, Setting, string]>([
  ['a grid, home first', CardKind.Grid3x3, {}, '71 68'],
  ['a grid, away first', CardKind.Grid2x3, { order: AWAY_FIRST }, '68 71'],
  ['a grid before the start', CardKind.Grid2x3, { event: { conflict_fkey: 'A' } }, ''],
  ['a home card, home first', CardKind.Home, {}, '71 68'],
  ['a home card of an unknown channel', CardKind.Home, { event: { channel_id: 6 } }, '68 71'],
  ['a fight', CardKind.Home, { event: { channel_id: MMA } }, ''],
  ['tennis, home first', CardKind.Tennis, {}, '2 3 40 1 5 15'],
  ['tennis, away first', CardKind.TennisNoted, { order: AWAY_FIRST }, '1 5 15 2 3 40'],
  ['eSports', CardKind.ESports, {}, ''],
])('the scores on %s', (_, kind, setting, scores) => {
  show(kind, { ...setting, event: { estimated_markets_count: 0, ...setting.event } });

  const numbers = screen.queryAllByText(/^\d+$/).map((text) => text.props.children);
  expect(numbers.join(' ')).toBe(scores);
});

test('a game of tomorrow is one of today after midnight', () => {
  const marchHour = (day: number, hour: number) => new Date(2026, 2, day, hour).getTime();
  ServerClock.install_latest_known_server_utc_stamp_millis(marchHour(14, 20));
  show(CardKind.Grid2x3, { event: { conflict_fkey: 'A', event_start_timestamp_utc: marchHour(15, 19) } });
  expect(screen.getByText(/^Tomorrow at/)).toBeTruthy();

  ServerClock.install_latest_known_server_utc_stamp_millis(marchHour(15, 9));
  act(() => feed([market('Am', 2, { coeff: 150 })]));
  expect(screen.getByText(/^Today at/)).toBeTruthy();
});

test.each([
  [CardKind.InfluencerBoosted, 'qobj__sb_user_profile__7', 1],
  [CardKind.InfluencerBoosted, 'someone', 0],
  [CardKind.PokerBoosted, 'qobj__sb_user_profile__7', 0],
])('the avatar on a card of kind %d with the key %s opens %d profile', (kind, userFKey, times) => {
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockClear();
  show(kind, { offers: [{ t_201_sponsor_name: 'nova', t_301_user_profile_fkey: userFKey }] });
  fireEvent.press(screen.getByText('@nova'));

  expect(navigate.mock.calls).toEqual(Array(times).fill(['ActivityFeedProfileScreen', { userFKey }]));
});

test('a themed card without an offer shows a lock, and no countdown once its event has begun', () => {
  show(CardKind.SuperBowlBoosted, { offers: [], event: { event_start_timestamp_utc: 1 } });

  expect(screen.getByRole('button', { name: 'Locked' })).toBeTruthy();
  expect(screen.queryByText(/Ends in/)).toBeNull();
});
