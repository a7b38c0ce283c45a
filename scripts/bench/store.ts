// Benchmarks the handling of a live frame, from the socket's bytes or from its text to the last selector on screen.
import { runInEngines } from './engines/runInEngines';
import type { StoreFigures } from './store/play';

/** The targets apply to Hermes, the JavaScript engine on phones. */
const timesParseAllowed = (markets: number) => (markets === 1 ? 15 : 6);
/** For frames of several markets; a single market mostly pays for the fixed costs. */
const TIMES_PARSE_ALLOWED_COMPRESSED = 12;
/**
 * For the time with 300 events over that with 30: ten times the events may cost at most half as
 * much again.
 */
const TIMES_SMALL_STORE_ALLOWED = 1.5;
/**
 * Applies to the growth between 1,000 and 10,000 played frames, not to the size of the store
 * itself.
 */
const MEMORY_GROWTH_ALLOWED_PERCENT = 10;

/**
 * Turns 0.25 ms into `250 µs`.
 */
const micros = (millis: number) => `${(millis * 1000).toFixed(0)} µs`;
const times = (ratio: number) => `${ratio.toFixed(1)}×`;
const megabytes = (bytes: number) => `${(bytes / 1e6).toFixed(2)} MB`;
const printRow = (cells: readonly string[]) =>
  console.log(
    cells
      .map((cell) => cell.padEnd(23))
      .join('')
      .trimEnd(),
  );

function printFigures(engine: string, { frames, eventList, memory }: StoreFigures) {
  // Only Hermes is held to a goal; other engines get the bare figure. The unrounded value is
  // compared, so 15.04 against a goal of 15 prints as `15.0×` and still misses.
  const judged = (value: number, goal: number, unit: string) =>
    value.toFixed(1) + unit + (engine === 'Hermes' ? ` (${value <= goal ? 'goal' : 'MISSES'} ${goal}${unit})` : '');

  console.log(`\nStore, ${engine}: 300 events, one opened; 40 cells and a ticket of 4 legs selected after every frame`);
  printRow([
    'changed markets',
    'JSON.parse',
    'parsed and decoded',
    'from the text',
    'against JSON.parse',
    'against 30 events',
  ]);
  // The goals are ratios to `JSON.parse` or to the small store in the same run, which makes them
  // depend less on the machine's speed than times would.
  for (const { markets, parse, decoded, whole, wholeWithFewEvents } of frames) {
    printRow([
      String(markets),
      micros(parse),
      micros(decoded),
      micros(whole),
      judged(whole / parse, timesParseAllowed(markets), '×'),
      judged(whole / wholeWithFewEvents, TIMES_SMALL_STORE_ALLOWED, '×'),
    ]);
  }
  printRow(['from the socket', 'compressed', 'against JSON.parse', 'plain', 'against JSON.parse']);
  for (const { markets, parse, compressed, plain } of frames) {
    printRow([
      String(markets),
      micros(compressed),
      markets === 1 ? times(compressed / parse) : judged(compressed / parse, TIMES_PARSE_ALLOWED_COMPRESSED, '×'),
      micros(plain),
      times(plain / parse),
    ]);
  }
  console.log(
    `the list of 300 events sent again: ${micros(eventList.whole)}, of which JSON.parse ${micros(eventList.parse)}`,
  );
  // 10.5 MB after 10.0 MB gives 5.0 %. Shrinking memory gives a negative figure, which meets the
  // goal.
  const growth = judged((memory.after10000 / memory.after1000 - 1) * 100, MEMORY_GROWTH_ALLOWED_PERCENT, ' %');
  console.log(
    `memory: ${megabytes(memory.after1000)} after 1,000 frames, ${megabytes(memory.after10000)} after 10,000: ${growth}`,
  );
}

void runInEngines<StoreFigures>('scripts/bench/store/play.ts').then((results) => {
  // Results are keyed by engine name, and the name `Hermes` is what turns on the goals in
  // `judged`.
  for (const [engine, figures] of Object.entries(results)) printFigures(engine, figures);
});
