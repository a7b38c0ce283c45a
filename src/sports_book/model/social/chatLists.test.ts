import { type ChatList, withAction, withLiveMessage, withPage } from './chatLists';
import { type ActionChange, getMessageEditedText, isMessageDeleted } from './chatMessages';

const ANN = 'qobj__sb_user_profile__1';
const EVE = 'qobj__sb_user_profile__2';

// As numbers, these timetokens would all be equal.
const token = (index: number) => `1700000000000000${index}`;
const message = (index: number) => ({ timetoken: token(index), uuid: ANN, message: {} });
const added = (type: string, value: string, uuid = ANN): ActionChange => ({
  event: 'added',
  data: { type, value, uuid, actionTimetoken: token(9), messageTimetoken: token(0) },
});

test('messages join in order and once, and those that have not changed keep their identity', () => {
  const list = [1, 0, 1].map(message).reduce<ChatList>(withLiveMessage, []);
  expect(list).toEqual([0, 1].map(message));
  expect(withPage(list, [message(0)])).toBe(list);

  const reacted = withAction(list, added('reaction', '🔥'));
  expect(withAction(reacted, added('reaction', '🔥'))).toBe(reacted);
  expect(withLiveMessage(reacted, message(0))).toBe(reacted);
  expect(withPage(reacted, JSON.parse(JSON.stringify(reacted)))).toBe(reacted);
  expect(reacted[1]).toBe(list[1]);
  expect(withAction(reacted, { ...added('reaction', '🔥'), event: 'removed' })[0]?.actions).toEqual({ reaction: {} });
});

test.each(['constructor', '__proto__', 'toString'])('an edit to %j is applied, and survives the next', (text) => {
  const list = [added('updated', text), added(text, text), added('updated', 'forged', EVE)].reduce<ChatList>(
    withAction,
    [message(0)],
  );
  expect(getMessageEditedText(list[0]!)).toBe(text);
});

test.each([
  ['the author', ANN, true],
  ['the service', 'moderation-function', true],
  ['another player', EVE, false],
])('an edit and a deletion by %s (%s) count: %s', (_, uuid, counts) => {
  const changes = [added('updated', 'new', uuid), added('deleted', 'deleted', uuid)];
  const [envelope] = changes.reduce<ChatList>(withAction, [message(0)]);
  expect([getMessageEditedText(envelope!) === 'new', isMessageDeleted(envelope!)]).toEqual([counts, counts]);
});
