/** Counts in the browser which parts of a screen re-render on a change. To cover another screen, add a scene. */
import { account } from './redraws/account';
import { activityFeed } from './redraws/activityFeed';
import { challenges } from './redraws/challenges';
import { eventChat } from './redraws/eventChat';
import { eventMarkets } from './redraws/eventMarkets';
import { leaderboard } from './redraws/leaderboard';
import { profile } from './redraws/profile';
import { renderCounter } from './redraws/renders';
import type { Scene } from './redraws/Scene';
import { sportsFeed } from './redraws/sportsFeed';
import { usersList } from './redraws/usersList';
import { openApp } from '../../test/browser/openApp';

/**
 * `sportsFeed` is itself a list of scenes, hence the spread. Scenes are played and printed in this
 * order.
 */
const scenes: readonly Scene[] = [
  ...sportsFeed,
  activityFeed,
  usersList,
  eventMarkets,
  eventChat,
  profile,
  leaderboard,
  challenges,
  account,
];

/**
 * A missed goal is only printed and the next row still runs, whereas an exception skips the
 * remaining rows, closes the app and ends the whole benchmark.
 */
async function play({ title, options, partOf, open, rows }: Scene) {
  console.log(title);
  // The counter is an init script because those run before the page's own scripts, so it is in
  // place for the first render.
  const app = await openApp({ ...options, prepare: (page) => page.addInitScript(renderCounter(partOf)) });
  try {
    await open(app);
    for (const { change, goal, measure } of rows) {
      const { seen, isMet } = await measure(app);
      console.log(`  ${change}: ${seen} (${isMet ? 'goal' : 'MISSES'}: ${goal})`);
    }
  } finally {
    await app.close();
  }
}

async function main() {
  console.log('\nRedraws, Chromium');
  for (const scene of scenes) await play(scene);
}

void main();
