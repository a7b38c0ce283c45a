import { fireEvent, render, screen } from '@testing-library/react-native';

import { WebFlowPage } from './WebFlowPage';

jest.mock('@/common/device/WebPage', () => ({ WebPage: 'WebPage' }));

test('the first URL with a marker in its path ends the flow; one that only carries its return URL does not', () => {
  const onEnd = jest.fn();
  render(<WebFlowPage url="https://vendor.example" endMarkers={['u/paid', 'u/done']} onEnd={onEnd} />);
  const [page] = screen.root.findAll((node) => String(node.type) === 'WebPage');
  for (const url of [
    'https://vendor.example/start?return_url=https://quarn.example/u/done',
    'https://vendor.example/start#/u/done',
    'https://vendor.example/start/https%3A%2F%2Fquarn.example%2Fu%2Fdone',
    'https://vendor.eu/done',
    'about:blank/u/done',
    'u/done',
    'https://quarn.example/u/done/7?status=1&next=/u/paid',
    'https://quarn.example/u/done/7?status=1&next=/u/paid',
    'https://quarn.example/u/paid',
  ]) {
    fireEvent(page!, 'navigate', url);
  }
  expect(onEnd.mock.calls).toEqual([['https://quarn.example/u/done/7?status=1&next=/u/paid']]);
});
