import { getMessageEditedText, readChatMessage, toRenderMessage } from './chatMessages';

const ann = { id: 'ann', name: 'Ann', profileUrl: 'https://example.com/ann.png', custom: { userType: 7132 } };
const unknown = { senderName: 'Unknown user', profileUrl: '', userType: undefined };

test.each([
  ['from the history', { uuid: 'ann', message: { text: 'hi', sender: ann } }, { userFkey: 'ann', senderName: 'Ann' }],
  ['arriving live', { publisher: 'ann', message: { text: 'hi', sender: ann } }, { text: 'hi', userType: 7132 }],
  ['in the name of another', { uuid: 'eve', message: { text: 'hi', sender: ann } }, { userFkey: 'eve', ...unknown }],
  ['of nobody', { message: { sender: { ...ann, id: '' } } }, { userFkey: '', ...unknown }],
  [
    'with a long name, which is cut between two emojis',
    { uuid: 'eve', message: { sender: { id: 'eve', name: `x${'🔥'.repeat(99)}` } } },
    { senderName: `x${'🔥'.repeat(24)}` },
  ],
  ['that is no record', { uuid: 'eve', message: null }, { text: '', ...unknown }],
  [
    'with fields of the wrong kind',
    { uuid: 'eve', message: { text: {}, sender: { id: 'eve', name: [], profileUrl: 5, custom: 'x' } } },
    { text: '', ...unknown },
  ],
])('a message %s', (_, envelope, read) => {
  expect(readChatMessage({ timetoken: '1', ...envelope })).toMatchObject(read);
});

test('the latest edit wins, regardless of key order', () => {
  const at = (actionTimetoken: string) => [{ uuid: 'ann', actionTimetoken }];
  const updated = { first: at('17000000000000001'), '5': at('17000000000000002') };
  expect(getMessageEditedText({ actions: { updated } })).toBe('5');
  expect(getMessageEditedText({})).toBeUndefined();
});

test.each([
  [undefined, 'original'],
  ['changed', 'changed'],
  ['{"message":"changed"}', 'changed'],
  ['{"message":{}}', '{"message":{}}'],
  ['null', 'null'],
  ['5', '5'],
])('the edit %j shows as %j', (edited, shown) => {
  expect(toRenderMessage('original', edited)).toBe(shown);
});
