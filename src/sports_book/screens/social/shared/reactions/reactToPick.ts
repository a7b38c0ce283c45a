import type { EmojiMapping } from '@/model/social/feed';
import { SocialUtils } from '@/model/social/SocialUtils';
import { SocialFeedAPI } from '@/server/social/SocialFeedAPI';
import { SocialSetReactionAction } from '@/store/actions/social';

import { addReactionLocally, removeReactionLocally, userReactionInPick } from './emojiMappings';

export interface ReactionTarget {
  readonly pickKey: string;
  /** When the pick was placed. The server needs it to find the pick. */
  readonly timestamp: number;
  readonly currentEmojiMapping: EmojiMapping | null;
}

/**
 * The newest request for each pick whose reaction has yet to reach the server. A page of picks that is requested now may
 * lack it.
 */
export const unansweredReactions = new Map<string, Promise<unknown>>();

/**
 * Makes `emoji` the user's reaction, or takes it back if it already is. The store changes at once and is not rolled
 * back: after a failed request, the next page that contains the pick corrects it.
 */
export function reactToPick(emoji: string, { pickKey, timestamp, currentEmojiMapping }: ReactionTarget) {
  if (!timestamp) return;
  const [own] = userReactionInPick(currentEmojiMapping) ?? [];
  const chosen = emoji === own ? undefined : emoji;
  const others = own ? removeReactionLocally(own, currentEmojiMapping) : currentEmojiMapping;
  SocialSetReactionAction.dispatchSetReaction({
    pickFKey: pickKey,
    mapping: chosen ? addReactionLocally(chosen, others) : others,
  });
  const pick = SocialUtils.isValidPickId(pickKey) ? { pick_id: pickKey } : { pick_fkey: pickKey };
  const request = SocialFeedAPI.safeBackgroundReactToPick(pick, timestamp, chosen);
  unansweredReactions.set(pickKey, request);
  void request.finally(() => {
    if (unansweredReactions.get(pickKey) === request) unansweredReactions.delete(pickKey);
  });
}
