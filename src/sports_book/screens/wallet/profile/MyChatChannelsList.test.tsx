import { act, fireEvent, screen } from '@testing-library/react-native';

import { ServerClock } from '@/common/time/ServerClock';
import type { ChatMembership } from '@/model/social/chatChannels';
import { PubNubManager } from '@/server/social/PubNubManager';
import { CollapsibleTabs, Tab } from '@/ui/tabs/CollapsibleTabs';
import { renderWithStore } from '@test/renderWithStore';
import { wait } from '@test/screenSteps';

import { MyChatChannelsList } from './MyChatChannelsList';

let mockFocus: () => void;
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useFocusEffect: (effect: () => void) => jest.requireActual('react').useEffect((mockFocus = effect), [effect]),
}));

const HOUR = 3_600_000;
const WEEK = 168 * HOUR;

const chat = (id: string, millisLeft: number, joinedAt = 0): ChatMembership => ({
  joinedAt,
  channel: {
    id,
    custom: {
      conflict_fkey: `${id}_c`,
      channelId: 1,
      event_start_timestamp_utc: Date.now() + millisLeft - WEEK,
      isLive: false,
      homeTeamName: 'Home',
      homeTeamLogo: '',
      awayTeamName: 'Away',
      awayTeamLogo: '',
      event_note: '',
    },
  },
});

const firstPage = jest.spyOn(PubNubManager, 'initAllMyMemberships');
const nextPage = jest.spyOn(PubNubManager, 'loadMoreAllMyMemberships');
const leave = jest.spyOn(PubNubManager, 'leaveChannel');
const serverTime = jest.spyOn(ServerClock, 'server_stamp_millis');

const shownIds = () => screen.queryAllByTestId(/^ChannelItem\./).map((row) => row.props.testID.split('.')[1]);

function pendingPage() {
  let resolve!: (page: ChatMembership[]) => void;
  const promise = new Promise<ChatMembership[]>((settle) => (resolve = settle));
  return { promise, resolve };
}

async function show(page: ChatMembership[] | null) {
  firstPage.mockResolvedValue(page);
  renderWithStore(
    <CollapsibleTabs>
      {[
        <Tab key="Chat" name="Chat">
          <MyChatChannelsList />
        </Tab>,
      ]}
    </CollapsibleTabs>,
  );
  await wait(0);
}

beforeEach(() => {
  jest.useFakeTimers();
  firstPage.mockReset();
  nextPage.mockReset().mockResolvedValue(null);
  leave.mockReset().mockResolvedValue();
  serverTime.mockImplementation(Date.now);
});

test('chats are listed earliest first, with the time they have left', async () => {
  await show([chat('far', 31.5 * 24 * HOUR), chat('soon', 4 * HOUR), chat('tomorrow', 47 * HOUR)]);
  expect(shownIds()).toEqual(['soon', 'tomorrow', 'far']);
  for (const left of ['04:00:00', '1 day', '31 days']) expect(screen.getByText(`Chat expires in ${left}`)).toBeTruthy();
});

test.each([
  ['agrees', 0, [['over'], ['ending']]],
  ['is a day behind', 24 * HOUR, []],
])("expired chats leave the list; who is left on the service if the server's clock %s", async (_, lag, left) => {
  serverTime.mockImplementation(() => Date.now() - lag);
  await show([
    chat('over', -HOUR),
    chat('joined lately', -HOUR, Date.now() - HOUR),
    chat('ending', 2000),
    chat('open', HOUR),
  ]);
  expect(shownIds()).toEqual(['ending', 'open']);
  await wait(2000);
  expect(shownIds()).toEqual(['open']);
  expect(leave.mock.calls).toEqual(left);
});

test('a failed first load offers a refresh; a failed reload keeps the rows', async () => {
  await show(null);
  expect(screen.getByText('Communication error')).toBeTruthy();
  firstPage.mockResolvedValueOnce([chat('a', HOUR)]);
  fireEvent.press(screen.getByText('Refresh'));
  await wait(0);
  act(mockFocus);
  await wait(0);
  expect(firstPage).toHaveBeenCalledTimes(3);
  expect(shownIds()).toEqual(['a']);
});

test('a next page repeats no row, and a reload waits for it and then replaces the list', async () => {
  const late = pendingPage();
  const reloaded = pendingPage();
  nextPage.mockReturnValueOnce(late.promise);
  await show([chat('a', HOUR)]);
  fireEvent(screen.getByTestId('MyChatChannelsList'), 'endReached');
  firstPage.mockReturnValue(reloaded.promise);
  act(mockFocus);
  await wait(0);
  expect(firstPage).toHaveBeenCalledTimes(1);

  late.resolve([chat('a', HOUR), chat('b', 2 * HOUR)]);
  await wait(0);
  expect(shownIds()).toEqual(['a', 'b']);
  reloaded.resolve([]);
  await wait(0);
  expect(screen.getByText('No Active Chats')).toBeTruthy();
});
