import { socialReplies } from '@/model/social/socialReplies';
import { SocialSetUserAction } from '@/store/actions/social';
import { AppStore } from '@/store/AppStore';
import { wireSocialUser, wireUserProfile } from '@test/fixtures/social';
import { connectStore } from '@test/fixtures/store';

import { SocialSelectors } from './SocialSelectors';

beforeEach(() => {
  connectStore();
  const profile = wireSocialUser({
    rpm_avatar_half_body: 'https://avatars.example/a.png',
    player_levels: { current: { level: 1, name: 'Rookie', icon: 'https://levels.example/1.png' } },
  });
  const reply = socialReplies.QSM__Get_User_Profile__Response(wireUserProfile({ profile }), 'reply');
  SocialSetUserAction.dispatchGetSocialUser(reply);
});

test.each(['constructor', '__proto__', 'toString'])('nobody is called "%s"', (key) => {
  expect(SocialSelectors.makeSelectUser()(AppStore.staticGetState(), key)).toBeUndefined();
});

test.each([
  ['https://avatars.example/b.png', true],
  ['https://levels.example/2.png', true],
  ['https://levels.example.evil.example/2.png', false],
  ['', false],
])('whether the host of "%s" has pictures of the social server: %s', (url, isKnown) => {
  expect(SocialSelectors.isPictureHostKnown(AppStore.staticGetState(), url)).toBe(isKnown);
});
