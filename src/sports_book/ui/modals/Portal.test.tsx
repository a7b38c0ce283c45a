import { render, screen } from '@testing-library/react-native';

import { Text } from '@/ui/text/Text';

import { Portal, PortalProvider } from './Portal';

const app = (isOpen: boolean) => (
  <PortalProvider>
    <Text>content</Text>
    {isOpen && (
      <Portal>
        <Text>overlay</Text>
      </Portal>
    )}
  </PortalProvider>
);

test('a screen reader finds the content only while no overlay covers it', () => {
  render(app(true));
  expect(screen.queryByText('overlay')).not.toBeNull();
  expect(screen.queryByText('content')).toBeNull();

  screen.rerender(app(false));
  expect(screen.queryByText('content')).not.toBeNull();
});
