import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { RootNavigation } from '@/common/navigation/RootNavigation';
import { AdapterQSMGetUserProfileResponse } from '@/model/social/AdapterQSMGetUserProfileResponse';
import { SocialUtils } from '@/model/social/SocialUtils';
import { SocialSetUserAction } from '@/store/actions/social';
import { CollapsibleTabs, Tab } from '@/ui/tabs/CollapsibleTabs';
import { connectApp } from '@test/connectApp';
import { wireBadge, wireSocialUser, wireUserProfile } from '@test/fixtures/social';
import { sportsBook } from '@test/fixtures/store';
import { Providers } from '@test/renderWithStore';
import { shownTexts } from '@test/shownTexts';

import { BadgesList } from './badges/BadgesList';
import { BadgeWins } from './badges/BadgeWins';
import { OwnProfileHeader } from './header/OwnProfileHeader';
import { Stats } from './stats/Stats';

type WireProfile = ReturnType<typeof wireUserProfile>;

const OTHER = SocialUtils.toValidUserFkey(1);
const url = 'https://example.com/icon.png';
const ownKey = () => SocialUtils.toValidUserFkey(sportsBook().profile.user_id);
const decoded = (changes: Partial<WireProfile>) =>
  AdapterQSMGetUserProfileResponse.decode(wireUserProfile(changes), '');
const press = (name: string, role = 'button') => fireEvent.press(screen.getByRole(role, { name }));

function store(user_fkey: string, changes: Partial<WireProfile> = {}) {
  void act(() =>
    SocialSetUserAction.dispatchGetSocialUser(decoded({ profile: wireSocialUser({ user_fkey }), ...changes })),
  );
}

const show = (page: ReactNode, header?: ReactNode) =>
  render(
    <Providers>
      <CollapsibleTabs header={header}>
        {[
          <Tab key="page" name="Page">
            {page}
          </Tab>,
        ]}
      </CollapsibleTabs>
    </Providers>,
  );

beforeEach(() => connectApp());
afterEach(() => jest.restoreAllMocks());

describe('Stats', () => {
  function storeStatistics(filters: string[], withData = filters) {
    const cardsOf = (filter: string) => [{ type: 'statistics_general' as const, name: `Card of ${filter}`, data: [] }];
    const section = {
      type: 'statistics' as const,
      name: 'Statistics',
      info: '',
      filters: filters.map((value) => ({ value, label: value })),
      data: Object.fromEntries(withData.map((filter) => [filter, cardsOf(filter)])),
    };
    store(OTHER, { user_stats_response: { sections: [section] } });
  }
  const cards = () => shownTexts().filter((text) => text.startsWith('Card'));

  test('the chosen filter survives a refresh, and gives way to the first when it has gone', () => {
    storeStatistics(['Week', 'Month']);
    show(<Stats userFKey={OTHER} />);
    expect(cards()).toEqual(['Card of Week']);
    press('Month', 'tab');
    storeStatistics(['Day', 'Week', 'Month']);
    expect(cards()).toEqual(['Card of Month']);
    storeStatistics(['Day', 'Week'], ['Day']);
    expect(cards()).toEqual(['Card of Day']);
    press('Week', 'tab');
    expect(cards()).toEqual([]);
    storeStatistics([]);
    expect(screen.queryByText('Statistics')).toBeNull();
  });

  test('only a section with an info text has a sheet, which shows bold and title parts and no others', () => {
    const info = '<title>Rules</title> <bold>Wins</bold> count<Bold> twice</Bold><i> a day</i>.';
    const sections = [info, ''].map((text, index) => ({
      type: 'vertical' as const,
      name: `S${index}`,
      info: text,
      cards: [],
    }));
    store(OTHER, { user_stats_response: { sections } });
    show(<Stats userFKey={OTHER} />);
    expect(screen.queryByRole('button', { name: 'About S1' })).toBeNull();
    press('About S0');
    expect(screen.getByText('Rules Wins count.')).toBeTruthy();
  });
});

describe('Badges', () => {
  const locked = (short: string) => wireBadge({ code: short, short, created_timestamp_utc: null });
  const labels = () => screen.queryAllByRole('button').map(({ props }) => props.accessibilityLabel);

  test("only the user's own tab lists what is left to earn, and explains it by arena", () => {
    const banner = (arena_code: string) => ({
      arena_code,
      maximized_title: `About ${arena_code}`,
      maximized_text: 'Win.',
      maximized_banners: ['First', 'Last'].map((title) => ({ title, text: 'Row', icon_url: url })),
    });
    const changes = {
      badges: [wireBadge({ count: 3 }), locked('Next'), locked('Later')],
      badge_banner_data: [banner('other'), banner('global')],
    };
    store(OTHER, changes);
    store(ownKey(), changes);

    show(<BadgesList userFkey={OTHER} />);
    expect(labels()).toEqual(['Champion, won 3 times']);
    show(<BadgesList userFkey={ownKey()} />);
    expect(labels()).toEqual(['Champion, won 3 times', 'Next, locked']);
    press('Next, locked');
    expect(shownTexts().slice(-7)).toEqual(['About global', 'Win.', 'First', 'Row', 'Last', 'Row', 'Got it']);
  });

  test.each([
    ['no record', [], ['OK']],
    ['one record, even if not won', [locked('A')], ['Achievement Badge', 'A', 'OK']],
    ['several, of which one is won', [locked('A'), wireBadge()], ['Achievement Badges', 'Champion', 'OK']],
  ])('the sheet of a won badge with %s', (_, badges, texts) => {
    render(<BadgeWins wins={decoded({ badges }).badges} onDone={jest.fn()} />);
    expect(shownTexts().filter((text) => text !== 'Won a week.')).toEqual(texts);
  });
});

test("the Account tab's header fills when the profile arrives, and leads to the user's own screens", () => {
  const navigate = jest.spyOn(RootNavigation, 'navigate').mockImplementation();
  const userFKey = ownKey();
  show(<BadgesList userFkey={userFKey} />, <OwnProfileHeader userFkey={userFKey} />);
  expect(shownTexts()).toContain('No badges earned');
  expect(screen.queryByText('Available to Earn')).toBeNull();

  store(userFKey);
  for (const name of ['Level: Rookie', '12 Followers', '3 Following', 'Edit Bio', 'Change Avatar']) press(name);
  expect(navigate.mock.calls).toEqual([
    ['PlayerLevelsScreen'],
    ['FollowersListScreen', { userFKey }],
    ['FollowingListScreen', { userFKey }],
    ['EditBioScreen'],
    ['ChangeAvatarScreen'],
  ]);
  expect(screen.queryByRole('button', { name: 'Follow' })).toBeNull();
});
