import type { GestureResponderEvent } from 'react-native';

import { filterTaps } from './filterTaps';

test('every touch gets through if React no longer tells what was touched', () => {
  const { onStartShouldSetResponderCapture } = filterTaps(() => true);
  const touch = { nativeEvent: { pageX: 1, pageY: 1, timestamp: 1 } } as GestureResponderEvent;
  expect(onStartShouldSetResponderCapture?.(touch)).toBe(false);
});
