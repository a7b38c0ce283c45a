import { act, renderHook } from '@testing-library/react-native';

import { useStateWithChangeCallback } from './useStateWithChangeCallback';

test('calls back once per change, but not for the initial value, an equal value or a new callback', () => {
  const [first, equal] = [{ day: 1 }, { day: 1 }];
  const heard: object[] = [];
  const { result, rerender } = renderHook(() => useStateWithChangeCallback(first, (value) => heard.push(value)));
  act(() => result.current[1](equal));
  act(() => result.current[1](equal));
  rerender(undefined);
  expect(heard).toHaveLength(1);
  expect(heard[0]).toBe(equal);
});
