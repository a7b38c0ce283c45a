import { playOrders } from '@test/playOrders';

const count = Number(process.env.COUNT ?? 1000);
const seed = Number(process.env.SEED ?? 1);
/** Generous, for a busy machine. */
const MAX_MILLIS_PER_PRESS = 300;

test(
  `in ${count} gift-card orders with injected failures no card is bought twice and no notice is lost or repeated (seed ${seed})`,
  async () => {
    const tally = await playOrders(count, seed);
    if (process.env.COUNT) console.table(tally);
    // Every kind of outcome occurred often enough for the run to be meaningful.
    expect(Math.min(...Object.values(tally))).toBeGreaterThan(count / 200);
  },
  count * MAX_MILLIS_PER_PRESS,
);
