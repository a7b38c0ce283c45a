import { act, screen } from '@testing-library/react-native';

import { AppUIHideModalProgressIndicator, AppUIShowModalProgressIndicator } from '@/store/actions/appUI';
import { mockBackButton } from '@test/mockBackButton';
import { renderWithStore } from '@test/renderWithStore';

import { LoadingModal } from './LoadingModal';

jest.mock('@/common/device/onBackButton');
jest.useFakeTimers();

const show = (mode: number) => () => AppUIShowModalProgressIndicator.dispatchShowModalProgressIndicator(mode);
const hide = AppUIHideModalProgressIndicator.dispatchHideModalProgressIndicator;
const wait = (millis: number) => () => jest.advanceTimersByTime(millis);

function seen() {
  if (screen.queryByTestId('LoadingModal.spinner.wrapper')) return 'spinner';
  return screen.queryByTestId('LoadingModal.backdrop') ? 'blocker' : 'nothing';
}

test.each([
  ['mode 0', 'spinner', [show(0)]],
  ['mode -1, however long', 'blocker', [show(-1), wait(60_000)]],
  ['mode 2000, before its time', 'blocker', [show(2000), wait(1999)]],
  ['mode 2000, at its time', 'spinner', [show(2000), wait(2000)]],
  ['a new showing, at the time of the last', 'blocker', [show(2000), wait(1500), hide, show(2000), wait(1999)]],
  ['a second show while visible', 'blocker', [show(-1), show(0), wait(100)]],
  ['the first hide after two shows', 'nothing', [show(0), show(0), hide]],
])('%s shows: %s', (_, expected, steps) => {
  renderWithStore(<LoadingModal />);
  for (const step of steps) act(() => void step());
  expect(seen()).toBe(expected);
});

test("Android's back button does nothing until the operation has ended", () => {
  const isBackConsumed = mockBackButton();
  renderWithStore(<LoadingModal />);
  act(() => void show(2000)());
  expect(isBackConsumed()).toBe(true);
  act(() => void hide());
  expect(isBackConsumed()).toBe(false);
});
