import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, createRef } from 'react';
import { State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';

import { Text } from '@/ui/text/Text';
import { wait } from '@test/screenSteps';

import { ModalBase } from './ModalBase';
import { PortalProvider } from './Portal';
import type { ModalHandle } from './PortalModal';

beforeEach(() => jest.useFakeTimers());

function mountSheet(props?: ComponentProps<typeof ModalBase>) {
  const modal = createRef<ModalHandle>();
  const onClose = jest.fn();
  render(
    <PortalProvider>
      <ModalBase ref={modal} testID="drag" onClose={onClose} {...props}>
        <Text>content</Text>
      </ModalBase>
    </PortalProvider>,
  );
  const steps = {
    show: () => act(() => modal.current?.show()),
    hide: () => act(() => modal.current?.hide()),
    layout: () => fireEvent(screen.getByTestId('sheet'), 'layout', { nativeEvent: { layout: { height: 580 } } }),
    backdrop: () => fireEvent.press(screen.getByTestId('backdrop')),
    moment: () => wait(50),
    rest: () => wait(3000),
  };
  const play = async (...names: readonly (keyof typeof steps)[]) => {
    for (const name of names) await steps[name]();
  };
  const outcome = () => ({ isOpen: !!screen.queryByText('content'), closings: onClose.mock.calls.length });
  return { play, outcome };
}

const opened = ['show', 'layout', 'rest'] as const;

test.each([
  ['hiding a closed sheet does nothing', ['hide'], false, 0],
  ['the backdrop closes it, once', [...opened, 'backdrop', 'moment', 'hide', 'rest', 'hide'], false, 1],
  ['a hide right after a show closes it', ['show', 'hide', 'layout'], false, 1],
  ['a layout does not undo a hide', ['show', 'layout', 'moment', 'hide', 'moment', 'layout'], false, 1],
  ['a show turns a closing sheet round', [...opened, 'hide', 'moment', 'show'], true, 0],
  ['and a later hide still closes it', [...opened, 'hide', 'moment', 'show', 'moment', 'hide'], false, 1],
  ['it opens again', [...opened, 'hide', 'rest', 'show', 'layout'], true, 1],
] as const)('%s', async (_, steps, isOpen, closings) => {
  const { play, outcome } = mountSheet();
  await play(...steps, 'rest');
  expect(outcome()).toEqual({ isOpen, closings });
  if (isOpen) expect(screen.getByTestId('sheet')).toHaveAnimatedStyle({ transform: [{ translateY: 0 }] });
});

test.each([
  [190, 0, true],
  [210, 0, false],
  [100, 1000, false],
  [300, -1000, true],
])('a 600-high sheet released at %d with speed %d stays open: %s', async (translationY, velocityY, isOpen) => {
  const { play, outcome } = mountSheet();
  await play(...opened);
  const moves = [{ state: State.BEGAN }, { state: State.ACTIVE }, { translationY }];
  fireGestureHandler(getByGestureTestId('drag'), [...moves, { state: State.END, translationY, velocityY }]);
  await play('rest');
  expect(outcome()).toEqual({ isOpen, closings: isOpen ? 0 : 1 });
});

test('a disabled backdrop does not close the sheet', async () => {
  const { play, outcome } = mountSheet({ disableBackdropPress: true });
  await play(...opened, 'backdrop', 'rest');
  expect(outcome().isOpen).toBe(true);
});
