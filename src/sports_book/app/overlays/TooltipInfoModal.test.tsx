import { act, fireEvent, screen } from '@testing-library/react-native';

import { type TooltipInfo, TooltipInfoModalService } from '@/common/overlays/TooltipInfoModalService';
import { AppUtils } from '@/store/AppUtils';
import { renderWithStore } from '@test/renderWithStore';

import { TooltipInfoModal } from './TooltipInfoModal';

const HEIGHT = 100;
const bubble = () => screen.queryByTestId('TooltipInfoModal');

function show(y: number, info: TooltipInfo = { text: 'Pending cash' }) {
  act(() => TooltipInfoModalService.onShow({ current: { measureInWindow: (done) => done(50, y, 14, 14) } }, info));
  fireEvent(bubble()!, 'layout', { nativeEvent: { layout: { height: HEIGHT } } });
}

beforeEach(() => void renderWithStore(<TooltipInfoModal />));

test('the bubble is below its anchor unless it would reach the tab bar, and a press closes it', () => {
  const lowest = AppUtils.deviceHeight - 60 - HEIGHT - 30;
  show(lowest + 1);
  expect(bubble()).toHaveStyle({ top: lowest + 1 - HEIGHT - 15 });
  fireEvent.press(screen.getByText('Pending cash'));
  expect(bubble()).toBeNull();
  show(lowest);
  expect(bubble()).toHaveStyle({ top: lowest + 30 });
});

test('a link closes the bubble', () => {
  const onPress = jest.fn();
  show(0, { text: 'Progress', link: { label: 'Learn More', onPress } });
  fireEvent.press(screen.getByRole('link'));
  expect([bubble(), onPress.mock.calls.length]).toEqual([null, 1]);
});
