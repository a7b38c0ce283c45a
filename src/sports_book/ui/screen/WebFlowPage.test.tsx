import { fireEvent, render, screen } from '@testing-library/react-native';

import { WebFlowPage } from './WebFlowPage';

jest.mock('@/common/device/WebPage', () => ({ WebPage: 'WebPage' }));

test('the first URL with a marker ends the flow; one that carries its return URL encoded does not', () => {
  const onEnd = jest.fn();
  render(<WebFlowPage url="https://vendor.example" endMarkers={['u/paid', 'u/done']} onEnd={onEnd} />);
  const [page] = screen.root.findAll((node) => String(node.type) === 'WebPage');
  for (const url of [
    'https://vendor.example/start?return_url=https%3A%2F%2Fquarn.example%2Fu%2Fdone',
    'https://quarn.example/#/u/done?status=1',
    'https://quarn.example/#/u/done?status=1',
    'https://quarn.example/u/paid',
  ]) {
    fireEvent(page!, 'navigate', url);
  }
  expect(onEnd.mock.calls).toEqual([['https://quarn.example/#/u/done?status=1']]);
});
