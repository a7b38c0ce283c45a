/*
 * Runs the Shop against a local server and checks which page appears, how the purchase sheet
 * behaves and when the daily bundle can be claimed. Each test starts with openShop, which
 * connects, adjusts the profile if asked, renders the screen and then sets the currency mode. The
 * tests go on with presses and judge the result by what is on screen, by the recorded navigation
 * or by the Obtain_Bundle calls that reached the server.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { AppUIModesManager } from '@/common/AppUIModesManager';
import { AppUtilsCore } from '@/common/AppUtilsCore';
import { UIConstants } from '@/common/codes/AppEnumerations';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { MemoryStorage } from '@/common/storage/MemoryStorage';
import { PersistentStorage } from '@/common/storage/PersistentStorage';
import { AppUIShowModalDialogAction } from '@/store/actions/appUI';
import { CoreUpdateCurrencyMode } from '@/store/actions/currency';
import { AppUtils } from '@/store/AppUtils';
import { connectApp } from '@test/connectApp';
import type { WireProfile } from '@test/fixtures/profile';
import { receive } from '@test/fixtures/store';
import { Providers } from '@test/renderWithStore';
import { measureSheets, button, wait } from '@test/screenSteps';

import { CashierScreen } from './CashierScreen';
import { phones } from '../../../../local_server/accounts/people';
import { profileOf } from '../../../../local_server/accounts/profile';

const { CONST__331__CASH: CASH, CONST__333__QUARN_COINS: COINS } = UIConstants;
const XP_OPTION = /^Use My Experience Points/;

const Stack = createNativeStackNavigator();
const radio = (name: RegExp) => screen.getByRole('radio', { name });
const isSheetOpen = () => !!screen.queryByTestId('sheet');

/**
 * Measures the sheets and lets three seconds pass after the press, so that what it started can
 * settle. Tests that look at a moment in between, or press twice in a row, use fireEvent.press
 * directly.
 */
async function press(element: Parameters<typeof fireEvent.press>[0]) {
  fireEvent.press(element);
  measureSheets();
  await wait(3000);
}
const pressBundle = (code: string) => press(screen.getByTestId(`bundle.${code}`));

/**
 * Leaving out the phone means the verified player, while null means a visitor, because a default
 * value replaces undefined but not null.
 */
interface Visit {
  readonly phone?: string | null;
  readonly mode?: typeof CASH | typeof COINS;
  readonly isAndroid?: boolean;
  readonly profile?: Partial<WireProfile>;
}

async function openShop({ phone = phones.verified, mode = CASH, isAndroid = false, profile }: Visit = {}) {
  jest.spyOn(AppUtilsCore, 'isPlatformAndroid', 'get').mockReturnValue(isAndroid);
  // Navigation is recorded and not carried out, so the Shop stays mounted and its stack needs no
  // other screens.
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockImplementation();
  const { server, calls } = await connectApp({ phone, events: 0 });
  if (phone && profile) {
    // The given fields override the server's profile, and the version goes up by one so that the
    // update counts as newer than the profile already received.
    const current = profileOf(server.accounts.ofPhone(phone), server);
    receive({ sb_user_profile: { ...current, ...profile, obj_version: current.obj_version + 1 } });
  }
  render(
    <Providers>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Shop" component={CashierScreen} />
        </Stack.Navigator>
      </NavigationContainer>
    </Providers>,
  );
  act(() => CoreUpdateCurrencyMode.dispatchUpdateCurrencyMode(mode));
  // A function, so that it counts the calls made up to the moment a test asks. Searching the
  // serialised body finds the name at whatever depth it sits.
  const obtains = () => calls.filter((call) => JSON.stringify(call.body).includes('Obtain_Bundle'));
  return { server, navigate, obtains };
}

// Restoring the mocks does not touch the access mode or the stored casino flag, which would carry
// over into the next test without their own reset.
afterEach(() => {
  jest.restoreAllMocks();
  AppUIModesManager.setLocalAppUIMode(null, null);
  PersistentStorage.setCasinoPromotionModalState(false);
});

describe('the page', () => {
  // One telltale element for each thing the page can show. The names found are compared with the
  // whole expected list, so a case also proves that the other marks are absent. Expected names
  // must follow the order of these keys.
  const marks = {
    coins: () => screen.queryByTestId('bundle.coins_199'),
    cash: () => screen.queryByTestId('bundle.cash_999'),
    verify: () => screen.queryByText('Verify My Account'),
    website: () => screen.queryByText('Continue on Website'),
    doubleBonus: () => screen.queryByTestId('DoubleBonusBanner'),
    freeCash: () => screen.queryByTestId('FreeQCBanner'),
    cover: () => screen.queryByText('Refreshing Data...'),
  };

  test.each<[string, Visit, string[]]>([
    ['a visitor in cash mode', { phone: null }, ['coins']],
    ['a player in coins mode', { mode: COINS }, ['coins', 'doubleBonus']],
    ['a verified player in cash mode', {}, ['cash', 'freeCash']],
    ['an unverified player in cash mode', { phone: phones.player }, ['verify']],
    ['a verified player on Android', { isAndroid: true }, ['website']],
    ['an open store purchase', { profile: { open_iap_purchases_count: 1 } }, ['cover']],
  ])('for %s', async (_, visit, expected) => {
    await openShop(visit);
    expect(Object.entries(marks).flatMap(([name, find]) => (find() ? name : []))).toEqual(expected);
  });

  // The ribbon is drawn last in a card, so the end anchor in the first two patterns rules out a
  // second ribbon after the expected one.
  test('a cash card shows its largest bonus and one ribbon', async () => {
    await openShop();
    expect(screen.getByTestId('bundle.cash_4999')).toHaveTextContent(/PROMOUp to 75\.00 Quarn Cash25%\sMORE$/);
    expect(screen.getByTestId('bundle.cash_19999')).toHaveTextContent(/PROMO200\.00 Quarn Cash2X$/);
    expect(screen.getByTestId('bundle.cash_499')).not.toHaveTextContent(/PROMO/);
  });

  test.each([
    [15003, CASH, 'cash_999', false],
    [15004, CASH, 'cash_999', false],
    [15001, CASH, 'cash_999', true],
    [15004, COINS, 'coins_199', true],
  ] as const)('in access mode %i and currency %i, %s opens the sheet: %s', async (access, mode, code, opens) => {
    await openShop({ mode });
    // The spy is set after the Shop has opened, so it counts only what the press causes. Each case
    // expects either an open sheet and no dialog, or one dialog and no sheet.
    const restriction = jest.spyOn(AppUIShowModalDialogAction, 'dispatchShowRestrictionInfoDialog');
    AppUIModesManager.setLocalAppUIMode(access, 'Not in this state.');
    await pressBundle(code);
    expect([isSheetOpen(), restriction.mock.calls.length]).toEqual([opens, opens ? 0 : 1]);
  });

  test('a visitor is sent to sign up by a bundle and by the daily bundle', async () => {
    const { navigate, obtains } = await openShop({ phone: null });
    await pressBundle('coins_199');
    await press(button('Claim Free'));
    await press(screen.getByText('Your Daily Quarn'));
    await press(button('Claim Now'));
    // Four presses must give exactly three navigations, all to sign-up, and no bundle may be
    // requested from the server.
    expect([navigate.mock.calls, isSheetOpen(), obtains()]).toEqual([Array(3).fill(['SignUpScreen']), false, []]);
  });

  test('a banned player is shown the pending page instead of a new verification', async () => {
    // The phone is that of the unverified player, and the overridden status alone changes where
    // the same button leads.
    const { navigate } = await openShop({ phone: phones.player, profile: { identity_verification_status: 7011 } });
    await press(button('Verify My Account'));
    expect(navigate.mock.calls).toEqual([['VerifyIdentityPendingScreen', { verificationMode: 3 }]]);
  });
});

describe('the purchase sheet', () => {
  test('keeps bonus and option between its pages, and starts afresh the next time', async () => {
    await openShop();
    await pressBundle('cash_4999');
    // The link is absent at first and is found once the bonus with 1.5x play-through is chosen.
    expect(screen.queryByText('Learn more')).toBeNull();
    await press(radio(/^60\.00 Quarn Cash, 1\.5x Play-Through/));
    await press(screen.getByText('Learn more'));
    await press(screen.getByText("Let's Go!", { includeHiddenElements: true }));
    await press(button('Continue'));
    await press(radio(XP_OPTION));
    await press(radio(XP_OPTION));
    await press(button('Back'));
    await press(button('Continue'));
    // The card advertises up to 75.00 Quarn Cash, so 60.00 here shows that the chosen bonus
    // outlived the way back and forth. The amount below has no dollar sign because the XP option
    // was kept too.
    expect(screen.getByText(/^You are purchasing/)).toHaveTextContent(
      'You are purchasing 75,000 Quarn Coins and receiving 60.00 Quarn Cash with 1.5x play-through as a promotion.',
    );
    expect(screen.getByTestId('PurchasePrice')).toHaveTextContent('Spending Amount:4,999');

    // After a dismissal the next bundle must show its own preselected bonus and Instant Purchase,
    // not the choices made for the previous one.
    await press(screen.getByTestId('backdrop'));
    await pressBundle('cash_1999');
    expect(radio(/^20\.00 Quarn Cash/)).toBeChecked();
    await press(button('Continue'));
    expect(radio(/^Instant Purchase/)).toBeChecked();
  });

  // With one bonus or none there is nothing to pick, so the sheet has a single page and neither
  // Back nor Continue.
  test.each([
    ['cash_999', '10,000 Quarn Coins and receiving 10.00 Quarn Cash with 1x play-through as a promotion.'],
    ['cash_499', '5,000 Quarn Coins.'],
  ])('%s has no bonuses to choose from and opens on its last page', async (code, goods) => {
    await openShop();
    await pressBundle(code);
    expect(screen.getByText(`You are purchasing ${goods}`)).toBeTruthy();
    expect([screen.queryByLabelText('Back'), screen.queryByLabelText('Continue')]).toEqual([null, null]);
  });

  // The XP price equals the price in cents, so $9.99 takes 999 XP. With exactly 999 the first
  // press selects XP and the second returns to dollars, while with 998 both presses leave the
  // dollar price.
  test.each([
    [999, ['999', '$9.99']],
    [998, ['$9.99', '$9.99']],
  ])('with %i XP, two presses on the XP option of a $9.99 coin bundle show %j', async (xp, prices) => {
    await openShop({ mode: COINS, profile: { r_5009_v3_xpoints: xp } });
    await pressBundle('coins_999');
    for (const price of prices) {
      await press(radio(XP_OPTION));
      expect(screen.getByTestId('PurchasePrice')).toHaveTextContent(`Spending Amount:${price}`);
    }
  });

  test('shows its bundle while it closes, but does not sell it again', async () => {
    const { obtains } = await openShop({ mode: COINS });
    await pressBundle('coins_199');
    await press(radio(XP_OPTION));
    // Looks at the sheet 50 ms after the press, while it is still closing. The second press hits
    // the button that is still there, yet just one request may go out.
    fireEvent.press(button('Purchase Now'));
    await wait(50);
    expect(screen.getByText('You will receive 5,000 Quarn Coins for your $1.99 purchase')).toBeTruthy();
    await press(button('Purchase Now'));
    expect([obtains().length, isSheetOpen()]).toEqual([1, false]);
  });
});

describe('the daily bundle', () => {
  // The casino is promoted only after a granted claim by a player who has not used its button. A
  // refused claim must leave Claim Free on the page.
  test.each([
    ['granted', false, true],
    ['granted', true, false],
    ['refused', false, false],
  ])('%s, casino button used before: %s, promotes the casino: %s', async (verdict, wasUsed, promotes) => {
    const { server } = await openShop();
    PersistentStorage.setCasinoPromotionModalState(wasUsed);
    if (verdict === 'refused') server.faults.add({ kind: 'error', code: 30065, message: 'No.', on: 'Obtain_Bundle' });
    await press(button('Claim Free'));
    await press(button('Claim Now'));
    expect(!!screen.queryByText('More Daily Bonuses are Available!')).toBe(promotes);
    expect(!!screen.queryByText('Claim Free', { includeHiddenElements: true })).toBe(verdict === 'refused');
  });

  test('a double tap on the promotion opens the casino once', async () => {
    const openUrl = jest.spyOn(AppUtils, 'openRemoteUrl').mockImplementation(jest.fn());
    await openShop();
    await press(button('Claim Free'));
    await press(button('Claim Now'));
    const signUp = button('Sign Up With Kettrin Social Casino');
    // No time passes between the two presses, so the second arrives before the first could have
    // removed the button.
    fireEvent.press(signUp);
    fireEvent.press(signUp);
    expect(openUrl).toHaveBeenCalledTimes(1);
  });

  test('is not claimed during a blocking operation, and is offered again when the countdown ends', async () => {
    const { obtains } = await openShop();
    // Marks the casino button as used, which keeps the promotion from appearing after the claim
    // further down.
    PersistentStorage.setCasinoPromotionModalState(true);
    await press(button('Claim Free'));
    // Stands for another blocking operation. The claim pressed while it is held must send nothing
    // and leave the sheet open, and it must not be sent later when the hold is released.
    const hold = MemoryStorage.takeBlockingHold();
    await press(button('Claim Now'));
    hold.release();
    expect([obtains(), isSheetOpen()]).toEqual([[], true]);

    await press(button('Claim Now'));
    await press(screen.getByText('Your Daily Quarn'));
    expect(button('Claim Now')).toBeDisabled();
    // Moving the clock by 24 hours fires no timers by itself, so the wait after it gives the
    // countdown time to notice.
    jest.setSystemTime(Date.now() + 24 * 3600_000);
    await wait(3000);
    expect(button('Claim Now')).toBeEnabled();
  });
});
