import { fireEvent, render, screen } from '@testing-library/react-native';

import { WebFlowPage } from './WebFlowPage';

jest.mock('@/common/device/WebPage', () => ({ WebPage: 'WebPage' }));

test('the first URL that contains a marker, even in its query, ends the flow; later URLs do not end it again', () => {
  const onEnd = jest.fn();
  render(<WebFlowPage url="https://a.example" endMarkers={['u/paid', 'u/done']} onEnd={onEnd} />);
  for (const path of ['start', 'next?to=u/done', 'next?to=u/done', 'u/paid']) {
    fireEvent(screen.root, 'navigate', `https://a.example/${path}`);
  }
  expect(onEnd.mock.calls).toEqual([['https://a.example/next?to=u/done']]);
});
