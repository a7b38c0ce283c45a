import { colors, Drawing, oval, round, spark, star } from '../Drawing';
import { solidGlyph } from '../glyphs';

/** Light, middle and shade. */
const metals = {
  bronze: ['#FFD9B0', '#C9773A', '#6A2E0C'],
  silver: ['#FFFFFF', '#B5BEDC', '#525C8C'],
  gold: ['#FFF6CF', '#F3B32F', '#8A500A'],
  violet: ['#E9D5FF', '#8C4BFF', '#31058F'],
  cyan: ['#E6FDFF', '#3BC4F0', '#0A3F8C'],
} as const;
type Metal = keyof typeof metals;

const FROM_UPPER_LEFT = [0.1, 0, 0.9, 1] as const;
/** How far out each feather of a wing reaches, and at which height. */
const FEATHERS = [
  [66, -34],
  [60, -14],
  [50, 6],
  [38, 24],
] as const;

export const hexagon = (radius: number, drop = 0) =>
  `${Array.from({ length: 6 }, (_, corner) => {
    const angle = (Math.PI / 3) * corner - Math.PI / 2;
    return `${corner ? 'L' : 'M'}${round(90 + 0.92 * radius * Math.cos(angle))} ${round(90 + drop + radius * Math.sin(angle))}`;
  }).join('')}Z`;

/** A player level: a cut gem on a metal shield; the higher levels have wings. */
export function level(metal: Metal, gem: Metal, hasWings = true) {
  const drawing = new Drawing(180, 180);
  const [light, middle, shade] = metals[metal];
  const [gemLight, gemMiddle, gemShade] = metals[gem];
  drawing.spot(90, 92, 88, 84, gemMiddle, 0.5);
  for (const side of hasWings ? [1, -1] : []) {
    drawing.group(`translate(90 90) scale(${side} 1)`, () => {
      for (const [x, y] of FEATHERS) {
        const feather = `M22 ${y + 18}Q${round(x * 0.7)} ${y + 12} ${x + 16} ${y - 14}Q${x + 14} ${y + 14} 24 ${y + 36}Z`;
        drawing.fill(feather, drawing.linear(metals[metal].join(', '), [1, 0, 0, 1]));
      }
    });
  }
  drawing
    .fill(hexagon(56, 4), shade)
    .fill(hexagon(56), drawing.linear(`${light}, ${middle} 45%, ${shade}`, FROM_UPPER_LEFT))
    .fill(hexagon(49), drawing.linear(`${shade}, ${light}`, FROM_UPPER_LEFT))
    .fill(hexagon(45), drawing.linear(`${gemMiddle}, ${gemShade}`, FROM_UPPER_LEFT))
    .fill('M90 45L131.4 67.5L90 90Z', gemLight, 'fill-opacity="0.35"')
    .fill('M90 45L48.6 67.5L90 90Z', colors.white, 'fill-opacity="0.3"')
    .fill('M48.6 67.5V112.5L90 90Z', gemLight, 'fill-opacity="0.18"')
    .fill('M90 135L131.4 112.5L90 90Z', '#05051C', 'fill-opacity="0.3"')
    .fill('M131.4 67.5V112.5L90 90Z', '#05051C', 'fill-opacity="0.16"')
    .fill(star(90, 94, 27, 12.4), gemShade, 'fill-opacity="0.8"')
    .fill(star(90, 91, 27, 12.4), drawing.linear(`#FFFFFF, ${light}, ${middle}`));
  return spark(drawing, 128, 44, 9);
}

/** A medal on a ribbon. */
export function badge(glyph: string, metal: Metal) {
  const drawing = new Drawing(100, 100);
  const [light, middle, shade] = metals[metal];
  return drawing.group('translate(8 14) scale(2.1)', () => {
    drawing
      .fill('M12 24L8 38L14.5 35L18 39L21 25ZM28 24L32 38L25.5 35L22 39L19 25Z', drawing.linear('#5C6BFF, #2010A8'))
      .fill(oval(20, 17.6, 15.5), shade)
      .fill(oval(20, 16.6, 15.5), drawing.linear(metals[metal].join(', '), FROM_UPPER_LEFT))
      .fill(oval(20, 16.6, 12), drawing.linear(`${shade}, ${middle}`, FROM_UPPER_LEFT));
    solidGlyph(drawing, glyph, 20, 16.4, 16, { face: `#FFFFFF, ${light}`, side: [shade, shade], depth: 1, turn: 0 });
  });
}
