import { renderHook } from '@testing-library/react-native';

import { useOneAtATime } from './useOneAtATime';

test('a press counts again only when the work of the last one is over', async () => {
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
