import { playPurchases } from '@test/playPurchases';

const countPerPlatform = Number(process.env.COUNT ?? 1000) / 2;
const seed = Number(process.env.SEED ?? 1);
/** Generous, for a busy machine. */
const MAX_MILLIS_PER_PRESS = 600;

test.each(['ios', 'android'] as const)(
  `on %s, in ${countPerPlatform} purchases and claims with injected failures none is lost or doubled (seed ${seed})`,
  async (platform) => {
    const tally = await playPurchases(platform, countPerPlatform, platform === 'ios' ? seed : seed + 1_000_000);
    if (process.env.COUNT) console.table(tally);
    // Every kind of outcome occurred often enough for the run to be meaningful.
    expect(Math.min(...Object.values(tally))).toBeGreaterThan(countPerPlatform / 200);
  },
  countPerPlatform * MAX_MILLIS_PER_PRESS,
);
