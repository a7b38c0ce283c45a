import { uniqBy } from 'es-toolkit/array';

interface Badge {
  /** Null while the badge is not won. */
  readonly created_timestamp_utc: number | null;
  readonly weight: number;
  readonly arena_code: string;
}

const byWeight = (a: Badge, b: Badge) => a.weight - b.weight;

export const toWonBadges = <B extends Badge>(badges: readonly B[]) =>
  badges.filter((badge) => badge.created_timestamp_utc).sort(byWeight);

/** The next badge to win in each arena. */
export function toLockedBadges<B extends Badge>(badges: readonly B[]) {
  const locked = badges.filter((badge) => badge.created_timestamp_utc === null);
  return uniqBy(locked, (badge) => badge.arena_code).sort(byWeight);
}
