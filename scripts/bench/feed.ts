/** Benchmarks the Sports tab in the browser with 300 events: scroll performance. */
import { loadavg } from 'node:os';

import { median } from 'es-toolkit/math';

import { CARDS, CHANNELS, EVENTS, LIST, type Scroll, scrollFor } from './feed/probes';
import { renderCounter, rendersDuring } from './redraws/renders';
import { phones } from '../../local_server/accounts/people';
import { openApp, type RunningApp } from '../../test/browser/openApp';

const RUNS = 5;
const CPU_SLOWDOWN = 4;
const SCROLL_MILLIS = 6000;
const POINTS_PER_SECOND = 1000;
/** Longer than a cell's glow animation. */
const SETTLING_MILLIS = 1500;
const MORE_DROPPED_ALLOWED_PERCENT = 5;
const SCREENS_ALLOWED = 3;
const RUNS_PER_CARD_ALLOWED = 160;
const CARD_OF_PROPS = 'props.testID?.match(/listItem.[0-9]+$/)?.[0]';

const verdict = (isMet: boolean, goal: string) => `(${isMet ? 'goal' : 'MISSES'}: ${goal})`;

async function scroll({ page, server }: RunningApp, hasFeed: boolean) {
  await page.locator(LIST).evaluate((list) => void (list.scrollTop = 0));
  // Recently changed cells glow when they scroll into view, so both kinds of run start right after such changes.
  server.advance(1000);
  await page.waitForTimeout(SETTLING_MILLIS);
  const feed = hasFeed ? setInterval(() => server.advance(1000), 1000) : undefined;
  return page.evaluate<Scroll>(scrollFor(SCROLL_MILLIS, POINTS_PER_SECOND)).finally(() => clearInterval(feed));
}

async function measureScrolling(app: RunningApp) {
  const { page } = app;
  const devtools = await page.context().newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
  const still: Scroll[] = [];
  const live: Scroll[] = [];
  // Warm-up: the first scroll fetches the logos and mounts the rows that later scrolls recycle.
  await scroll(app, true);
  for (let run = 0; run < RUNS; run++) {
    still.push(await scroll(app, false));
    live.push(await scroll(app, true));
  }

  const droppedPercent = (runs: Scroll[]) => median(runs.map(({ dropped, frames }) => (100 * dropped) / frames));
  const summary = (runs: Scroll[]) =>
    `${droppedPercent(runs).toFixed(1)} % (${runs.map(({ dropped }) => dropped).join(', ')})`;
  const more = droppedPercent(live) - droppedPercent(still);
  console.log(
    `  frames dropped of ${(SCROLL_MILLIS * 60) / 1000}: without the feed ${summary(still)}, with it ${summary(live)}`,
  );
  console.log(
    `  the feed costs ${more.toFixed(1)} % of the frames`,
    verdict(more <= MORE_DROPPED_ALLOWED_PERCENT, `${MORE_DROPPED_ALLOWED_PERCENT} %`),
  );

  const cards = Math.max(...[...still, ...live].map(({ mostCards }) => mostCards));
  const heightOf = (selector: string) =>
    page
      .locator(selector)
      .first()
      .evaluate((view) => view.clientHeight);
  const height = cards * (await heightOf(CARDS));
  const screens = height / (await heightOf('body'));
  const lists = height / (await heightOf(LIST));
  console.log(
    `  cards mounted: at most ${cards}, which is ${screens.toFixed(1)} screens or ${lists.toFixed(1)} times the list's height`,
    verdict(screens <= SCREENS_ALLOWED, `${SCREENS_ALLOWED} screens`),
  );
}

/** Unlike the dropped frames, this figure does not depend on the machine's load. */
async function countRecycling({ page }: RunningApp) {
  async function scrollDown() {
    for (let step = 0; step < 40; step++) {
      await page.locator(LIST).evaluate((list) => void (list.scrollTop += 100));
      await page.waitForTimeout(100);
    }
  }
  // Warm-up: mounts the rows that the second scroll recycles.
  await scrollDown();
  await page.locator(LIST).evaluate((list) => void (list.scrollTop = 0));
  await page.waitForTimeout(SETTLING_MILLIS);

  const { parts, elsewhere } = await rendersDuring(page, scrollDown);
  const cards = Object.values(parts);
  // The median, because a scroll sometimes mounts one more row.
  const perCard = Math.round(median(cards));
  console.log(
    `  component runs for each of ${cards.length} recycled cards: ${perCard}, and ${Math.round(elsewhere / cards.length)} in the list around it`,
    verdict(perCard <= RUNS_PER_CARD_ALLOWED, `${RUNS_PER_CARD_ALLOWED}`),
  );
}

/** Each measurement opens its own simulated phone, so that counting renders never slows a scroll. */
async function onChannel(channelId: number, measure: (app: RunningApp) => Promise<void>, script = '') {
  const app = await openApp({
    events: EVENTS,
    signedInAs: phones.player,
    prepare: (page) => page.addInitScript(script),
  });
  try {
    await app.page.getByTestId(`channel.${channelId}`).tap();
    await app.page.locator(CARDS).first().waitFor();
    await app.page.waitForTimeout(2 * SETTLING_MILLIS);
    await measure(app);
  } finally {
    await app.close();
  }
}

async function main() {
  console.log(
    `\nFeed, Chromium: ${EVENTS} events, a live frame each second; scrolls with the CPU slowed ${CPU_SLOWDOWN} times`,
  );
  for (const [name, channelId] of Object.entries(CHANNELS)) {
    console.log(`${name} (the machine's load is ${loadavg()[0]?.toFixed(1)})`);
    await onChannel(channelId, countRecycling, renderCounter(CARD_OF_PROPS));
    await onChannel(channelId, measureScrolling);
  }
}

void main();
