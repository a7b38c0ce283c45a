// Building blocks for larger scenes.
import { bell, colors, type Drawing, oval, RIGHT, round } from './Drawing';

/** Embeds a finished picture in another. Its gradient ids are renamed by position, to avoid collisions. */
export function inset(drawing: Drawing, picture: Drawing, x: number, y: number, scale: number) {
  const svg = picture.toString().replaceAll('paint', `inset${x}_${y}_`);
  return drawing.group(`translate(${x} ${y}) scale(${scale})`, () => drawing.add(svg));
}

interface RaysLook {
  readonly color: string;
  readonly strength: number;
  readonly count?: number;
  readonly flatness?: number;
}

/** Light in wedges that fades with the distance. */
export function rays(drawing: Drawing, x: number, y: number, radius: number, look: RaysLook) {
  const { color, strength, count = 18, flatness = 1 } = look;
  const light = drawing.radial(bell(color, strength, 3), 0, 0, radius, 'gradientUnits="userSpaceOnUse"');
  const at = (turn: number) => `${round(radius * Math.cos(turn))} ${round(radius * Math.sin(turn))}`;
  return drawing.group(`translate(${x} ${y}) scale(1 ${flatness})`, () => {
    for (let ray = 0; ray < count; ray++) {
      const angle = ((ray + 0.5) * 2 * Math.PI) / count;
      const half = ray % 2 ? 0.045 : 0.085;
      drawing.fill(`M0 0L${at(angle - half)}L${at(angle + half)}Z`, light);
    }
  });
}

/** A lit disc that serves as a pedestal. */
export function stage(drawing: Drawing, x: number, y: number, radius: number, rim: string) {
  const flat = radius * 0.22;
  const depth = radius * 0.085;
  return drawing
    .spot(x, y + flat * 0.45, radius * 1.3, flat * 1.05, colors.blue, 0.8)
    .fill(
      `M${x - radius} ${y}v${depth}a${radius} ${flat} 0 0 0 ${2 * radius} 0v${-depth}Z`,
      drawing.linear('#1A1A5C, #5A4BFF 30%, #B7B4FF 50%, #5A4BFF 70%, #1A1A5C', RIGHT),
    )
    .fill(oval(x, y, radius, flat), drawing.linear('#3B3B7F, #1B1B52'))
    .stroke(oval(x, y, radius - 1, flat - 0.6), rim, 1.5)
    .fill(oval(x, y, radius * 0.74, flat * 0.7), drawing.radial(`#fff/0.7, ${rim}/0.45 35%, ${colors.violet}/0`));
}

/** A seeded generator of numbers between 0 and 1, so that every run draws the same picture. */
export function randomFrom(seed: number) {
  let state = seed;
  return () => (state = (state * 16807) % 2147483647) / 2147483647;
}
