import { createStore } from 'redux';

import { AdapterQCMProtocolResponseSlots } from '@/model/protocol/AdapterQCMProtocolResponseSlots';
import { CoreInjectProtocolSlotsAction } from '@/store/actions/serverState';
import { AppStore } from '@/store/AppStore';
import { rootReducer } from '@/store/rootReducer';
import { wireConfig } from '@test/fixtures/config';
import { wireEvent } from '@test/fixtures/feed';
import {
  wireBadge,
  wireFeedPick,
  wireFeedSelection,
  wireLeaderboardRow,
  wireSocialConfig,
  wireSocialUser,
  wireUserProfile,
} from '@test/fixtures/social';

import { AdapterQSMBadgeResponse } from './badges';
import { AdapterQSMPickSelection, AdapterQSMQSMobileDataActivityFeedItem } from './feed';
import { AdapterQSMDataLeaderboardItem } from './leaderboards';
import { AdapterQSMSocialConfig } from './socialConfig';
import { socialReplies } from './socialReplies';
import { AdapterQSMDataUserInfo } from './users';

const records = {
  user: [AdapterQSMDataUserInfo.decode, wireSocialUser],
  badge: [AdapterQSMBadgeResponse.decode, wireBadge],
  leg: [AdapterQSMPickSelection.decode, wireFeedSelection],
  pick: [AdapterQSMQSMobileDataActivityFeedItem.decode, wireFeedPick],
  row: [AdapterQSMDataLeaderboardItem.decode, wireLeaderboardRow],
  config: [AdapterQSMSocialConfig.decode, wireSocialConfig],
  profile: [socialReplies.QSM__Get_User_Profile__Response, wireUserProfile],
} as const;

function decode(name: keyof typeof records, changes: object) {
  const [decoder, sample] = records[name];
  return decoder({ ...sample(), ...changes }, name);
}

const withCard = (card: object) => ({
  user_stats_response: { sections: [{ type: 'horizontal', info: '', name: 'Form', cards: [card] }] },
});

beforeEach(() => AppStore.connect(createStore(rootReducer)));

test.each([
  ['user', { banner: false, access_level: '5079' }, { banner: null, access_level: 5079 }],
  ['badge', { created_timestamp_utc: undefined, weight: -3 }, { created_timestamp_utc: null, weight: -3 }],
  ['leg', { id: 0, state: 0, conflict_fkey: '' }, { id: 1, state: 501, conflict_fkey: 'unknown_conflict_fkey' }],
  ['pick', { reactions_count: null, emoji_mapping: undefined }, { reactions_count: 0, emoji_mapping: null }],
  ['pick', { us_coeff: 250, emoji_mapping: {} }, { coeff: 250, emoji_mapping: {} }],
  ['row', { hit_rate: 37.5, score: '' }, { hit_rate: 37.5, score: null }],
  ['config', { supported_emojis: undefined }, { supported_emojis: [] }],
  [
    'profile',
    { following: {}, followers: null },
    { following: { users: null }, followers: { users: [] }, shared_connections: { top_users: [], count_total: 0 } },
  ],
] as const)('a %s with %j is read as %j', (name, changes, read) => {
  expect(decode(name, changes)).toMatchObject(read);
});

test.each([
  ['user', { user_type: '7131' }, 'validateEnum unexpected [7131] [user.user_type]'],
  ['user', { privacy_level: 0 }, 'assert_positive_integer - (data <= 0) [0] for [user.privacy_level]'],
  ['user', { access_level: 5071 }, 'unexpected [5071] [user.access_level]'],
  ['user', { banner: {} }, '[user.banner.icon]'],
  ['user', { player_levels: {} }, '[user.player_levels.current]'],
  ['leg', { id: -5 }, '[leg.id]'],
  ['pick', { currency: 332 }, '[pick.currency]'],
  ['pick', { emoji_mapping: { '🔥': { count: 1 } } }, '[pick.emoji_mapping[🔥].is_mine]'],
  ['row', { player_level_icon: '' }, '[row.player_level_icon]'],
  [
    'profile',
    withCard({ type: 'Info', data: [] }),
    'unknown item type [Info] at index [0] for [profile.user_stats_response.sections[0].cards]',
  ],
  [
    'profile',
    withCard({ type: 'info', data: [{ type: 'score', url: 'u', score_name: 'HOT', size: ' small', label: 'Form' }] }),
    'validateEnum unexpected [ small] [profile.user_stats_response.sections[0].cards[0].data[0].size]',
  ],
] as const)('a %s with %j is refused', (name, changes, message) => {
  expect(() => decode(name, changes)).toThrow(message);
});

test("a leg takes its game's live state from the store", () => {
  expect(decode('leg', {})).toMatchObject({ is_conflict_in_play: false, in_play_state_desc: '' });

  const slots = { sb_config: wireConfig(), active_inplay_conflicts: [wireEvent({ live_state_desc: 'Q3 04:12' })] };
  CoreInjectProtocolSlotsAction.dispatchInjectProtocolSlots(AdapterQCMProtocolResponseSlots.decode(slots, 'slots'));
  expect(decode('leg', {})).toMatchObject({ is_conflict_in_play: true, in_play_state_desc: 'Q3 04:12' });
});
