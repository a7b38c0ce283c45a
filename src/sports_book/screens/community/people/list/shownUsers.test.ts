import { AdapterQSMDataUserInfo, AdapterQSMSearchUserInfo } from '@/model/social/users';
import { wireShortUser, wireSocialUser } from '@test/fixtures/social';

import { withProfiles } from './shownUsers';

test("a stored profile updates a row and keeps the row's other fields", () => {
  const row = { ...AdapterQSMSearchUserInfo.decode(wireShortUser(), 'user'), onlyInList: 7 };
  const profile = AdapterQSMDataUserInfo.decode(wireSocialUser({ relation: 4232 }), 'profile');
  const entries = { [row.user_fkey]: { profile } };
  const [updated, ...others] = withProfiles([row], entries);
  expect([updated, others]).toEqual([
    { ...row, relation: 4232, player_level_icon: profile.player_levels.current.icon },
    [],
  ]);
});
