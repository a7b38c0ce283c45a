import { playSubmits } from '@test/playSubmits';

// `npm run bench -- submits` sets these for a long run.
const count = Number(process.env.COUNT ?? 2000);
const seed = Number(process.env.SEED ?? 1);
/** A press takes about 20 ms on a busy machine. */
const MAX_MILLIS_PER_PRESS = 300;

test(
  `in ${count} submits with injected failures nothing is staked twice and the user is told the truth (seed ${seed})`,
  async () => {
    const tally = await playSubmits(count, seed);
    if (process.env.COUNT) console.table(tally);
    // Every kind of outcome occurred often enough for the run to be meaningful.
    expect(Math.min(...Object.values(tally))).toBeGreaterThan(count / 200);
  },
  count * MAX_MILLIS_PER_PRESS,
);
