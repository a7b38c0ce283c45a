import { keyValueStore } from '@/common/device/keyValueStore';
import { Logger } from '@/common/Logger';
import { AdapterQCMTransaction } from '@/model/wallet/AdapterQCMTransaction';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { SportsBookBIF } from '@/server/api/SportsBookBIF';
import { connectApp, finish } from '@test/connectApp';
import { wireGiftCard, wireTransaction } from '@test/fixtures/wallet';
import { replaceNetwork } from '@test/replaceNetwork';

// Every failure is logged here, not only one in a hundred.
jest.mock('@/common/throttledWarning', () => ({
  throttledWarning: (label: string) => (error: unknown) =>
    jest.requireActual('@/common/Logger').Logger.warnHandledAny(label, error),
}));

const SECRET = /NUMBER-77|PIN-77|CODE-77/;
const purchase = wireTransaction({
  type: 4063,
  user_gift_card: wireGiftCard({ card_number: 'NUMBER-77', card_csc: 'PIN-77', card_barcode_value: 'CODE-77' }),
});

const lines: string[] = [];
Logger.sink = { init() {}, logg: (line) => lines.push(line) };
Logger.init();
beforeEach(() => (lines.length = 0));

const holdsSecret = (value: unknown) => SECRET.test(JSON.stringify(value));

/** Each copy has one part on the way to a secret in a wrong form: as JSON text, cut off, in a list, or missing. */
function* malformedCopies(value: unknown): Generator<unknown> {
  if (!holdsSecret(value)) return;
  const text = JSON.stringify(value);
  yield* [text, text.slice(0, -1), [text], null];
  if (typeof value !== 'object' || value === null) return;
  for (const [key, part] of Object.entries(value)) {
    for (const copy of malformedCopies(part))
      yield Array.isArray(value) ? value.with(Number(key), copy) : { ...value, [key]: copy };
  }
}

test.each([
  ['a message', 'response', 'transactions', () => PrivateCoreApi.safeBackgroundGetLastTransactions()],
  [
    'an operation',
    'points_transaction_report',
    'data',
    () => SportsBookBIF.blocking_load_points_transactions_report('day', 1, 2),
  ],
])('a card in a malformed reply to %s reaches no error, log line or storage', async (_, report, list, ask) => {
  const { server } = await connectApp();
  let reply: unknown;
  replaceNetwork(async (call) => {
    const { status, body } = await server.handle(call);
    const text = typeof body === 'string' ? body : JSON.stringify(body);
    reply = JSON.parse(text, (key, value) => (key === report ? { ...value, [list]: [purchase] } : value));
    return { status, body: reply };
  });
  expect(JSON.stringify(await finish<unknown>(ask()))).toMatch(SECRET);

  const errors: unknown[] = [];
  for (const body of malformedCopies(reply)) {
    replaceNetwork(async () => ({ status: 200, body }));
    const result = await finish<object>(ask());
    errors.push('exception' in result ? result.exception : Reflect.get(result, 'error'));
  }

  const stored = keyValueStore.getAllKeys().map((key) => keyValueStore.getString(key) ?? '');
  expect(lines.length).toBeGreaterThan(10);
  expect([...errors, ...lines, ...stored].filter(holdsSecret)).toEqual([]);
});

test('a logged purchase is masked', () => {
  Logger.warnHandledAny('Receipt', { transaction: AdapterQCMTransaction.decode(purchase, 'purchase') });
  expect(lines).toEqual([expect.stringContaining('Corner Coffee')]);
  expect(lines[0]).not.toMatch(SECRET);
});
