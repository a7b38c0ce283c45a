import { omit } from 'es-toolkit/object';

import type { EmojiMapping } from '@/model/social/feed';

// A pick without reactions has the mapping null. Entries are shown in insertion order, and at most one is the user's.

type Mapping = EmojiMapping | null;

/** The server may send an empty mapping in place of none. */
export const noneIfEmpty = (mapping: Mapping): Mapping => (mapping && Object.keys(mapping).length > 0 ? mapping : null);

/** The emoji with which the user has reacted. */
export const userReactionInPick = (mapping: Mapping) =>
  Object.entries(mapping ?? {}).find(([, { is_mine }]) => is_mine)?.[0] ?? null;

export function addReactionLocally(emoji: string, mapping: Mapping): EmojiMapping {
  return { ...mapping, [emoji]: { count: (mapping?.[emoji]?.count ?? 0) + 1, is_mine: true } };
}

function removeReactionLocally(emoji: string, mapping: EmojiMapping): Mapping {
  const count = (mapping[emoji]?.count ?? 0) - 1;
  return noneIfEmpty(count > 0 ? { ...mapping, [emoji]: { count, is_mine: false } } : omit(mapping, [emoji]));
}

/** The mapping without the user's own reaction. */
export function otherUsersReactionsInPick(mapping: Mapping): Mapping {
  const own = userReactionInPick(mapping);
  return mapping && own ? removeReactionLocally(own, mapping) : noneIfEmpty(mapping);
}
