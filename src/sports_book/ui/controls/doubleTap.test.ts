import type { Tap } from '@/common/device/filterTaps';

import { createDoubleTapRule } from './doubleTap';

/** Two keys of a keypad, one below the other, and a dialog's button, which covers the first. */
const boxes = {
  one: { left: 0, right: 130, top: 0, bottom: 50 },
  four: { left: 0, right: 130, top: 50, bottom: 100 },
  ok: { left: 0, right: 300, top: 10, bottom: 40 },
} as const;
const targets = { one: {}, four: {}, ok: {} };

type Step = readonly [button: keyof typeof boxes, millis: number, y?: number, label?: string];

const tapOf = ([button, millis, y = 25, label = '']: Step): Tap => ({
  x: 60,
  y,
  millis,
  target: targets[button],
  label,
  box: boxes[button],
});

/** What became of each tap. A money button also ignores the ones that are "hasty". */
function play(steps: readonly Step[]) {
  const { isRest, isHasty } = createDoubleTapRule();
  return steps.map((step) => (isRest(tapOf(step)) ? 'ignored' : isHasty() ? 'hasty' : 'pressed')).join(' ');
}

test.each<[string, Step[], string]>([
  [
    'a double tap on a button that makes way',
    [
      ['one', 0],
      ['ok', 350, 38],
    ],
    'pressed ignored',
  ],
  [
    'a triple tap',
    [
      ['one', 0],
      ['ok', 300],
      ['ok', 600],
    ],
    'pressed ignored ignored',
  ],
  [
    'a button that changes its meaning',
    [
      ['one', 0, 25, 'Unfollow'],
      ['one', 200, 25, 'Follow'],
    ],
    'pressed ignored',
  ],
  [
    'the next step at the same place',
    [
      ['one', 0],
      ['ok', 400],
    ],
    'pressed hasty',
  ],
  [
    'the same, where money moves',
    [
      ['one', 0],
      ['ok', 600],
    ],
    'pressed pressed',
  ],
  [
    'what comes up elsewhere',
    [
      ['one', 0, 0],
      ['ok', 100, 41],
    ],
    'pressed pressed',
  ],
  [
    'two keys in quick succession',
    [
      ['one', 0, 40],
      ['four', 80, 60],
    ],
    'pressed pressed',
  ],
  [
    'steady taps on what has come up',
    [
      ['one', 0],
      ['ok', 300],
      ['ok', 600],
      ['ok', 900],
      ['ok', 1200],
    ],
    'pressed ignored ignored ignored pressed',
  ],
  [
    'steady taps where money moves',
    [
      ['one', 0],
      ['ok', 500],
      ['ok', 1000],
      ['ok', 1500],
    ],
    'pressed hasty hasty pressed',
  ],
])('%s', (_, steps, expected) => {
  expect(play(steps)).toBe(expected);
});

test('a press without a touch, as by a screen reader, is not mistaken for the tap before it', () => {
  const { isRest, isHasty } = createDoubleTapRule();
  for (const millis of [0, 200]) isRest(tapOf(['one', millis]));
  expect([isHasty(), isHasty()]).toEqual([true, false]);
});

test('repeated steps on one button all count', () => {
  const { isRest } = createDoubleTapRule();
  expect([0, 80, 160, 2000, 2080].map((millis) => isRest(tapOf(['one', millis])))).not.toContain(true);
});
