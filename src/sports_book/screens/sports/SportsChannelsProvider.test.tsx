import { act, renderHook } from '@testing-library/react-native';

import { SessionNumber } from '@/common/async/SessionNumber';
import { Constants } from '@/common/config/Constants';
import { MemoryStorage } from '@/common/storage/MemoryStorage';
import { connectApp, finish } from '@test/connectApp';
import { receive } from '@test/fixtures/store';

import { type SportsChannels, useSportsChannels } from './shared/useSportsChannels';
import { SportsChannelsProvider } from './SportsChannelsProvider';

const { homeChannelId: HOME, liveChannelId: LIVE, offersChannelId: OFFERS } = Constants;
const [HOOPS, SOCCER, OFF_THE_BAR, BOOSTED] = [101, 301, 102, 901];

type Step = (channels: SportsChannels, app: Awaited<ReturnType<typeof connectApp>>) => unknown;
const onBar = (id: number) => (channels: SportsChannels) => channels.handleChannelSelect(id);
const inRow = (id: number) => (channels: SportsChannels) => channels.handleSubChannelSelect(id);
const inMenu = (id: number) => (channels: SportsChannels) => finish(channels.handleChannelSelect(id, true));
const nothingIsLive: Step = () => receive({ active_inplay_conflicts: [] });
const syncFails: Step = (_, { server }) => server.faults.add({ kind: 'lostRequest', on: 'Feed_Sync' });

test.each<[string, Step[], [channel: number, sub: number, catchall: number | undefined, followed: number]]>([
  ['live opens on its first league', [onBar(LIVE)], [LIVE, HOOPS, undefined, HOOPS]],
  ['so do the offers', [onBar(OFFERS)], [OFFERS, BOOSTED, undefined, BOOSTED]],
  ['live without games', [onBar(OFFERS), nothingIsLive, onBar(LIVE)], [LIVE, BOOSTED, undefined, LIVE]],
  ['another league of the row', [onBar(LIVE), inRow(SOCCER)], [LIVE, SOCCER, undefined, SOCCER]],
  ['a cleared league leaves the feed', [onBar(LIVE), inRow(0)], [LIVE, 0, undefined, HOOPS]],
  ['an ordinary channel keeps the league', [onBar(LIVE), onBar(SOCCER)], [SOCCER, HOOPS, undefined, SOCCER]],
  ['home clears it', [onBar(LIVE), onBar(HOME)], [HOME, 0, undefined, HOME]],
  ['a league from the menu gets a button', [inMenu(OFF_THE_BAR)], [OFF_THE_BAR, 0, OFF_THE_BAR, OFF_THE_BAR]],
  ['unless it has one', [inMenu(OFF_THE_BAR), inMenu(SOCCER)], [SOCCER, 0, OFF_THE_BAR, SOCCER]],
  ['a failed sync leads home', [onBar(LIVE), syncFails, inMenu(OFF_THE_BAR)], [HOME, 0, undefined, HOME]],
  [
    'a log-out leaves no choice',
    [inMenu(OFF_THE_BAR), onBar(LIVE), SessionNumber.increment],
    [HOME, 0, undefined, HOME],
  ],
])('%s', async (_, steps, expected) => {
  const app = await connectApp({ events: 20 });
  const { result } = renderHook(useSportsChannels, { wrapper: SportsChannelsProvider });
  for (const step of steps) {
    await act(async () => step(result.current, app));
    act(() => jest.advanceTimersByTime(20));
  }
  const { selectedChannelId, selectedSubChannelId, catchallChannel } = result.current;
  expect([selectedChannelId, selectedSubChannelId, catchallChannel?.id, MemoryStorage.focusedChannelId]).toEqual(
    expected,
  );
});
