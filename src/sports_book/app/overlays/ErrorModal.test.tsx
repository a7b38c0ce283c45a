import { act, fireEvent, screen } from '@testing-library/react-native';

import { exitApp } from '@/common/device/exitApp';
import { QuarnException } from '@/common/errors/QuarnException';
import { AppUIShowModalDialogAction as Dialog } from '@/store/actions/appUI';
import { mockBackButton } from '@test/mockBackButton';
import { renderWithStore } from '@test/renderWithStore';

import { ErrorModal } from './ErrorModal';

jest.mock('@/common/device/exitApp', () => ({ exitApp: jest.fn() }));
jest.mock('@/common/device/onBackButton');
jest.useFakeTimers();

const isBackConsumed = mockBackButton();
const pressOk = () => fireEvent.press(screen.getByTestId('ErrorModal.Button'));
const finishFade = () => act(() => jest.advanceTimersByTime(400));

beforeEach(() => {
  jest.clearAllMocks();
  renderWithStore(<ErrorModal />);
});

test('"OK" acts once, for the latest dialog, which keeps its text while it fades', () => {
  const [earlier, later] = [jest.fn(), jest.fn()];
  act(() => Dialog.dispatchShowInfoDialog('Earlier', 'one', earlier));
  act(() => Dialog.dispatchShowInfoDialog('', 'two', later));
  expect(screen.queryByRole('header')).toBeNull();
  pressOk();
  pressOk();
  expect(screen.getByText('two')).toBeTruthy();
  finishFade();
  expect(screen.queryByText('two')).toBeNull();
  expect([earlier.mock.calls.length, later.mock.calls.length]).toEqual([0, 1]);
  expect(exitApp).not.toHaveBeenCalled();
});

test('a dialog shown while the previous one fades out stays open', () => {
  act(() => Dialog.dispatchShowErrorDialog('First', 'one'));
  finishFade();
  pressOk();
  act(() => jest.advanceTimersByTime(200));
  act(() => Dialog.dispatchShowErrorDialog('Second', 'two'));
  finishFade();
  expect(screen.getByText('two')).toBeTruthy();
});

test('"OK" on a session error exits the app', () => {
  act(() => Dialog.dispatchShowErrorDialogForException(new QuarnException(1901, 'Expired'), 'test'));
  pressOk();
  expect(exitApp).toHaveBeenCalledTimes(1);
});

test("Android's back button does nothing until the dialog has closed", () => {
  act(() => Dialog.dispatchShowInfoDialog('', 'Submitted'));
  expect(isBackConsumed()).toBe(true);
  finishFade();
  pressOk();
  finishFade();
  expect(isBackConsumed()).toBe(false);
});
