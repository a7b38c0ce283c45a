/*
 * Drives the chat against a local server, with the chat client's own calls mocked on its
 * prototype. `openChat` serves the given envelopes as the history. A test then plays the other
 * side through `service`, the listener caught when the client starts to listen, or inspects what
 * went out through `sent`. Texts are read with `shownTexts`, where the newest message comes first.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { uniq } from 'es-toolkit/array';
import { Image } from 'expo-image';
import { Provider } from 'react-redux';

import * as clipboard from '@/common/device/clipboard';
import { PersistentStorage } from '@/common/storage/PersistentStorage';
import { AdapterSBPick } from '@/model/picks/AdapterSBPick';
import type { ChatEnvelope } from '@/model/social/chatMessages';
import { TicketContext } from '@/screens/ticket/shared/useTicketContext';
import { type ChannelListener, ChatClient } from '@/server/social/ChatClient';
import { PubNubManager } from '@/server/social/PubNubManager';
import { SocialFeedAPI } from '@/server/social/SocialFeedAPI';
import { AppStore } from '@/store/AppStore';
import { PortalProvider } from '@/ui/modals/Portal';
import { connectApp, finish } from '@test/connectApp';
import { wirePick, wireSelection } from '@test/fixtures/picks';
import { button, wait } from '@test/screenSteps';
import { shownTexts } from '@test/shownTexts';

import { Chat } from './Chat';
import { ChatContainer } from './ChatContainer';
import { OccupancyIndicator } from './OccupancyIndicator';
import { phones } from '../../../../../local_server/accounts/people';
import type { LocalServer } from '../../../../../local_server/LocalServer';

const ANN = 'qobj__sb_user_profile__1';
const EVE = 'qobj__sb_user_profile__2';
const Stack = createNativeStackNavigator();
const ticket = { minimizedTicketMeta: null, handleSetMinimizedTicketMeta: jest.fn() };

let server: LocalServer;
let me: string;
let userId: number;
let service: ChannelListener;
let sent: jest.SpiedFunction<ChatClient['send']>;
/**
 * Timetokens count steps of 100 nanoseconds since 1970: this one falls on 14 March 2026, and the
 * 10,000 that `messageOf` adds are one millisecond. Each message built is thus newer than the one
 * before, unless a test sets the token.
 */
let lastTimetoken = 17_735_000_000_000_000n;

const input = () => screen.getByLabelText('Message');
const messageOf = (uuid: string, text: unknown, rest?: Partial<ChatEnvelope>): ChatEnvelope => ({
  timetoken: String((lastTimetoken += 10_000n)),
  uuid,
  message: { text, sender: { id: uuid, name: uuid === ANN ? 'Ann' : 'Other', custom: { rpmBgColor: '#123456' } } },
  ...rest,
});
/**
 * Eve is the default author of an action. On her own messages an edit or a deletion counts; on
 * Ann's it is somebody else's and must have no effect.
 */
const actionOf = (type: string, value: string, uuid = EVE) => ({
  actions: { [type]: { [value]: [{ uuid, actionTimetoken: '1' }] } },
});

/**
 * A real navigator is needed because `Chat` asks whether its screen has the focus.
 */
const app = (channel: string) => (
  <Provider store={AppStore.store}>
    <TicketContext value={ticket}>
      <PortalProvider>
        <NavigationContainer>
          <Stack.Navigator>
            <Stack.Screen name="Event">
              {() => (
                <ChatContainer chatChannelId={channel}>
                  <OccupancyIndicator isSelected={false} chatChannelId={channel} />
                  <Chat channelId={channel} eventFkey={`${channel}_prematch`} />
                </ChatContainer>
              )}
            </Stack.Screen>
          </Stack.Navigator>
        </NavigationContainer>
      </PortalProvider>
    </TicketContext>
  </Provider>
);

/** The client starts only once the screen is open, as it does right after a sign-in. */
async function openChat(...messages: ChatEnvelope[]) {
  jest.spyOn(ChatClient.prototype, 'history').mockResolvedValue({ messages, next: null });
  render(app('1'));
  await act(() => finish(PubNubManager.init(userId)));
  await wait(0);
}

async function hold(text: string) {
  fireEvent(screen.getByText(text), 'longPress');
  await wait(300);
}

beforeEach(async () => {
  ({ server } = await connectApp({ phone: phones.player }));
  userId = server.accounts.ofPhone(phones.player).id;
  me = `qobj__sb_user_profile__${userId}`;
  await finish(SocialFeedAPI.safeBackgroundGetUserProfile(me));
  PersistentStorage.setChatRulesAcceptanceState(true);

  const client = ChatClient.prototype;
  jest.spyOn(client, 'listen').mockImplementation((_, listener) => {
    service = listener;
    return () => {};
  });
  // Five are present including the user, which makes the 4 others that the tests expect on screen.
  jest.spyOn(client, 'hereNow').mockResolvedValue({ name: '1', occupancy: 5, occupants: [{ uuid: me }] });
  jest.spyOn(client, 'signal').mockResolvedValue();
  sent = jest.spyOn(client, 'send').mockResolvedValue('1');
});

afterEach(() => {
  // Done before the mocks go, so that closing the client still meets the mocked methods.
  PubNubManager.resetChatClient();
  jest.restoreAllMocks();
});

test('an empty chat says so, and counts the others who are present and typing', async () => {
  // Deleted by its own sender, so the one message in the history leaves the chat empty.
  await openChat(messageOf(EVE, 'gone', actionOf('deleted', 'deleted')));
  expect(shownTexts()).toEqual(expect.arrayContaining(['4', "It's quiet here"]));
  const placeholders = [ANN, EVE].map((typist) => {
    act(() => service.onSignal(typist, { type: 'typing_on' }));
    return input().props.placeholder;
  });
  expect(placeholders).toEqual(['1 person typing...', '2 people typing...']);
});

test('a run has one name and one avatar, and a day has one date', async () => {
  // 864,000,000,000 steps of 100 nanoseconds are 86,400 seconds, exactly one day back.
  const yesterday = messageOf(ANN, 'one', { timetoken: String(lastTimetoken - 864_000_000_000n) });
  await openChat(yesterday, messageOf(ANN, 'two'), messageOf(ANN, 'three'), messageOf(me, 'mine'));
  const texts = shownTexts().filter((text) => /^([a-z]+|Ann|Other|MARCH .*)$/.test(text));
  // Read it from the end: Ann's run holds three messages across a change of date under a single
  // name, and the user's own message carries none.
  expect(texts).toEqual(['mine', 'three', 'MARCH 14, 2026', 'two', 'MARCH 13, 2026', 'Ann', 'one']);
  expect(screen.getAllByLabelText('Profile')).toHaveLength(1);
});

// The sender record inside a message counts if its id equals the envelope's uuid, hence 'Unknown
// user' for Ann's record sent by Eve. Text that parses to a JSON object or array is a pick, so
// '[]' becomes one with id -1, while '5' stays text. Edits and deletions need the author;
// reactions may come from others but must be emoji. Digits carry Unicode's Emoji property too,
// which makes '8', '0', '0' with zero-width joiners between them the hard case.
test.each([
  ['is no record', messageOf(EVE, '', { message: null }), ['Unknown user']],
  ['has a text that is no text', messageOf(EVE, { a: 1 }), ['Other']],
  ["claims another's name", { ...messageOf(ANN, 'hi'), uuid: EVE }, ['Unknown user', 'hi']],
  ['is a number in JSON', messageOf(EVE, '5'), ['Other', '5']],
  ['is an empty pick', messageOf(EVE, '[]'), ['Other', 'Check out my Ticket:', ' Pick ID: -1 ']],
  [
    'is a pick with an object as its id',
    messageOf(EVE, '{"id":{}}'),
    ['Other', 'Check out my Ticket:', ' Pick ID: -1 '],
  ],
  ['is edited to null', messageOf(EVE, 'hi', actionOf('updated', 'null')), ['Other', 'null']],
  ['is edited by another player', messageOf(ANN, 'hi', actionOf('updated', 'I cheat')), ['Ann', 'hi']],
  ['is deleted by another player', messageOf(ANN, 'hi', actionOf('deleted', 'deleted')), ['Ann', 'hi']],
  ['has words as a reaction', messageOf(ANN, 'hi', actionOf('reaction', 'I cheat')), ['Ann', 'hi']],
  ['has a phone number as a reaction', messageOf(ANN, 'hi', actionOf('reaction', '8\u200D0\u200D0')), ['Ann', 'hi']],
  ['has an emoji that is not offered', messageOf(ANN, 'hi', actionOf('reaction', '👨‍👩‍👧')), ['Ann', 'hi', '👨‍👩‍👧', '1']],
])('a message that %s', async (_, envelope, texts) => {
  await openChat(envelope);
  expect(shownTexts().filter((text) => !/^(4|BETA|MARCH .*|\d+:\d\d [ap]m.*)$/.test(text))).toEqual(texts);
});

test("a screen reader hears which messages are the user's own", async () => {
  await openChat(messageOf(ANN, 'hi'), messageOf(me, 'hello'), messageOf(me, '{"id":7}'));
  expect(screen.getAllByLabelText(/^You/).map(({ props }) => props.accessibilityLabel)).toEqual([
    'You: Check out my Ticket: Pick ID: 7',
    'You: hello',
  ]);
});

test('a list of twenty picks shows whole, and a flood of line breaks or accents does not', async () => {
  // Twenty lines stay under the cap of 50 that the line breaks run into. The accents are combining
  // marks and add no lines, so there the text itself is cut, from 10,000 code units to 350.
  const list = Array.from({ length: 20 }, (_, index) => `Pick ${index}`).join('\n');
  await openChat(
    messageOf(ANN, list),
    messageOf(EVE, `long${'\n'.repeat(15_000)}`),
    messageOf(EVE, 'o' + '\u0301'.repeat(9999)),
  );
  expect(screen.getByText(list)).toBeOnTheScreen();
  expect(screen.getByText(/^long/).props.numberOfLines).toBe(50);
  expect(screen.getByText(/^o\u0301/).props.children).toHaveLength(350);
});

test('a flood of reactions does not bury the chat', async () => {
  // These are 999 different emoji with one reaction each, so the number of '1' texts is the number
  // of emoji shown.
  const flood = Array.from({ length: 999 }, (_, index) => String.fromCodePoint(0x1f300 + index));
  const reaction = Object.fromEntries(flood.map((emoji) => [emoji, [{ uuid: EVE, actionTimetoken: '1' }]]));
  await openChat(messageOf(ANN, 'hi', { actions: { reaction } }));
  expect(screen.getAllByText('1')).toHaveLength(30);
});

test("a sender's picture and level badge load only from a host that the social server uses", async () => {
  const { origin } = server;
  // A different id for each picture keeps the messages from forming a run, so all seven avatars
  // are drawn.
  const withPicture = (profileUrl: string, index: number) => {
    const id = `qobj__sb_user_profile__${index}`;
    const custom = { rpmBgColor: '#123', playerLevelIcon: `${profileUrl}?badge` };
    return messageOf(id, 'hi', { message: { text: 'hi', sender: { id, profileUrl, custom } } });
  };
  const trusted = `${origin}/a.webp`;
  // In the `@` form the origin is merely the user name before the real host, and the suffix form
  // would pass a check by prefix. A backslash is read as a slash by some URL parsers and not by
  // others. None of these may reach an `Image`, although their senders still get an avatar.
  const forged = [
    'https://evil.example/a.webp',
    `${origin}@evil.example/`,
    `${origin}.evil.example/`,
    `${origin}\\@evil.example/`,
    `file:///a`,
    '/a',
  ];
  await openChat(...[trusted, ...forged].map(withPicture));
  expect(screen.getAllByLabelText('Profile')).toHaveLength(7);
  const pictures = screen.UNSAFE_getAllByType(Image).flatMap(({ props }) => props.source?.uri ?? []);
  expect(uniq(pictures)).toEqual([trusted, `${trusted}?badge`]);
});

// The server has no pick 999,999, so the card must be drawn from the message's own data. A bad
// copy count does no harm, while a gap in what the card needs leads to the error layout.
test.each([
  ['as it was sent', {}, true],
  ['with an object as its number of copies', { copy_count: {} }, true],
  ['that is won in an unknown currency', { state: 511, currency: 5 }, false],
  ['of an unknown type', { type: 5 }, false],
  ['without legs', { selections: undefined }, false],
  ['with a leg that lacks its market', { selections: [{ ...wireSelection(), t_131_market_name: null }] }, false],
  ['without its time', { created_timestamp_utc: undefined }, false],
])('a pick that the server does not know, %s', async (_, change, isShown) => {
  // `JSON.stringify` leaves out keys that are undefined, so those rows send a pick that lacks the
  // field altogether.
  const pick = { ...AdapterSBPick.decode(wirePick({ id: 999_999 }), ''), ...change };
  await openChat(messageOf(ANN, JSON.stringify(pick)));
  fireEvent.press(button(/Pick ID: 999999/));
  await wait(1000);
  const shown = ['pickCard.999999', 'RegularLoadingContainer.NetworkErrorLayout'].map(
    (id) => !!screen.queryByTestId(id),
  );
  expect(shown).toEqual([isShown, !isShown]);
});

test('while the user reads older messages, new ones from others are counted', async () => {
  await openChat(messageOf(ANN, 'old'));
  // The list is 2000 high in a window of 500, and offset 0 is its newest end. At 30 the user
  // counts as reading older messages, at 29 as being back at the end.
  const scrollTo = (y: number) => {
    const [layoutMeasurement, contentSize] = [500, 2000].map((height) => ({ height, width: 390 }));
    fireEvent.scroll(screen.getByTestId('ChatMessageList'), {
      nativeEvent: { contentOffset: { x: 0, y }, layoutMeasurement, contentSize },
    });
    return wait(500);
  };
  const unread = () => screen.queryByLabelText(/^Unread/)?.props.accessibilityLabel;

  await scrollTo(30);
  for (const sender of [ANN, me, EVE]) act(() => service.onMessage(messageOf(sender, 'new')));
  expect(unread()).toBe('Unread messages: 2');
  await scrollTo(29);
  act(() => service.onMessage(messageOf(ANN, 'seen')));
  expect(unread()).toBeUndefined();
});

test('a failed send keeps the text, a double press sends once, and text typed during a send stays', async () => {
  await openChat();
  // Both presses run in one `act` on a control found beforehand, so no render between them can
  // disable it. `meanwhile` is typed before the send has settled, and the result is what the field
  // holds afterwards.
  const send = async (text: string, meanwhile = text) => {
    fireEvent.changeText(input(), text);
    const control = button('Send');
    act(() => [1, 2].forEach(() => fireEvent.press(control)));
    fireEvent.changeText(input(), meanwhile);
    await wait(0);
    return input().props.value;
  };
  sent.mockRejectedValueOnce(new Error('down'));
  // The blank text is not sent, so the one rejection falls on the first 'a', which stays in the
  // field. The second 'a' goes through and clears it, and 'bc' stays because it was typed after
  // 'b' had gone out.
  expect([await send('  '), await send('a'), await send('a'), await send('b', 'bc')]).toEqual(['  ', 'a', '', 'bc']);
  expect(sent.mock.calls.map(([, message]) => message)).toMatchObject([{ text: 'a' }, { text: 'a' }, { text: 'b' }]);
});

test('a copied pick is offered, with the ticket above it, until it has been published', async () => {
  const pick = AdapterSBPick.decode(wirePick(), '');
  PubNubManager.handleSaveLastCopiedPickMeta(pick);
  jest.spyOn(clipboard, 'getClipboardText').mockResolvedValue(String(pick.id));
  const setClipboard = jest.spyOn(clipboard, 'setClipboardText').mockResolvedValue(true);
  await openChat();
  const afterPress = async () => {
    fireEvent.press(button(/Send copied pick/));
    await wait(300);
    const [meta] = ticket.handleSetMinimizedTicketMeta.mock.lastCall;
    return [PubNubManager.lastSavedCopiedPickMeta, setClipboard.mock.calls, meta.extraBottomOffset];
  };

  // After the failure the pick is still offered and the clipboard untouched. Success forgets the
  // pick, empties the clipboard and takes the ticket's offset from -55 back to -15.
  sent.mockRejectedValueOnce(new Error('down'));
  expect(await afterPress()).toEqual([pick, [], -55]);
  expect(await afterPress()).toEqual([null, [['']], -15]);
  screen.unmount();
  expect(ticket.handleSetMinimizedTicketMeta).toHaveBeenLastCalledWith(null);
});

test('an edit starts from the last one, lifts the ticket off its cross, and ends with a change of channel', async () => {
  await openChat(messageOf(me, 'helo', actionOf('updated', 'hello', me)));
  await hold('hello');
  fireEvent.press(button('Edit Message'));
  await wait(3000);
  expect([input().props.value, !!screen.queryByText('Edit message')]).toEqual(['hello', true]);
  expect(ticket.handleSetMinimizedTicketMeta).toHaveBeenLastCalledWith({ extraBottomOffset: -55 });
  // Another channel gives the chat's body a new key, which discards both the draft and the edit.
  screen.rerender(app('2'));
  await wait(0);
  expect([input().props.value, !!screen.queryByText('Edit message')]).toEqual(['', false]);
});

test('a text that is sent together with the press that cancels an edit does not replace the old message', async () => {
  await openChat(messageOf(me, 'hello'));
  await hold('hello');
  fireEvent.press(button('Edit Message'));
  await wait(3000);
  const edit = jest.spyOn(PubNubManager, 'handleEditMessage');
  // Nothing renders between these steps, so the field still takes 'Send' for the end of an edit.
  // `submitEdit` has to read the newest target, which is empty by then, and return: no edit goes
  // out and 'bye' stays in the field.
  act(() => {
    fireEvent.press(button('Cancel editing'));
    fireEvent.changeText(input(), 'bye');
    fireEvent.press(button('Send'));
  });
  expect([edit.mock.calls, input().props.value]).toEqual([[], 'bye']);
});

test("a report names the text that was shown, and its late answer leaves another message's sheet alone", async () => {
  const reported = messageOf(EVE, 'nice', actionOf('updated', 'rude'));
  await openChat(reported, messageOf(ANN, 'hi'));
  // The answer takes five seconds. The reported message's sheet is closed at once and the one for
  // 'hi' is open after about 3.3 seconds, so the answer arrives while the wrong sheet is showing.
  const report = jest
    .spyOn(PubNubManager, 'handleReportMessage')
    .mockImplementation(() => new Promise((resolve) => setTimeout(resolve, 5000, 'success')));
  await hold('rude');
  fireEvent.press(button('Report'));
  fireEvent.press(screen.getByTestId('backdrop'));
  await wait(3000);
  await hold('hi');
  await wait(10_000);
  expect(report.mock.calls).toEqual([[reported.timetoken, 'rude', 'Other', EVE]]);
  expect([!!screen.queryByText('Report'), !!screen.queryByText(/Your report/)]).toEqual([true, false]);
});
