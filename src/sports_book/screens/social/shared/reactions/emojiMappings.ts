import { omit } from 'es-toolkit/object';

import type { EmojiMapping } from '@/model/social/feed';

// A pick without reactions has the mapping null. Entries are shown in insertion order, and at most one is the user's.

type Mapping = EmojiMapping | null;

/** The server may send an empty mapping in place of none. */
export const noneIfEmpty = (mapping: Mapping): Mapping => (mapping && Object.keys(mapping).length > 0 ? mapping : null);

/** The user's own reaction: its emoji and its entry. */
export const userReactionInPick = (mapping: Mapping) =>
  Object.entries(mapping ?? {}).find(([, { is_mine }]) => is_mine) ?? null;

export function addReactionLocally(emoji: string, mapping: Mapping): EmojiMapping {
  return { ...mapping, [emoji]: { count: (mapping?.[emoji]?.count ?? 0) + 1, is_mine: true } };
}

/** One reaction less with this emoji. `is_mine` is what the entry becomes if others have reacted with it too. */
function withOneLess(emoji: string, mapping: EmojiMapping, is_mine: boolean): Mapping {
  const count = (mapping[emoji]?.count ?? 0) - 1;
  return noneIfEmpty(count > 0 ? { ...mapping, [emoji]: { count, is_mine } } : omit(mapping, [emoji]));
}

export const removeReactionLocally = (emoji: string, mapping: Mapping): Mapping =>
  mapping?.[emoji] ? withOneLess(emoji, mapping, false) : null;

/** The other players' reactions. An emoji that they share with the user stays marked as the user's. */
export function otherUsersReactionsInPick(mapping: Mapping): Mapping {
  const [own] = userReactionInPick(mapping) ?? [];
  return mapping && own ? withOneLess(own, mapping, true) : noneIfEmpty(mapping);
}
