import { colors, DIAGONAL, Drawing, star } from './Drawing';

const RIBBON = 'M3 0H31V42L17 33.5L3 42Z';

/** A ribbon with a star, which hangs from the top edge of a card. */
export function challengeDecoration() {
  const drawing = new Drawing(34, 46);
  return drawing
    .fill(RIBBON, '#3D0391', 'transform="translate(0 2)"')
    .fill(RIBBON, drawing.linear(`#B56BFF, ${colors.violet}, #4A04B8`, DIAGONAL))
    .stroke('M6.5 0V35.5M27.5 0V35.5', '#E2C8FF', 1, 'stroke-opacity="0.6" stroke-dasharray="2.5 2.5"')
    .fill(star(17, 17.5, 9, 4.1), '#7A4505')
    .fill(star(17, 16.5, 9, 4.1), drawing.linear('#FFF9DC, #FFC02E'));
}
