import { renderHook } from '@testing-library/react-native';

import { useOneAtATime } from './useOneAtATime';

test('ignores presses until the previous call has finished', async () => {
  let finish = () => {};
  const work = jest.fn(() => new Promise<void>((resolve) => (finish = resolve)));
  const { result } = renderHook(() => useOneAtATime(work));
  result.current();
  result.current();
  expect(work).toHaveBeenCalledTimes(1);

  finish();
  await new Promise(setImmediate);
  result.current();
  expect(work).toHaveBeenCalledTimes(2);
});
