import { NewestRequest } from './NewestRequest';
import { SessionNumber } from './SessionNumber';

let day: string;

describe.each(['begin', 'beginLoad'] as const)('%s', (begin) => {
  test.each<[string, (newest: NewestRequest) => unknown, boolean]>([
    ['a later request that fails or still runs', (newest) => newest[begin](), begin === 'beginLoad'],
    ['the reply to a later request', (newest) => newest[begin]()(), false],
    ['a drop', (newest) => newest.drop(), false],
    ['a log-out', () => SessionNumber.increment(), false],
    ['another choice', () => (day = 'Tuesday'), false],
  ])('whether a reply is wanted after %s', (_, happen, expected) => {
    const newest = new NewestRequest();
    day = 'Monday';
    const isWanted = newest[begin](() => day === 'Monday');
    expect(isWanted()).toBe(true);
    happen(newest);
    expect(isWanted()).toBe(expected);
    expect(newest[begin]()()).toBe(true);
  });
});
