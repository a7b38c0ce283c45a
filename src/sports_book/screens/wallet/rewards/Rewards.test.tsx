import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';

import { AppContexts } from '@/app/AppContexts';
import { SessionNumber } from '@/common/async/SessionNumber';
import { DevConstants } from '@/common/config/DevConstants';
import { RootNavigation } from '@/common/navigation/RootNavigation';
import { PersistentStorage } from '@/common/storage/PersistentStorage';
import { AppsflyerAttribution } from '@/server/analytics/AppsflyerAttribution';
import { PrivateCoreApi } from '@/server/api/PrivateCoreApi';
import { ServerSettings } from '@/server/api/profiles/ServerSettings';
import { AppUtils } from '@/store/AppUtils';
import { CollapsibleTabs, Tab } from '@/ui/tabs/CollapsibleTabs';
import { connectApp, finish } from '@test/connectApp';
import { wait } from '@test/screenSteps';
import { shownTexts } from '@test/shownTexts';

import { BalanceContainer } from './BalanceContainer';
import { EarnDescription } from './EarnDescription';
import { openAffiliateDashboard } from './openAffiliateDashboard';
import { RewardsPointsHistoryScreen } from './RewardsPointsHistoryScreen';
import { SpendDescription } from './SpendDescription';
import { phones } from '../../../../../local_server/accounts/people';
import type { LocalServer } from '../../../../../local_server/LocalServer';

const button = (name: RegExp) => screen.queryByRole('button', { name });

async function press(name: RegExp) {
  fireEvent.press(button(name)!);
  await wait(500);
}

async function show(page: ReactElement, arrange?: (server: LocalServer) => unknown) {
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockImplementation();
  const { server } = await connectApp({ phone: phones.player, events: 0 });
  arrange?.(server);
  await finish(PrivateCoreApi.safeBackgroundRefreshUserProfile());
  render(
    <AppContexts>
      <CollapsibleTabs>
        {[
          <Tab key="Page" name="Page">
            {page}
          </Tab>,
        ]}
      </CollapsibleTabs>
    </AppContexts>,
  );
  return { server, navigate };
}

const earn = (server: LocalServer, xp: number, type: number) =>
  server.ledger.post(server.accounts.ofPhone(phones.player), { xp }, { type, amount_in_cents: 0 });

afterEach(() => jest.restoreAllMocks());

test.each([
  [2250, 1000, 25, 'Receive bonus 500 when you earn another 750'],
  [3000, 1000, 0, 'Receive bonus 500 when you earn another 1,000'],
  [250, 0, 0, null],
])('with %i XP earned and a bonus every %i, the bar is at %i', async (earned, required, percent, label) => {
  await show(<BalanceContainer />, (server) => {
    earn(server, earned, 4048);
    server.configure(
      {},
      { xp_bonus_progress__amount_required_for_bonus: required, xp_bonus_progress__amount_bonus: 500 },
    );
  });
  expect(screen.getByRole('progressbar')).toHaveAccessibilityValue({ now: percent });
  expect(screen.queryAllByText(label ?? /^Receive/)).toHaveLength(label ? 1 : 0);
});

test('the XP history opens only when its report has loaded, and lists the newest first', async () => {
  const page = (
    <>
      <BalanceContainer />
      <RewardsPointsHistoryScreen />
    </>
  );
  const { server, navigate } = await show(page, (it) =>
    [4048, 4049, 4050].map((type, index) => earn(it, index + 1, type)),
  );
  server.faults.add({ kind: 'httpStatus', status: 500 });
  await press(/Receive bonus/);
  expect(navigate).not.toHaveBeenCalled();

  await press(/Receive bonus/);
  expect(navigate.mock.calls).toEqual([['RewardsPointsHistoryScreen']]);
  const texts = shownTexts();
  expect(
    texts
      .slice(texts.indexOf('Recently Earned XP') + 1, texts.indexOf('Page'))
      .filter((text) => !text.startsWith('Today at')),
  ).toEqual(['All Daily Challenges Completed', '3', 'Challenge Completed', '2', 'Quarn Coins Pick', '1']);
});

test('a card shows one face at a time, and a player who is no affiliate has no dashboard', async () => {
  await show(<EarnDescription />);
  const faces = () => [!!button(/Make Picks/), !!button(/Earn XP with every pick/)];
  expect([faces(), button(/Referrals Dashboard/)]).toEqual([[true, false], null]);
  await press(/Make Picks/);
  expect(faces()).toEqual([false, true]);
  await press(/Earn XP by making picks/);
  expect(faces()).toEqual([true, false]);
});

test.each([
  [1, 'hidden', []],
  [2, 'offered', ['OffersHomeScreen']],
  [3, 'offered', ['VerifyIdHomeScreen']],
  [4, 'unavailable', []],
  [5, 'offered', ['SignUpScreen']],
])('with gift-card status %i the card is %s and opens %j', async (gift_cards_status, look, routes) => {
  const { navigate } = await show(<SpendDescription />, (server) => server.configure({ gift_cards_status }));
  const card = button(/Purchase Gift Cards/);
  expect(card ? (button(/Temporary Unavailable/) ? 'unavailable' : 'offered') : 'hidden').toBe(look);
  if (card) await press(/Purchase Gift Cards/);
  expect(navigate.mock.calls.flat()).toEqual(routes);
});

describe('the affiliate dashboard', () => {
  const DASHBOARD = 'https://partners.example.com/report';

  async function arrange(link?: string) {
    await connectApp({ events: 0 });
    jest.spyOn(AppsflyerAttribution, 'generateInviteLink').mockResolvedValue(link);
    return jest.spyOn(AppUtils, 'openUrlPreview').mockResolvedValue();
  }

  test.each(['https://invite.example.com/zoë€', undefined])('gets the token and the invite link %s', async (link) => {
    const open = await arrange(link);
    await openAffiliateDashboard(DASHBOARD);
    const json = `{"token":"${PersistentStorage.loadAuthTokens()[1]}"${link ? `,"referral_url":"${link}"` : ''}}`;
    expect(open.mock.calls).toEqual([[`${DASHBOARD}?data=${Buffer.from(json).toString('base64')}`]]);
  });

  test.each([
    ['http://partners.example.com/report', true, 0],
    [`${ServerSettings.localOrigin}/affiliate`, true, 1],
    [`${ServerSettings.localOrigin}/affiliate`, false, 0],
    [`${ServerSettings.localOrigin}@evil.example.com/`, true, 0],
  ])('at %s (development: %s) opens %i times', async (url, isDevMode, count) => {
    const open = await arrange();
    jest.spyOn(DevConstants, 'isDevMode', 'get').mockReturnValue(isDevMode);
    await openAffiliateDashboard(url);
    expect(open).toHaveBeenCalledTimes(count);
  });

  test('does not open after a log-out', async () => {
    const open = await arrange();
    const opening = openAffiliateDashboard(DASHBOARD);
    SessionNumber.increment();
    await opening;
    expect(open).not.toHaveBeenCalled();
  });
});
