import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type ComponentProps, createRef } from 'react';
import { Linking } from 'react-native';

import { QuarnException } from '@/common/errors/QuarnException';
import { DataBIFResponse } from '@/model/protocol/DataBIFResponse';
import { DefaultBIFResponse } from '@/model/protocol/DefaultBIFResponse';
import { Text } from '@/ui/text/Text';

import type { RequestResult } from './errorParams';
import { type LoadingContainerHandle, RegularLoadingContainer } from './RegularLoadingContainer';

const ok = { error: null };
const refused = (errorCode: number) => ({ error: { errorCode, errorMessage: 'No.', errorSource: null } });

async function show(props: ComponentProps<typeof RegularLoadingContainer<RequestResult>>) {
  const container = createRef<LoadingContainerHandle>();
  render(
    <RegularLoadingContainer ref={container} {...props}>
      <Text>content</Text>
    </RegularLoadingContainer>,
  );
  await act(async () => {});
  return () => container.current?.handleRequest();
}

const press = (label: string) => act(async () => fireEvent.press(screen.getByRole('button', { name: label })));

test.each<[string, () => Promise<RequestResult>, string]>([
  ['a reply', async () => ok, 'content'],
  ['an operation that ended at a step', async () => DefaultBIFResponse.create_for_resultCode(7), 'content'],
  ['no result', async () => undefined, 'Network Error'],
  ['a refused request', async () => refused(30001), 'Response [30001]'],
  [
    'a failed operation',
    async () => DefaultBIFResponse.create_for_exception(new QuarnException(30002, '')),
    'Response [30002]',
  ],
  ['a bare result code', async () => DataBIFResponse.create_for_error_code(5), 'Internal error'],
  ['a request that raises', () => Promise.reject(new TypeError('broken')), 'Internal error'],
])('renders the matching state after %s', async (_, onRequest, text) => {
  await show({ onRequest });
  expect(screen.getByText(text)).toBeTruthy();
});

test('"Refresh" runs onRefresh, however often it fails', async () => {
  const onRefresh = jest.fn().mockResolvedValueOnce(refused(30001)).mockResolvedValueOnce(ok);
  await show({ onRequest: async () => refused(30001), onRefresh });
  await press('Refresh');
  await press('Refresh');
  expect(screen.getByText('content')).toBeTruthy();
});

test.each([23002, 30040])('code %i opens the app store instead of retrying', async (code) => {
  const openURL = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const onRequest = jest.fn(async () => refused(code));
  await show({ onRequest });
  await press('Update');
  expect(openURL).toHaveBeenCalledTimes(1);
  expect(onRequest).toHaveBeenCalledTimes(1);
});

test('only the latest request decides what is shown; each call resolves to its own result', async () => {
  const answers: ((result: RequestResult) => void)[] = [];
  const reload = await show({
    skipInitialRequest: true,
    onRequest: () => new Promise((resolve) => answers.push(resolve)),
  });
  expect(answers).toEqual([]);
  expect(screen.getByText('content')).toBeTruthy();

  const runs: unknown[] = [];
  await act(async () => void runs.push(reload(), reload(), reload()));
  await act(async () => answers[0]?.(ok));
  expect(screen.getByText('Loading...')).toBeTruthy();
  await act(async () => answers[2]?.(ok));
  await act(async () => answers[1]?.(refused(30001)));
  expect(screen.getByText('content')).toBeTruthy();
  expect(await Promise.all(runs)).toEqual([ok, undefined, ok]);
});

test('a failed background request shows no error', async () => {
  const onRequest = jest.fn(() => Promise.reject(new Error('broken')));
  await show({ isRequestBackground: true, onRequest });
  expect(onRequest).toHaveBeenCalledTimes(1);
  expect(screen.getByText('content')).toBeTruthy();
});
