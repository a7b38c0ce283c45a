import type { ApiResult } from '@/model/protocol/ApiResult';
import type { UserProfileReply } from '@/model/social/AdapterQSMGetUserProfileResponse';
import type { EmojiMapping } from '@/model/social/feed';
import type { SocialSlots } from '@/model/social/socialConfig';
import type { SocialReply } from '@/model/social/socialReplies';
import type { SocialUser } from '@/model/social/users';
import { type ActionType, send } from '@/store/action';

type UserReply = UserProfileReply | SocialReply<'QSM__Update_User_Profile_V2__Response'>;

/** By the key of a feed pick, or by the id of one of the user's own picks. Null: no reactions. */
export type ReactionsByPick = Readonly<Record<string, EmojiMapping | null>>;

interface PickReactions {
  readonly pickFKey: string;
  readonly mapping: EmojiMapping | null;
}

export class SocialSetUserAction {
  static readonly type: ActionType<UserReply> = '@type/SOCIAL_SET_USER';

  static readonly dispatchGetSocialUser = <Reply extends UserReply>(reply: Reply) => {
    send<UserReply>(this.type, reply);
    return reply;
  };

  static readonly dispatchSetSocialUser = <Result extends ApiResult<UserReply>>(result: Result) => {
    if (!result.error) this.dispatchGetSocialUser(result.response);
    return result;
  };
}

export class SocialSetMultipleProfilesAction {
  static readonly type: ActionType<readonly SocialUser[]> = '@type/SOCIAL_SET_MULTIPLE_PROFILES';

  static readonly dispatchSetSocialMultipleProfiles = (
    result: ApiResult<SocialReply<'QSM__Modify_Relationship__Response'>>,
  ) => {
    if (!result.error) send(this.type, [result.response.anchor_profile, result.response.observer_profile]);
    return result;
  };
}

export class SocialInjectProtocolSlotsAction {
  static readonly type: ActionType<SocialSlots> = '@type/INJECT_SOCIAL_PROTOCOL_SLOTS';

  static readonly dispatchInjectProtocolSlots = (slots: SocialSlots) => send(this.type, slots);
}

export class SocialSetReactionAction {
  static readonly type: ActionType<PickReactions> = '@type/SOCIAL_SET_REACTION';

  static readonly dispatchSetReaction = (reactions: PickReactions) => send(this.type, reactions);
}

export class SocialPopulateReactionsAction {
  static readonly type: ActionType<ReactionsByPick> = '@type/SOCIAL_POPULATE_REACTIONS';

  static readonly dispatchPopulateReactions = (reactions: ReactionsByPick) => send(this.type, reactions);
}
