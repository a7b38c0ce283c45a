// Runs inside the engine under test.

declare const gc: () => void;
declare const print: (text: string) => void;
declare const HermesInternal: { getInstrumentedStats(): { js_allocatedBytes: number } } | undefined;

const hermes = typeof HermesInternal === 'undefined' ? undefined : HermesInternal;

/** Hermes' clock has steps of a millisecond, so a batch must last many of them. */
const BATCH_MILLIS = 60;
const ROUNDS = 7;

function millisPerRun(task: () => void) {
  const start = Date.now();
  let runs = 0;
  do {
    task();
    runs++;
  } while (Date.now() - start < BATCH_MILLIS);
  return (Date.now() - start) / runs;
}

/** Milliseconds for one run of each task. They take turns and the best batch counts, as other programs only add time. */
export function bestTimes<Name extends string>(tasks: Record<Name, () => void>) {
  const best = {} as Record<Name, number>;
  for (let round = 0; round < ROUNDS; round++) {
    for (const name in tasks) best[name] = Math.min(best[name] ?? Infinity, millisPerRun(tasks[name]));
  }
  return best;
}

export function bytesInUse() {
  gc();
  gc();
  return hermes ? hermes.getInstrumentedStats().js_allocatedBytes : process.memoryUsage().heapUsed;
}

/** Hands the result to `runInEngines`. */
export const report = (result: unknown) => (hermes ? print : console.log)(JSON.stringify(result));
