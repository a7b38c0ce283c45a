import { act, screen } from '@testing-library/react-native';
import { createRef, useImperativeHandle, useState } from 'react';

import { AppUIHideModalProgressIndicator, AppUIShowModalProgressIndicator } from '@/store/actions/appUI';
import { AppSelectors } from '@/store/selectors/AppSelectors';
import { Text } from '@/ui/text/Text';
import { renderWithStore } from '@test/renderWithStore';

import { LazyOverlay } from './LazyOverlay';

const ref = createRef<{ add(word: string): void; clear(): void }>();

function Words() {
  const [words, setWords] = useState('');
  useImperativeHandle(ref, () => ({ add: (word) => setWords((old) => old + word), clear: () => setWords('') }));
  return <Text testID="words">{words}</Text>;
}

test('the first call mounts the overlay, which receives every call once and in order', () => {
  const body = jest.fn(() => <Words />);
  renderWithStore(<LazyOverlay serviceRef={ref}>{body}</LazyOverlay>);
  expect(body).not.toHaveBeenCalled();

  act(() => {
    ref.current?.add('a');
    ref.current?.clear();
    ref.current?.add('b');
  });
  act(() => ref.current?.add('c'));
  expect(screen.getByTestId('words').props.children).toBe('bc');

  screen.unmount();
  expect(ref.current).toBeNull();
});

test('an overlay that the store controls stays mounted once it was needed', () => {
  renderWithStore(
    <LazyOverlay when={(state) => AppSelectors.coreAppUI(state).isModalProgressIndicatorVisible}>
      {() => <Words />}
    </LazyOverlay>,
  );
  expect(screen.queryByTestId('words')).toBeNull();

  act(() => AppUIShowModalProgressIndicator.dispatchShowModalProgressIndicator(0));
  act(() => AppUIHideModalProgressIndicator.dispatchHideModalProgressIndicator());
  expect(screen.queryByTestId('words')).not.toBeNull();
});
