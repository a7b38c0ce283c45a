import { act, render, screen } from '@testing-library/react-native';

import { moveReaderInto, rememberReader } from '@/common/device/readerFocus';
import { Text } from '@/ui/text/Text';

import { Portal, PortalProvider } from './Portal';

jest.mock('@/common/device/readerFocus');
jest.useFakeTimers();

const app = (isOpen: boolean) => (
  <PortalProvider>
    <Text>content</Text>
    {isOpen && (
      <Portal>
        <Text>overlay</Text>
      </Portal>
    )}
  </PortalProvider>
);

test('a screen reader finds the content only while no overlay covers it', () => {
  render(app(true));
  expect(screen.queryByText('overlay')).not.toBeNull();
  expect(screen.queryByText('content')).toBeNull();

  screen.rerender(app(false));
  expect(screen.queryByText('content')).not.toBeNull();
});

test.each([
  ['an overlay takes the screen reader, and gives it back', 1000, 1],
  ['an overlay that closes at once leaves it alone', 100, 0],
])('%s', (_, millis, moves) => {
  const moveBack = jest.fn();
  jest.mocked(rememberReader).mockReturnValue(moveBack);
  jest.mocked(moveReaderInto).mockClear();
  render(app(true));
  act(() => jest.advanceTimersByTime(millis));
  expect(moveBack).not.toHaveBeenCalled();
  screen.rerender(app(false));
  act(() => jest.advanceTimersByTime(1000));
  expect([jest.mocked(moveReaderInto).mock.calls.length, moveBack.mock.calls.length]).toEqual([moves, moves]);
});
