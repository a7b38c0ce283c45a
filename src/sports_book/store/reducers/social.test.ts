import { createStore } from 'redux';

import { AdapterQCMProtocolResponseSlots } from '@/model/protocol/AdapterQCMProtocolResponseSlots';
import { AdapterQSMProtocolResponseSlots } from '@/model/social/socialConfig';
import { socialReplies } from '@/model/social/socialReplies';
import { AppSetUserAccountAction } from '@/store/actions/account';
import { CoreInjectProtocolSlotsAction } from '@/store/actions/serverState';
import {
  SocialInjectProtocolSlotsAction,
  SocialPopulateReactionsAction,
  SocialSetMultipleProfilesAction,
  SocialSetReactionAction,
  SocialSetUserAction,
} from '@/store/actions/social';
import { AppStore } from '@/store/AppStore';
import { rootReducer } from '@/store/rootReducer';
import { SocialSelectors } from '@/store/selectors/SocialSelectors';
import { wireProfile } from '@test/fixtures/profile';
import { wireSocialConfig, wireSocialUser, wireUserProfile } from '@test/fixtures/social';

const NOVA = 'qobj__sb_user_profile__42';
const ACE = 'qobj__sb_user_profile__43';

const state = AppStore.staticGetState;
const entryOf = (key: string) => SocialSelectors.makeSelectUser()(state(), key)!;
const receiveProfile = (profile = wireSocialUser()) =>
  SocialSetUserAction.dispatchGetSocialUser(
    socialReplies.QSM__Get_User_Profile__Response(wireUserProfile({ profile }), 'reply'),
  );

beforeEach(() => AppStore.connect(createStore(rootReducer)));

test('a reply with fewer fields updates the profile and keeps the rest of the entry', () => {
  const whole = receiveProfile();
  const update = { profile: wireSocialUser({ bio: 'New' }) };
  SocialSetUserAction.dispatchGetSocialUser(socialReplies.QSM__Update_User_Profile_V2__Response(update, 'reply'));
  expect(entryOf(NOVA)).toMatchObject({ profile: { bio: 'New' }, badges: whole.badges });

  const change = {
    anchor_profile: wireSocialUser({ relation: 4232 }),
    observer_profile: wireSocialUser({ user_fkey: ACE }),
  };
  const response = socialReplies.QSM__Modify_Relationship__Response(change, 'reply');
  SocialSetMultipleProfilesAction.dispatchSetSocialMultipleProfiles({ error: null, response });
  expect(entryOf(NOVA)).toMatchObject({ profile: { relation: 4232 }, feed_response: whole.feed_response });
  expect(entryOf(ACE)).toEqual({ profile: response.observer_profile });
});

test('data that is resent unchanged keeps its identity', () => {
  const first = receiveProfile();
  receiveProfile();
  expect(entryOf(NOVA)).toBe(first);
  receiveProfile(wireSocialUser({ count_followers: 13 }));
  expect(entryOf(NOVA).profile.count_followers).toBe(13);
  expect(entryOf(NOVA).feed_response).toBe(first.feed_response);
});

test('reactions are replaced pick by pick', () => {
  const mapping = (emoji: string) => ({ [emoji]: { count: 1, is_mine: false } });
  SocialPopulateReactionsAction.dispatchPopulateReactions({ a: mapping('🔥'), b: mapping('🔥'), c: mapping('🔥') });
  SocialPopulateReactionsAction.dispatchPopulateReactions({ b: mapping('👏') });
  SocialSetReactionAction.dispatchSetReaction({ pickFKey: 'c', mapping: null });
  const read = ['a', 'b', 'c', 'd', ''].map((key) => SocialSelectors.selectPickReactionWithPickFKey(state(), key));
  expect(read).toEqual([mapping('🔥'), mapping('👏'), null, null, null]);
});

test('slots without a configuration keep the stored one', () => {
  for (const slots of [{ social_config: wireSocialConfig() }, {}]) {
    SocialInjectProtocolSlotsAction.dispatchInjectProtocolSlots(AdapterQSMProtocolResponseSlots.decode(slots, 'slots'));
  }
  expect(SocialSelectors.pickReactions(state())).toEqual(['🔥', '👏']);
});

test('the own profile is used only after sign-in; until then a substitute provides the key', () => {
  const slots = { sb_user_profile: wireProfile({ user_id: 42, username: 'nova' }) };
  CoreInjectProtocolSlotsAction.dispatchInjectProtocolSlots(AdapterQCMProtocolResponseSlots.decode(slots, 'slots'));
  const receiveOwn = () => receiveProfile(wireSocialUser({ show_personal_pick_reactions: false }));
  receiveOwn();
  expect(SocialSelectors.socialMyProfile(state())).toBeNull();
  expect(SocialSelectors.pickReactionsVisibility(state())).toBe(true);
  expect(SocialSelectors.combinedAuthenticatedUserProfile(state())).toMatchObject({
    username: 'nova',
    user_fkey: NOVA,
  });

  AppSetUserAccountAction.dispatchSetProfileOnSuccessAuth();
  const { profile } = receiveOwn();
  expect(SocialSelectors.combinedAuthenticatedUserProfile(state())).toBe(profile);
  expect(SocialSelectors.pickReactionsVisibility(state())).toBe(false);
});
