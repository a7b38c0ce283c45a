import { act, fireEvent, screen } from '@testing-library/react-native';

import { RootNavigation } from '@/common/navigation/RootNavigation';
import type { RouteParams } from '@/common/navigation/routes';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { AppStore } from '@/store/AppStore';
import { wireProfile } from '@test/fixtures/profile';
import { receive } from '@test/fixtures/store';
import { renderWithStore } from '@test/renderWithStore';

import { FiservPaymentScreen } from './FiservPaymentScreen';

jest.mock('@/common/device/WebPage', () => ({ WebPage: 'WebPage' }));

const PAGE = 'https://pay.example/new';
const COMPLETION = 'https://core.example/u/fiserv/opiv_probe';
const FAILED = 'PRIZE REDEMPTION REQUEST UNSUCCESSFUL';

const open = (params: RouteParams<'FiservPaymentScreen'>) =>
  renderWithStore(<FiservPaymentScreen route={{ params }} />);
const page = () => screen.root.findAll((node) => String(node.type) === 'WebPage')[0];

afterEach(() => jest.restoreAllMocks());

test.each([
  ['fiservBank', `${PAGE}?id=1`, 'New Bank Transfer', `${PAGE}?id=1&page_type=ach`],
  ['fiservCard', PAGE, 'New Debit Card', `${PAGE}?page_type=debit`],
  ['fiservCard', '', 'Go Back', undefined],
] as const)('%s at "%s" shows "%s" and loads %s', (provider, redirectUri, text, url) => {
  open({ provider, redirectUri });
  expect(screen.getByText(text)).toBeTruthy();
  expect(page()?.props.url).toBe(url);
});

test.each([
  ['33733&status_description=Fine', 'PRIZE REDEMPTION REQUEST', expect.stringContaining('allow 1-5 business days')],
  ['33719&status_description=Cancelled+by+user', `${FAILED} [33719]`, 'Cancelled by user'],
  ['33703', `${FAILED} [33703]`, 'The verification process has been interrupted.'],
  ['33741&status_description=50%', `${FAILED} [33741]`, '50%'],
  ['33711&status_description=Wait+%7B0%7D+days', `${FAILED} [33711]`, 'Wait 5 days'],
])('the page waits for a status, and reports %s once', (query, title, message) => {
  const refresh = jest.spyOn(PrivateCoreApi, 'safeBackgroundRefreshUserProfile').mockImplementation();
  const navigate = jest.spyOn(RootNavigation, 'navigate');
  open({ provider: 'fiservCard', redirectUri: PAGE });
  act(() => void receive({ sb_user_profile: wireProfile() }));
  const visit = (...urls: string[]) => urls.forEach((url) => fireEvent(page()!, 'navigate', url));

  visit(`${PAGE}?status_code=33733`, COMPLETION, `${COMPLETION}?status_code=`);
  expect(navigate).not.toHaveBeenCalled();

  visit(`${COMPLETION}?status_code=${query}`, `${COMPLETION}?status_code=33759`);
  expect(AppStore.staticGetState().coreAppUI).toMatchObject({ modalDialogTitle: title, modalDialogMessage: message });
  expect(refresh).toHaveBeenCalledTimes(1);
  expect(navigate.mock.calls).toEqual([['HomeScreenTabs']]);
});
