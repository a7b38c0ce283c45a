import { fireEvent, render, screen } from '@testing-library/react-native';

import { WebPage } from '@/common/device/WebPage';
import { connectApp } from '@test/connectApp';
import { wait } from '@test/screenSteps';

import { TermsOfUseAcceptanceScreen } from './TermsOfUseAcceptanceScreen';
import { phones } from '../../../../local_server/accounts/people';

jest.mock('@/common/device/WebPage', () => ({ WebPage: () => null }));

async function openPage() {
  await wait(100);
  return screen.UNSAFE_getByType(WebPage);
}

test('a page that does not load can be refreshed, with a new session', async () => {
  await connectApp({ phone: phones.needsTerms });
  render(<TermsOfUseAcceptanceScreen />);
  const first = await openPage();
  const { url } = first.props;

  fireEvent(first, 'loadFailure');
  fireEvent.press(screen.getByText('Refresh'));
  expect((await openPage()).props.url).not.toBe(url);
});
