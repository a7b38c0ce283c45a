/*
 * Maps each social request to the function that answers it. Handlers read and change the community
 * through the `View`, which also holds the caller, if signed in. Small helpers look up the caller,
 * a member or a post and throw a `Refusal` when there is none, so the code after them can rely on
 * the value. Changes are made directly on the shared `Member` and `Post` objects, so later
 * requests see them at once.
 */
import {
  SocialUserModifyRelationshipOperationCode as Operation,
  SocialUserRelationStatus,
} from '@/common/codes/SocialEnumerations';
import type { SocialWireReply } from '@/model/social/socialReplies';
import type { SocialReplyName, SocialRequestName, SocialRequests } from '@/model/social/socialRequests';
import { SocialUtils } from '@/model/social/SocialUtils';

import { arenaOfMember } from './arenas';
import { badgeBanners, badgesOf } from './badges';
import { emojis, FIGURES, gradients } from './cast';
import { eventStatsOf, topEventStats } from './eventStats';
import { feedItemOf, feedPage, postsOfArena, reactionsOf } from './feed';
import { leaderboard, levelLeague } from './leaderboards';
import type { Member } from './Member';
import { userStatsOf } from './userStats';
import type { View } from './View';
import { Refusal, RefusalCode } from '../Refusal';

type Handlers = {
  /**
   * The mapped type ties each name to its own request and reply, so a request without a handler
   * does not compile. The class name is left out, and handlers need not set it.
   */
  readonly [Name in SocialRequestName]: (
    request: SocialRequests[Name],
    view: View,
  ) => Omit<SocialWireReply<SocialReplyName<Name>>, '__object_class_name'>;
};

const SUGGESTIONS = 10;
/** The page of each follow list that comes with a profile. */
const FIRST_PAGE = { since: 1, limit: 40 };

function found<Thing>(thing: Thing | undefined, name: string): Thing {
  // Tests for any falsy value, which is fine for the objects and non-empty emojis looked up here,
  // but would reject 0 or an empty string.
  if (!thing) throw new Refusal(RefusalCode.notFound, `This ${name} was not found.`);
  return thing;
}

/** The access token identifies the caller, never the request's `requestor_fkey`. */
function signedIn({ me }: View): Member {
  if (!me) throw new Refusal(RefusalCode.notSignedIn, 'Please sign in first.');
  return me;
}

const memberOf = (key: string, { community }: View) =>
  found(
    community.members.find((member) => member.key === key),
    'player',
  );

function postOf(idOrKey: string, { community, me }: View) {
  const key = SocialUtils.toValidPickFkey(idOrKey);
  // A pick that the caller may not see gets the same refusal as one that does not exist, so the
  // reply does not reveal it.
  return found(
    community.posts.find((post) => post.key === key && post.isVisibleTo(me)),
    'pick',
  );
}

/**
 * `since` is a page number that starts at 1, not an offset: page 2 with a limit of 40 is the slice
 * from 40 to 80. A page past the end is empty.
 */
const pageOf = (members: Iterable<Member>, { since, limit }: { since: number; limit: number }, view: View) => ({
  users: view.shortUsers([...members].slice((since - 1) * limit, since * limit)),
});

const relationChanges: Record<Operation, (me: Member, other: Member) => void> = {
  [Operation.CONST__3861__BLOCK_USER]: (me, other) => me.blocked.add(other),
  [Operation.CONST__3862__UNBLOCK_USER]: (me, other) => me.blocked.delete(other),
  [Operation.CONST__3863__AUTO_FOLLOW_USER]: (me, other) => me.follow(other),
  [Operation.CONST__3864__UNFOLLOW_USER]: (me, other) => me.unfollow(other),
};

/** A handler returns its reply's fields or throws a `Refusal`. */
export const socialMessages: Handlers = {
  QSM__Modify_Relationship__Request({ anchor_user_fkey, operation_code }, view) {
    const me = signedIn(view);
    const other = memberOf(anchor_user_fkey, view);
    // Nobody can follow or block themselves; such a request changes nothing and still gets both
    // profiles. They are built after the change, so they show the new relation.
    if (other !== me) relationChanges[operation_code](me, other);
    return { observer_profile: view.user(me), anchor_profile: view.user(other) };
  },

  QSM__Get_Activity_Feed_Data__Request: feedPage,

  QSM__Get_User_Profile__Request({ anchor_user_fkey }, view) {
    const member = memberOf(anchor_user_fkey, view);
    const arena_code = arenaOfMember(member);
    // The followers of this member whom the caller follows too. Three are sent, with the full
    // count beside them. Signed out, or on one's own profile, there are none.
    const shared = member === view.me ? [] : [...member.followers].filter((other) => view.me?.following.has(other));
    return {
      profile: view.user(member),
      user_stats_response: userStatsOf(member, view),
      feed_response: { ...feedPage({ arena_code }, view), arena_code },
      following: pageOf(member.following, FIRST_PAGE, view),
      followers: pageOf(member.followers, FIRST_PAGE, view),
      shared_connections: { top_users: view.shortUsers(shared.slice(0, 3)), count_total: shared.length },
      badges: badgesOf(member, view).map(({ listed }) => listed),
      badge_banner_data: badgeBanners(view),
    };
  },

  QSM__Update_User_Profile_V2__Request(change, view) {
    const me = signedIn(view);
    // With `??`, a field that is not sent keeps its value, while an empty bio or `false` is
    // stored. An unknown gradient name also leaves the old one.
    me.bio = change.bio ?? me.bio;
    me.privacy = change.privacy_level ?? me.privacy;
    me.showsReactions = change.show_personal_pick_reactions ?? me.showsReactions;
    me.gradient = gradients.find(({ name }) => name === change.rpm_bg_gradient_name) ?? me.gradient;
    // Pose and expression are applied just when an avatar URL comes with them. A URL that does not
    // name a figure gets one from the member's id and avatar count: id 25 with 3 avatars gives 28
    // % 20 + 1 = 9.
    const { avatar_url: url } = change;
    if (url) {
      // Nothing is fetched from a real avatar creator: its avatars become one of the bundled figures.
      const figure = Number(/\/full(\d+)\.webp$/.exec(url)?.[1] ?? ((me.id + me.avatars.length) % FIGURES) + 1);
      const known = me.avatars.find((avatar) => avatar.figure === figure);
      const avatar = known ?? { figure };
      const { pose = avatar.pose, expression = avatar.expression } = change;
      // The changed avatar goes to the front, and its old entry is removed, so choosing a known
      // figure again adds no duplicate. A pose or expression that was not sent is kept from that
      // entry.
      me.avatars = [{ ...avatar, pose, expression }, ...me.avatars.filter((other) => other !== known)];
    }
    return { profile: view.user(me) };
  },

  QSM__Search_User__Request(query, view) {
    // Both sides are lowered, so case does not matter. An empty prefix matches everyone but the
    // caller.
    const prefix = query.user_name_prefix.toLowerCase();
    const others = view.community.members.filter((member) => member !== view.me);
    return pageOf(
      others.filter(({ username }) => username.toLowerCase().startsWith(prefix)),
      query,
      view,
    );
  },

  QSM__Get_Users_For_Relationship__Request(query, view) {
    const { followers, following } = signedIn(view);
    // Any relation other than follower gives the list of those the caller follows.
    return pageOf(
      query.relation === SocialUserRelationStatus.CONST__4231__FOLLOWER ? followers : following,
      query,
      view,
    );
  },

  QSM__Get_Leaderboard__Request: leaderboard,

  // Posts come newest first, so the first key tells the app whether its feed is out of date. An
  // empty arena gives an empty key.
  QSM__Get_Activity_Feed_Meta__Request: ({ arena_code }, view) => ({
    newest_feed_key: postsOfArena(arena_code, view)[0]?.key ?? '',
  }),

  // Sends every win of one kind, where the profile sends one entry per kind. A code that matches
  // no kind gives an empty list.
  QSM__Get_User_Badges__Request: ({ anchor_user_fkey, badge_code }, view) => ({
    badges: badgesOf(memberOf(anchor_user_fkey, view), view).flatMap(({ listed, wins }) =>
      listed.code === badge_code ? wins : [],
    ),
  }),

  QSM__Get_Player_Level_Leaderboard_V2__Request: levelLeague,

  QSM__Get_Suggested_Follows__Request(_, view) {
    const strangers = view.community.players.filter(
      (player) => !view.me?.following.has(player) && !view.me?.blocked.has(player),
    );
    return { users: view.shortUsers(strangers.slice(0, SUGGESTIONS)) };
  },

  QSM__Get_Event_Stats_Detail__Request: ({ event_fkey }, view) =>
    eventStatsOf(
      found(
        view.world.day.events.find(({ key }) => key === event_fkey),
        'event',
      ),
      view,
    ),

  QSM__Get_Top_Event_Stats__Request: (_, view) => topEventStats(view),

  QSM__Get_Copy_Pick_Users__Request({ pick_fkey }, view) {
    const { copiers } = postOf(pick_fkey, view);
    // Copiers who hide their copies and those the caller has blocked are counted but not named: of
    // 10 copiers with 2 hiding and 1 blocked, 7 are listed and 3 are hidden.
    const listed = [...copiers].filter((copier) => !copier.hidesCopies && !view.me?.blocked.has(copier));
    return { users: view.shortUsers(listed), hidden_copy_count: copiers.size - listed.length };
  },

  QSM__Get_User_Pick_Engagement__Request({ pick_ids }, view) {
    const me = signedIn(view);
    // Ids of other members' picks are left out of the reply without a refusal.
    const posts = view.community.posts.filter(({ owner, pick }) => owner === me && pick_ids.includes(pick.id));
    return {
      reactions: Object.fromEntries(posts.map((post) => [post.pick.id, reactionsOf(post, view)])),
      copy_counters: Object.fromEntries(posts.map((post) => [post.pick.id, post.copiers.size])),
    };
  },

  QSM__React_Pick__Request(request, view) {
    const me = signedIn(view);
    const post = postOf('pick_id' in request ? request.pick_id : request.pick_fkey, view);
    const { emoji } = request;
    // Reactions are keyed by member, so a new emoji replaces the old one, and an empty one takes
    // it back. `found` runs before `set`, so an emoji outside the list is refused and the earlier
    // reaction stays.
    if (emoji)
      post.reactions.set(
        me,
        found(
          emojis.find((known) => known === emoji),
          'reaction',
        ),
      );
    else post.reactions.delete(me);
    return { emoji, pick_fkey: post.key };
  },

  // `signedIn` runs first, so without a caller no token is granted.
  QSM__Get_Chat_Token__Request: (_, view) => ({ token: view.world.chat.tokens.grant(signedIn(view).key) }),

  QSM__Get_Pick__Request: ({ pick_fkey }, view) => ({ pick: feedItemOf(postOf(pick_fkey, view), view) }),
};
