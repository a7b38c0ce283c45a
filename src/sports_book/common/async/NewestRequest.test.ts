import { NewestRequest } from './NewestRequest';
import { SessionNumber } from './SessionNumber';

let day: string;

test.each<[string, (newest: NewestRequest) => unknown]>([
  ['a later request', (newest) => newest.begin()],
  ['a drop', (newest) => newest.drop()],
  ['a log-out', () => SessionNumber.increment()],
  ['another choice', () => (day = 'Tuesday')],
])('a reply is not wanted after %s', (_, happen) => {
  const newest = new NewestRequest();
  day = 'Monday';
  const isWanted = newest.begin(() => day === 'Monday');
  expect(isWanted()).toBe(true);
  happen(newest);
  expect(isWanted()).toBe(false);
  expect(newest.begin()()).toBe(true);
});
