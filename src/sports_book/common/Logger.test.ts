import { AxiosError, AxiosHeaders } from 'axios';

import { QuarnException } from './errors/QuarnException';
import { Logger } from './Logger';

const sink = { init: jest.fn().mockRejectedValue(new Error('no storage')), logg: jest.fn<void, [string]>() };
const lastLine = () => sink.logg.mock.lastCall?.[0];

beforeAll(() => {
  jest.useFakeTimers({ now: new Date(2026, 11, 20, 12) });
  Logger.sink = sink;
  Logger.logMessage('too early');
  Logger.init();
  Logger.init();
});

test('the uploader starts once and receives timestamped lines from then on', () => {
  Logger.logMessage('hello');
  expect(sink.init).toHaveBeenCalledTimes(1);
  expect(sink.logg).not.toHaveBeenCalledWith(expect.stringContaining('too early'));
  expect(lastLine()).toBe(
    `now: [${new Date().toUTCString()}] ,nowFormatted: [Sunday, December 20, 2026], Message: [hello]`,
  );
});

const unprintable = Object.create(null);
unprintable.self = unprintable;

test.each([
  [undefined, '[message: [[Handled] x], name: [(error is undefined)], errorMessage: [unknown], stringify: [undefined]'],
  [null, 'name: [(error == null)], errorMessage: [unknown], stringify: [null]'],
  ['text', 'name: [unknown], errorMessage: [unknown], stringify: ["text"]'],
  [
    new QuarnException(1001, 'Down'),
    'name: [QuarnExceptioncode: [1001], message: [Down], source: [null]], errorMessage: [Down], stringify: [{',
  ],
  [unprintable, '], message: [[Handled] x], name: [unknown], errorMessage: [unknown], stringify: {'],
])('a warning describes what was thrown (%#)', (error, part) => {
  Logger.warnHandledAny('x', error);
  expect(lastLine()).toContain(part);
});

test('no secret reaches the log', () => {
  const request = { headers: new AxiosHeaders({ Authorization: 'Bearer SECRET' }), data: 'password=SECRET' };
  const error = new AxiosError('Timed out', 'ECONNABORTED', request);
  for (const thrown of [error, { cause: error, form: { refresh_token: 'SECRET', card_number: 'SECRET' } }]) {
    Logger.warnUnhandledAny('x', thrown);
    expect(lastLine()).toContain('[Unhandled] x');
    expect(lastLine()).toContain('ECONNABORTED');
    expect(lastLine()).not.toContain('SECRET');
  }
});
