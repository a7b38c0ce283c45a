import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Pressable, View } from 'react-native';

import { useNewLayer } from './useNewLayer';

jest.unmock('@/ui/hooks/useNewLayer');

const press = jest.fn();

interface Props {
  readonly isOpen?: boolean;
  readonly content?: number;
  readonly mustBeRead?: boolean;
  readonly delayMillis?: number;
}

const Layer = ({ isOpen = true, ...options }: Props) => (
  <View testID="layer" {...useNewLayer(isOpen, options).touches}>
    <Pressable testID="button" onPress={press} />
  </View>
);

/** Taps the button after each of the pauses, and returns which taps pressed it. */
const tapAfter = (...pauses: number[]) =>
  pauses.map((millis) => {
    act(() => jest.advanceTimersByTime(millis));
    press.mockClear();
    fireEvent(screen.getByTestId('layer'), 'touchStart');
    fireEvent.press(screen.getByTestId('button'));
    return press.mock.calls.length === 1;
  });

beforeEach(() => jest.useFakeTimers());

test.each<[string, Props, number[], boolean[]]>([
  ['the rest of a double tap', {}, [300, 410], [false, true]],
  ['steady taps', {}, [260, 260, 260, 260, 1000], [false, false, false, false, true]],
  ['a practised player', {}, [400, 100, 100], [true, true, true]],
  ['a second try after a tap that was too early', { mustBeRead: true }, [450, 450], [false, true]],
  ['a layer that shows late', { delayMillis: 250 }, [390, 100, 410], [false, false, true]],
  ['taps that begin a little early, after the finger has rested', { delayMillis: 250 }, [450, 200], [false, true]],
])('%s', (_, props, pauses, expected) => {
  render(<Layer {...props} />);
  expect(tapAfter(...pauses)).toEqual(expected);
});

test('a time in which the app is busy hardly counts', () => {
  render(<Layer mustBeRead />);
  const now = performance.now.bind(performance);
  jest.spyOn(performance, 'now').mockImplementation(() => now() + 600);
  expect(tapAfter(390, 410)).toEqual([false, true]);
});

test('other content is new, and a closed layer takes no press, nor at once when it opens again', () => {
  render(<Layer content={1} />);
  expect(tapAfter(1000)).toEqual([true]);
  screen.rerender(<Layer content={2} />);
  expect(tapAfter(100, 1000)).toEqual([false, true]);
  screen.rerender(<Layer content={2} isOpen={false} />);
  expect(tapAfter(100, 1000)).toEqual([false, false]);
  screen.rerender(<Layer content={2} />);
  expect(tapAfter(100, 1000)).toEqual([false, true]);
});
