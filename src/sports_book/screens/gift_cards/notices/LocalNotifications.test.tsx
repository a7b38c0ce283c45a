/*
 * Tests the notices from store to screen: a profile delta is received into the store, and the
 * tests read the texts and button labels that LocalNotifications then renders. The show function
 * does the whole arrangement, so a case needs only a record and its expected result. One table
 * covers what a notice displays, the other where its buttons lead.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { keyValueStore } from '@/common/device/keyValueStore';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { LocalNotificationsService } from '@/common/overlays/LocalNotificationsService';
import { AppSetUserAccountAction } from '@/store/actions/account';
import { type WireDeltaProfile, wireDeltaProfile, wireProfile } from '@test/fixtures/profile';
import { receive } from '@test/fixtures/store';
import { wireTransaction, wireUnfinishedOrder } from '@test/fixtures/wallet';
import { renderWithStore } from '@test/renderWithStore';

import { LocalNotifications } from './LocalNotifications';

type Records = Partial<WireDeltaProfile>;

const challenges = (total_amount_v3_xpoints: number): Records => ({
  d_51206_last_v2_completed_daily_challenge: { id: 1, type: 1, total_amount_v3_xpoints },
});
/**
 * The amount is in hundredths, so 250 reads as 2.50. The cases below expect a final balance of
 * 75.00 and a starting one reduced by the credit: 72.50 for 250, and -10.00 for 8500.
 */
const credit = (obtained_quarn_cash: number): Records => ({
  d_51251_last_transaction__4116_pending_qc_credit: wireTransaction({ obtained_quarn_cash }),
});
const failedOrder = (state_category: number): Records => ({
  d_51231_last_v3_purchase_error_order: wireUnfinishedOrder({ id: 77, state_category, state_code: 9 }),
});
const successWithoutCard: Records = { d_51232_last_v3_purchase_success_transaction: wireTransaction() };

/**
 * Collects the labels in render order, so comparing with an exact list also catches an extra
 * button. An empty list serves as the sign that no notice is open.
 */
const buttons = () => screen.queryAllByRole('button').map(({ props }) => props.accessibilityLabel);

/**
 * The order matters. Stored values are cleared before rendering, so nothing kept by an earlier
 * test reaches the queue, and sign-in comes before the profile. The check for no buttons then
 * proves that a received record waits until onAppInitialized is called.
 */
function show(records: Records) {
  jest.useFakeTimers();
  keyValueStore.clearAll();
  renderWithStore(<LocalNotifications />);
  act(AppSetUserAccountAction.dispatchSetProfileOnSuccessAuth);
  act(() => receive({ sb_user_profile: wireProfile(), sb_delta_user_profile: wireDeltaProfile(records) }));
  expect(buttons()).toEqual([]);
  act(LocalNotificationsService.onAppInitialized);
}

test.each<[Records, string[], string[]]>([
  [challenges(0), ['Congratulations !', 'All challenges completed !'], ['Done']],
  [challenges(1234), ['You completed all challenges and earned a total of', '1,234'], ['Done']],
  [credit(250), ['YOU RECEIVED 2.50 QUARN CASH', '72.50', '75.00'], ['Collect']],
  [credit(8500), ['-10.00', '75.00'], ['Collect']],
  [failedOrder(30316), ['Phone Number Not Verified'], ['Verify Phone Number', 'Contact Us', 'Close']],
  [failedOrder(30317), ['Payment Declined', 'Order ID: 77, Error Code: 9'], ['Contact Us', 'Close']],
  [successWithoutCard, ['Successful Order'], ['Wallet']],
])('notice %#: its texts and buttons, once the splash screen has gone', (records, texts, labels) => {
  show(records);
  for (const text of texts) screen.getByText(text);
  expect(buttons()).toEqual(labels);
});

test.each<[string, Records, unknown[]]>([
  ['Verify Phone Number', failedOrder(30316), ['VerifyPhoneNumberScreen', { mode: 0 }]],
  ['Contact Us', failedOrder(30311), ['ContactUsScreen']],
  ['Wallet', successWithoutCard, ['PROFILE', { shouldOpenWallet: true }]],
])('"%s" closes the notice and opens its screen', (label, records, route) => {
  // Spying again on a method that is already spied on returns the same mock, so without mockClear
  // the exact comparison below could also see the routes of earlier rows.
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockClear();
  show(records);
  fireEvent.press(screen.getByLabelText(label));
  expect(buttons()).toEqual([]);
  expect(navigate.mock.calls).toEqual([route]);
});
