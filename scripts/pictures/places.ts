/*
 * Makes glows from rays and a soft spot around nearly the same centre: first place gets a wider
 * drawing, stronger gold light and sparks, while the other two share one routine and differ only
 * in colour.
 */
import { Drawing, spark } from './Drawing';
import { rays } from './scenery';

const GOLD = '#FFD65A';
const GLINT = '#FFF3BE';

function firstPlace() {
  const drawing = new Drawing(370, 180);
  rays(drawing, 305, 60, 420, { color: GOLD, strength: 0.65, count: 26 }).spot(305, 70, 150, 110, GOLD, 0.55);
  spark(drawing, 150, 38, 7, GLINT);
  spark(drawing, 222, 26, 5);
  return spark(drawing, 205, 84, 4, GLINT);
}

const runnerUp = (color: string) =>
  rays(new Drawing(180, 170), 124, 60, 260, { color, strength: 0.46, count: 22 }).spot(124, 70, 96, 110, color, 0.42);

/** The light behind the first three players of a leaderboard. */
export const places = {
  first: firstPlace,
  second: () => runnerUp('#C9D3F2'),
  third: () => runnerUp('#F0A06A'),
};
