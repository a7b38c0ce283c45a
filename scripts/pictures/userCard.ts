import { colors, DIAGONAL, Drawing, roundedBox, spark, star } from './Drawing';
import { rays } from './scenery';

/** The light is behind the avatar, on the right. The lower edge is dark, because the name is written on it. */
export function userCardBackground() {
  const drawing = new Drawing(360, 203);
  const card = roundedBox(0, 0, 360, 203, 0);
  drawing.fill(card, drawing.linear('#2F2BC8, #4A12C0, #1C1260', DIAGONAL));
  rays(drawing, 278, 92, 330, { color: '#B7B4FF', strength: 0.3, count: 22 });
  drawing
    .spot(278, 92, 130, 120, '#A86BFF', 0.8)
    .spot(30, 190, 150, 90, colors.blue, 0.6)
    .stroke(star(72, 70, 58, 25), colors.white, 1.4, 'stroke-opacity="0.12"')
    .stroke(star(72, 70, 44, 19), colors.white, 1, 'stroke-opacity="0.1"')
    .fill(card, drawing.linear(`${colors.purple}/0 55%, ${colors.purple}/0.8`));
  spark(drawing, 186, 40, 7);
  return spark(drawing, 338, 34, 5, colors.cyan);
}
