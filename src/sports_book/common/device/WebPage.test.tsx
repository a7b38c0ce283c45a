/*
 * Tests the phone version of `WebPage` from outside, by running the script it injects against a
 * fake window and by firing the web view's events at the rendered root.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

// A plain host element takes the web view's place, so its props and event handlers can be reached
// through `screen.root`.
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
// Without the extension, tests get the browser's version.
const { WebPage } = jest.requireActual<typeof import('./WebPage')>('./WebPage.tsx');

test("on a phone, only the page's own messages reach the app, once, as text and with their origin", () => {
  const origin = 'https://creator.example';
  const onMessage = jest.fn();
  render(<WebPage url={`${origin}/start`} postAfterLoad="hello" onMessage={onMessage} />);

  const listeners: ((event: object) => void)[] = [];
  const window = {
    addEventListener: (_: string, listener: (event: object) => void) => listeners.push(listener),
    ReactNativeWebView: {
      // The URL has a path and a query, but the app must receive the bare origin.
      postMessage: (data: string) => fireEvent(screen.root, 'message', { nativeEvent: { data, url: `${origin}/a?b` } }),
    },
  };
  // The script's `window` and `location` become parameters. Both runs share one window, so a
  // repeated injection must not deliver a message twice.
  const inject = () => new Function('window', 'location', screen.root.props.injectedJavaScript)(window, { origin });
  inject();
  inject();
  for (const event of [
    { origin, data: 'hello' },
    { origin: 'https://ads.example', data: 'forged' },
    { origin, data: 'done' },
    { origin, data: { id: 1 } },
  ]) {
    for (const listener of listeners) listener(event);
  }

  // "hello" is missing because it is the page's own `postAfterLoad` text, and "forged" because its
  // origin differs. The object arrives as JSON.
  expect(onMessage.mock.calls).toEqual([
    ['done', origin],
    ['{"id":1}', origin],
  ]);
});

test.each([
  ['error', {}, 1],
  ['httpError', { statusCode: 504 }, 1],
  // The URL that ends a flow need not have a page.
  ['httpError', { statusCode: 404 }, 0],
])('on a phone, %s %j reports %i load failures', (event, nativeEvent, failures) => {
  const onLoadFailure = jest.fn();
  render(<WebPage url="https://terms.example" onLoadFailure={onLoadFailure} />);
  fireEvent(screen.root, event, { nativeEvent });
  expect(onLoadFailure).toHaveBeenCalledTimes(failures);
});
