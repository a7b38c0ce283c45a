import { act, fireEvent, screen } from '@testing-library/react-native';

import { DevConstants } from '@/common/config/DevConstants';
import { DevInfoModalService } from '@/common/overlays/DevInfoModalService';
import { PersistentStorage } from '@/common/storage/PersistentStorage';
import { AppProfileInfo } from '@/screens/account_access/shared/AppProfileInfo';
import { AppProfileUtils } from '@/server/api/AppProfileUtils';
import { devProfile } from '@/server/api/profiles/AppProfile';
import { PublicCoreApi } from '@/server/api/PublicCoreApi';
import { StatsNetwork } from '@/server/api/StatsNetwork';
import { AppSetUserAccountAction } from '@/store/actions/account';
import { buildValues } from '@test/buildValues';
import { renderWithStore } from '@test/renderWithStore';

import { DevDeviceHeightContextProvider } from './device_height/DevDeviceHeightContextProvider';
import { DevInfoModal } from './DevInfoModal';

jest.useFakeTimers();

beforeEach(() => {
  jest.restoreAllMocks();
  Object.assign(buildValues, { ENV: 'development', DEFAULT_SERVER_CODE: '' });
  PersistentStorage.setSavedAppProfiles('');
});

async function open() {
  renderWithStore(<DevInfoModal />);
  await act(async () => DevInfoModalService.show());
}

const press = (role: 'button' | 'switch', name: string) =>
  act(async () => fireEvent.press(screen.getByRole(role, { name })));

const type = (label: RegExp, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

test.each([
  ['development', true],
  ['staging', false],
  ['production', false],
])('with a stored frame, a %s build shows the badge, the page and the frame: %s', async (ENV, isShown) => {
  Object.assign(buildValues, { ENV });
  jest.replaceProperty(DevConstants as unknown as { _isDevMode: boolean }, '_isDevMode', ENV === 'development');
  PersistentStorage.setDevDeviceHeightEnabled(true);
  PersistentStorage.setDevDeviceHeight(60);

  renderWithStore(
    <DevDeviceHeightContextProvider>
      <AppProfileInfo />
      <DevInfoModal />
    </DevDeviceHeightContextProvider>,
  );
  expect(screen.getByTestId('DevDeviceHeight.frame')).toHaveStyle(isShown ? { height: '60%' } : { flex: 1 });
  expect(!!screen.queryByText(/Selected Profile/)).toBe(isShown);
  await act(async () => DevInfoModalService.show());
  expect(!!screen.queryByText('Dev Info')).toBe(isShown);
  expect(!!screen.queryAllByText(/./, { includeHiddenElements: true }).length).toBe(isShown);
});

test.each([
  ['', 'PROFILE CHANGE IS ALLOWED ONLY FOR NON-AUTHENTICATED USERS.'],
  ['dev', /^APP IS RAN WITH A DEFAULT APP PROFILE: dev\. /],
])('a player cannot change the profile (default server "%s")', async (DEFAULT_SERVER_CODE, warning) => {
  Object.assign(buildValues, { DEFAULT_SERVER_CODE });
  await open();
  act(() => AppSetUserAccountAction.dispatchSetProfileOnSuccessAuth());
  screen.getByText(warning);
  expect(screen.queryByText('Add New Profile')).toBeNull();
});

test('the form shows every error at once, and a valid profile is stored, selected and pinged', async () => {
  const pinged: string[] = [];
  jest
    .spyOn(PublicCoreApi, 'safeBackgroundPingRequest')
    .mockImplementation(async () => void pinged.push(AppProfileUtils.coreServerBaseUrl));
  Object.assign(buildValues, { APP_OAUTH_CLIENT_ID_DEV: 'development client' });
  await open();
  await press('button', 'Add New Profile');
  type(/^Network delay/, '3.5');
  await press('button', 'Save');
  screen.getByText('This field is required.');
  screen.getByText('Field can contain numbers only');
  expect(AppProfileUtils.getSavedAppProfiles()).toEqual([]);

  type(/^Visual Name/, ' second ');
  type(/^Base Core URL/, 'http://second.test/ ');
  type(/^Network delay/, '3');
  await press('switch', 'Should Core use prod credentials');
  await press('button', 'Save');
  expect(AppProfileUtils.getSavedAppProfiles()).toMatchObject([
    { visualName: 'second', inject_network_delay_in_millis: 3000, client_id: devProfile().client_id },
  ]);
  expect(pinged).toEqual(['http://second.test/']);
  expect(screen.getByRole('combobox')).toHaveAccessibilityValue({ text: 'second' });
  expect(screen.queryByText('Save')).toBeNull();
});

test('a strip replaces the page and follows the counters, and only what shows has a timer', async () => {
  const started = jest.spyOn(globalThis, 'setInterval');
  const cleared = jest.spyOn(globalThis, 'clearInterval');
  const runningPeriods = () =>
    started.mock.calls
      .filter((_, call) => !cleared.mock.calls.some(([timer]) => timer === started.mock.results[call]?.value))
      .map(([, millis]) => millis);
  await open();
  expect(runningPeriods()).toEqual([500, 500]);

  await press('switch', 'Is Legacy Public Feed Mode Enabled ?');
  expect(screen.queryByText('Dev Info')).toBeNull();
  StatsNetwork.counter_requests_total = 4711;
  act(() => jest.advanceTimersByTime(150));
  fireEvent.press(screen.getByText('4711'));
  screen.getByText('Last Roundtrip');
  expect(runningPeriods()).toEqual([150]);

  await press('switch', 'Statistics');
  await press('button', 'Back');
  expect(runningPeriods()).toEqual([]);
});
