import { SocialUtils } from './SocialUtils';

test('user and pick keys are built once and read back', () => {
  const user = SocialUtils.toValidUserFkey(42);
  const pick = SocialUtils.toValidPickFkey('77');
  expect([user, pick]).toEqual(['qobj__sb_user_profile__42', 'qobj__sb_user_pick__77']);
  expect([SocialUtils.toValidUserFkey(user), SocialUtils.toValidPickFkey(pick)]).toEqual([user, pick]);
  expect([user, 'qobj__sb_user_profile__', pick].map(SocialUtils.toValidUserId)).toEqual([42, 0, NaN]);
  expect([user, pick, ` ${user}`].filter(SocialUtils.isValidUserFKey)).toEqual([user]);
  expect(['77', '', '12a', pick].filter(SocialUtils.isValidPickId)).toEqual(['77']);
});

test('being followed does not count as friendship', () => {
  expect([4231, 4232, 4233, 4239].filter(SocialUtils.checkIsFriendshipRelated)).toEqual([4232, 4233]);
});

test('an unknown gradient falls back to the first one', () => {
  const gradients = [{ name: 'dawn' }, { name: 'dusk' }];
  const names = ['dusk', 'noon', undefined].map((name) => SocialUtils.getGradientConfigWithName(gradients, name)?.name);
  expect(names).toEqual(['dusk', 'dawn', 'dawn']);
});
