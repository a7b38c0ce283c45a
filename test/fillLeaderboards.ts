import type { LocalServer } from '../local_server/LocalServer';
import { json } from '../local_server/Route';

interface Board {
  readonly rows: number;
  readonly ownPlace: number;
  /** A rank better than the place ties the user with all the rows between the two. */
  readonly ownRank?: number;
}

/** Replaces the rows of every leaderboard that the server sends to a signed-in user with copies of its leader. */
export function fillLeaderboards({ faults }: LocalServer, { rows, ownPlace, ownRank = ownPlace }: Board) {
  function fill(_: string, value: { data?: object[]; current_user?: object } | null) {
    if (!value?.data || !value.current_user) return value;
    const [leader] = value.data;
    const current_user = { ...value.current_user, rank: ownRank };
    const data = Array.from({ length: rows }, (_, index) => {
      const place = index + 1;
      const rank = place > ownRank && place < ownPlace ? ownRank : place;
      return place === ownPlace ? current_user : { ...leader, rank, user_fkey: `row${place}`, username: `row${place}` };
    });
    return { ...value, data, current_user };
  }
  faults.add({
    kind: 'damagedReply',
    on: 'Get_Leaderboard',
    times: Infinity,
    damage: (reply) => json(JSON.parse(String(reply.body), fill)),
  });
}
