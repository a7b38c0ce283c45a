/*
 * Works out which badges a member has won from the weekly rankings, and builds the texts that
 * explain how to win them. `pastWeeksOf` finds the member's place in the finished weeks, and
 * `badgesOf` tests each kind of badge against those weeks. Nothing is stored here: wins are
 * computed again on each call.
 */
import type { Member } from './Member';
import type { View } from './View';
import { hitRateOf, PAST_WEEKS, type Result, resultsOf, startOf, weekAt } from './weeks';

/**
 * Keep the strictest place first. The leaderboard takes the first entry that fits, so rank 2 gets
 * the podium picture and not the top ten's.
 */
export const placeBadges = [
  { code: 'champion', name: 'Champion', picture: 'badgeCrown', place: 1, text: 'Win a week.' },
  { code: 'podium', name: 'Podium', picture: 'badgeBolt', place: 3, text: 'Finish a week in the top 3.' },
  { code: 'top_ten', name: 'Top Ten', picture: 'badgeFlag', place: 10, text: 'Finish a week in the top 10.' },
];

const kinds = [
  ...placeBadges.map((kind) => ({ ...kind, isWon: (_: Result, rank: number) => rank <= kind.place })),
  {
    code: 'sharp',
    name: 'Sharp Eye',
    picture: 'badgeStar',
    text: 'Hit more than half of your picks in a week.',
    // Exactly 50 percent is not enough, and a null hit rate counts as 0.
    isWon: (result: Result) => (hitRateOf(result) ?? 0) > 50,
  },
];

/** A member's finished weeks, the latest first. */
export function pastWeeksOf(member: Member, { community, world }: View) {
  return Array.from({ length: PAST_WEEKS }, (_, index) => {
    const week = weekAt(world.clock.now) - 1 - index;
    const results = resultsOf(community, week);
    // The rank is the position in the week's results, so it depends on their order. The member
    // must be listed there, even without picks: at -1 `result` would be undefined and the filter
    // below would throw.
    const place = results.findIndex((result) => result.member === member);
    return { end: startOf(week + 1) - 1, result: results[place]!, rank: place + 1 };
  }).filter(({ result }) => result.picks);
}

/** For each kind of badge: its entry in the profile, and every time it was won. */
export function badgesOf(member: Member, view: View) {
  const weeks = pastWeeksOf(member, view);
  return kinds.map(({ code, name, picture, text, isWon }, weight) => {
    const badge = {
      code,
      arena_code: code,
      name,
      short: name,
      description: text,
      text,
      weight,
      count: 1,
      image_url: view.picture(picture),
    };
    // One week can win several kinds: rank 1 earns all three place badges, rank 4 just the top
    // ten.
    const wins = weeks
      .filter(({ result, rank }) => isWon(result, rank))
      .map(({ end, rank, result }) => ({
        ...badge,
        created_timestamp_utc: end,
        text: `Place ${rank}: ${result.hits} of ${result.picks} won`,
        details: new Date(end).toLocaleDateString('en-US', { dateStyle: 'medium', timeZone: 'Etc/GMT+5' }),
      }));
    // The weeks run from the latest back, so the first win is the newest one. The profile shows
    // that win with the total count.
    return { listed: wins[0] ? { ...wins[0], count: wins.length } : { ...badge, details: '' }, wins };
  });
}

/** Each banner lists the other badges first, and ends with its own. */
export const badgeBanners = (view: View) =>
  kinds.map((kind) => ({
    arena_code: kind.code,
    maximized_title: `How to earn ${kind.name}`,
    maximized_text: 'Badges are given every Sunday, for the coin picks of the week before.',
    maximized_banners: [...kinds.filter((other) => other !== kind), kind].map(({ name, picture, text }) => ({
      icon_url: view.picture(picture),
      title: name,
      text,
    })),
  }));
