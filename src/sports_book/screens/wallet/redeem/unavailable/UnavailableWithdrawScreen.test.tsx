import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { AppContexts } from '@/app/AppContexts';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { AppStore } from '@/store/AppStore';
import { connectApp } from '@test/connectApp';
import { wireProfile } from '@test/fixtures/profile';
import { receive } from '@test/fixtures/store';
import { button, wait } from '@test/screenSteps';

import { UnavailableWithdrawScreen } from './UnavailableWithdrawScreen';

const PENDING = { d_51072_withdraw__locked_count: 1, d_51071_withdraw__locked_amount: 7500 };
const DATES = { last_withdraw_visual_date: '2025-01-06', next_withdraw_min_visual_date: '2025-01-08' };

const Tabs = createBottomTabNavigator();
const Blank = () => null;
const currentRoute = () => RootNavigation.getCurrentRoute()?.name;

async function open(profile: Parameters<typeof wireProfile>[0]) {
  const { calls } = await connectApp({ events: 0 });
  receive({ sb_user_profile: wireProfile(profile) });
  render(
    <AppContexts>
      <Tabs.Navigator tabBar={Blank} backBehavior="history" screenOptions={{ headerShown: false }}>
        <Tabs.Screen name="Home" component={Blank} />
        <Tabs.Screen name="Wallet" component={Blank} />
        <Tabs.Screen name="Unavailable" component={UnavailableWithdrawScreen} />
      </Tabs.Navigator>
    </AppContexts>,
  );
  await wait(500);
  for (const route of ['Wallet', 'Unavailable']) act(() => RootNavigation.navigationRef.navigate(route));
  await wait(500);
  return () => calls.flatMap(({ body }) => /"cancel_withdraw_data":(\{.*?\})/.exec(body)?.[1] ?? []);
}

const parts = {
  wait: /available in \d days$/,
  lastDate: /every 2 calendar days\. Your last prize redemption was made on Monday, January 6, 2025\.$/,
  nextDate: /another prize redemption on:\sWednesday, January 8, 2025$/,
  pending: 'You have a pending prize redemption for $75.00',
  blocked: /^You can not request another/,
  cancel: 'Cancel Prize Redemption',
  brokenDate: /Invalid Date|made on\s*\.?$|redemption on:\s*$/,
};

test.each([
  [{ ...DATES, next_withdraw_days_left: 5 }, ['wait', 'lastDate', 'nextDate']],
  [{ ...DATES, ...PENDING }, ['nextDate', 'pending', 'blocked', 'cancel']],
  [{ ...DATES, ...PENDING, next_withdraw_days_left: 3 }, ['wait', 'lastDate', 'nextDate', 'pending', 'cancel']],
  [{ next_withdraw_days_left: 5, last_withdraw_visual_date: '', next_withdraw_min_visual_date: 'soon' }, ['wait']],
])('%j shows %j', async (profile, expected) => {
  await open(profile);
  expect(Object.entries(parts).flatMap(([name, text]) => (screen.queryByText(text) ? [name] : []))).toEqual(expected);
});

describe('cancelling', () => {
  async function ask() {
    const sent = await open(PENDING);
    fireEvent.press(button('Cancel Prize Redemption'));
    await wait(400);
    return sent;
  }

  test('"Back" sends nothing', async () => {
    const sent = await ask();
    fireEvent.press(screen.getByText('Back'));
    await wait(500);
    expect([sent(), currentRoute(), screen.queryByText('Confirm')]).toEqual([[], 'Unavailable', null]);
  });

  test('"Confirm" sends the pending amount once and goes back once, however often it is pressed', async () => {
    const sent = await ask();
    const confirm = button('Confirm');
    fireEvent.press(confirm);
    fireEvent.press(confirm);
    await wait(500);
    expect([sent(), currentRoute()]).toEqual([['{"amount_in_cents":7500}'], 'Wallet']);
  });

  test('a refusal is reported, and the screen closes all the same', async () => {
    // Only the app's profile has the redemption, as when it was paid a moment ago.
    await ask();
    fireEvent.press(button('Confirm'));
    await wait(500);
    expect(AppStore.staticGetState().coreAppUI.modalDialogMessage).toContain('no longer pending');
    expect(currentRoute()).toBe('Wallet');
  });

  test('the reply closes no other screen if the user has already left', async () => {
    await ask();
    fireEvent.press(button('Confirm'));
    act(() => RootNavigation.goBack());
    await wait(500);
    expect(currentRoute()).toBe('Wallet');
  });
});
