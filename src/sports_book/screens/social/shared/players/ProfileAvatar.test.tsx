import { act, fireEvent, screen } from '@testing-library/react-native';

import { AppTheme } from '@/common/AppTheme';
import { SocialUserRelationStatus } from '@/common/codes/SocialEnumerations';
import { SocialUtils } from '@/model/social/SocialUtils';
import { wireProfile } from '@test/fixtures/profile';
import { receive } from '@test/fixtures/store';
import { renderWithStore } from '@test/renderWithStore';

import { ProfileAvatar } from './ProfileAvatar';

const { CONST__4231__FOLLOWER: FOLLOWER, CONST__4239__NONE: NONE } = SocialUserRelationStatus;
const [OWN, OTHER] = [42, 43];

test.each([
  ['a stranger', OTHER, NONE, 0],
  ['the user', OWN, NONE, 1],
  ['a follower', OTHER, FOLLOWER, 1],
  ['a player whose relation is not known', OTHER, undefined, 1],
])('a press on %s', (_, userId, relationStatus, calls) => {
  const onPress = jest.fn();
  const userFkey = SocialUtils.toValidUserFkey(userId);
  renderWithStore(<ProfileAvatar testID="avatar" size={35} {...{ userFkey, relationStatus, onPress }} />);
  act(() => receive({ sb_user_profile: wireProfile({ user_id: OWN }) }));

  fireEvent.press(screen.getByTestId('avatar'));
  expect(onPress).toHaveBeenCalledTimes(calls);
});

test("a forced default hides the player's own picture and background", () => {
  const own = { rpmAvatarUri: 'https://own.test/a.webp', bgColor: 'pink', bgGradient: { colors: ['pink', 'red'] } };
  renderWithStore(<ProfileAvatar forceUseDefaultAvatar userFkey="" size={35} {...own} />);
  const tree = JSON.stringify(screen.toJSON());
  expect(tree).toContain(AppTheme.colors.purple);
  expect(tree).not.toMatch(/own|pink|red/);
});
