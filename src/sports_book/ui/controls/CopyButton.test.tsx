import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { setClipboardText } from '@/common/device/clipboard';
import { wait } from '@test/screenSteps';

import { CopyButton } from './CopyButton';

jest.mock('@/common/device/clipboard', () => ({ setClipboardText: jest.fn() }));

const label = () => screen.getByRole('button').props.accessibilityLabel;
const press = () => act(async () => fireEvent.press(screen.getByRole('button')));

beforeEach(() => {
  jest.useFakeTimers();
  jest.mocked(setClipboardText).mockReset().mockResolvedValue(true);
});

test.each([
  [false, ' 6041 2208\t77'],
  [true, '6041220877'],
])('with trim %s it copies "%s", and a second press does not prolong "Copied"', async (trim, copied) => {
  render(<CopyButton value={' 6041 2208\t77'} trim={trim} />);
  await press();
  await wait(2000);
  await press();
  expect([label(), jest.mocked(setClipboardText).mock.calls]).toEqual(['Copied', [[copied], [copied]]]);
  await wait(1000);
  expect(label()).toBe('Copy');
});

test('a copy that the device refuses is not reported as a success', async () => {
  jest.mocked(setClipboardText).mockResolvedValue(false);
  const onCopySuccess = jest.fn();
  render(<CopyButton value="code" onCopySuccess={onCopySuccess} />);
  await press();
  expect([label(), onCopySuccess.mock.calls]).toEqual(['Copy', []]);
});
