import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';

import { Text } from '@/ui/text/Text';

import { PortalProvider } from './Portal';
import { type ModalHandle, PortalModal } from './PortalModal';

jest.unmock('@/ui/hooks/useNewLayer');
jest.useFakeTimers();

/** A number is a wait in milliseconds. */
type Step = 'show' | 'hide' | 'backdrop' | number;

function play(steps: readonly Step[], disableDismiss = false) {
  const modal = createRef<ModalHandle>();
  const events: string[] = [];
  render(
    <PortalProvider>
      <PortalModal
        ref={modal}
        disableDismiss={disableDismiss}
        onShow={() => events.push('shown')}
        onClose={() => events.push('closed')}
      >
        <Text>content</Text>
      </PortalModal>
    </PortalProvider>,
  );
  for (const step of steps) {
    if (typeof step === 'number') act(() => jest.advanceTimersByTime(step));
    else if (step === 'backdrop')
      fireEvent.press(screen.getByTestId('PortalModal.backdrop', { includeHiddenElements: true }));
    else act(() => modal.current?.[step]());
  }
  return { isOpen: !!screen.queryByText('content'), events };
}

test.each<[string, Step[], boolean, string[]]>([
  ['stays while it fades out', ['show', 400, 'hide', 200], true, ['shown']],
  ['closes by its backdrop', ['show', 400, 'backdrop', 400], false, ['shown', 'closed']],
  ['takes no press before it can have been seen', ['show', 300, 'backdrop', 400], true, ['shown']],
  ['is new again with each show', ['show', 400, 'show', 300, 'backdrop', 400], true, ['shown']],
  ['is turned round by a show during the fade-out', ['show', 400, 'hide', 200, 'show', 400], true, ['shown', 'shown']],
  ['closes on a hide right after the show', ['show', 'hide', 400], false, ['closed']],
  ['ignores a hide while closed', ['hide', 400, 'show', 400, 'hide', 400, 'hide', 400], false, ['shown', 'closed']],
])('the modal %s', (_, steps, isOpen, events) => {
  expect(play(steps)).toEqual({ isOpen, events });
});

test('dismissing by the backdrop can be disabled', () => {
  expect(play(['show', 400, 'backdrop', 400], true).isOpen).toBe(true);
});
