// Runs inside the engine under test.

declare const gc: () => void;
declare const print: (text: string) => void;
declare const HermesInternal: { getInstrumentedStats(): { js_allocatedBytes: number } } | undefined;

const hermes = typeof HermesInternal === 'undefined' ? undefined : HermesInternal;

/** Hermes' clock has a resolution of one millisecond, so a batch must run much longer than that. */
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

/** Milliseconds per run of each task. Tasks alternate and the fastest batch counts, since noise only adds time. */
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

/** Prints the result for `runInEngines` to read. */
export const report = (result: unknown) => (hermes ? print : console.log)(JSON.stringify(result));
