import { act, renderHook } from '@testing-library/react-native';

import { useCountdownTimer } from './useCountdownTimer';

test('a new start replaces the countdown, which ends at zero and stops on unmount', () => {
  jest.useFakeTimers();
  const { result, unmount } = renderHook(() => useCountdownTimer('mm:ss'));
  const [, start, stop] = result.current;
  const startIn = (millis: number) => act(() => start(Date.now() + millis));
  const after = (millis: number) => {
    act(() => jest.advanceTimersByTime(millis));
    return [result.current[0], result.current[3]];
  };

  startIn(0);
  expect(after(0)).toEqual(['', false]);
  startIn(90_000);
  expect(after(0)).toEqual(['01:30', true]);
  expect(after(1000)).toEqual(['01:29', true]);
  startIn(2500);
  expect(after(2000)).toEqual(['00:00', true]);
  expect(after(5000)).toEqual(['00:00', false]);
  startIn(10_000);
  act(stop);
  expect(after(5000)).toEqual(['00:10', false]);

  startIn(10_000);
  unmount();
  jest.advanceTimersByTime(0);
  expect(jest.getTimerCount()).toBe(0);
});
