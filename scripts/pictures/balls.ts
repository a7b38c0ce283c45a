/*
 * Draws sports balls into a drawing that the caller supplies, centred on x and y. The exported
 * functions only choose an icon, colours and a default tilt; ball() layers a body, the icon and a
 * highlight.
 */
import { type Drawing, oval } from './Drawing';
import { solidGlyph } from './glyphs';

/** A ball: the outline of an icon over a body in the colour of its seams. */
function ball(
  drawing: Drawing,
  glyph: string,
  x: number,
  y: number,
  size: number,
  face: string,
  seam: string,
  turn: number,
) {
  // A size of 100 gives a radius of 45.5. The long ball's body is then about 51 by 32 from its
  // centre, tilted by 45 degrees.
  const radius = size * 0.455;
  const isLong = glyph === 'nflball';
  drawing.group(`rotate(${turn} ${x} ${y})`, () => {
    drawing.group(isLong ? `rotate(-45 ${x} ${y})` : '', () =>
      drawing.fill(isLong ? oval(x, y, radius * 1.12, radius * 0.7) : oval(x, y, radius), seam),
    );
    solidGlyph(drawing, glyph, x, y, size, { face, side: [seam, seam], depth: 0.6, turn: 0 });
  });
  // Outside the turned group, so the highlight stays at the upper left whatever the ball's turn.
  drawing.fill(
    oval(x - radius * 0.34, y - radius * 0.42, radius * 0.5, radius * 0.36),
    drawing.radial('#fff/0.6, #fff/0'),
  );
}

export const basketball = (drawing: Drawing, x: number, y: number, size: number, turn = 12) =>
  ball(drawing, 'basketball', x, y, size, '#FFD98A, #F59A24 50%, #B04A06', '#4A1A04', turn);
export const football = (drawing: Drawing, x: number, y: number, size: number, turn = -14) =>
  ball(drawing, 'nflball', x, y, size, '#FFB48C, #E8602E 50%, #8E1E08', '#FFE9DC', turn);
export const soccerBall = (drawing: Drawing, x: number, y: number, size: number, turn = 6) =>
  ball(drawing, 'soccer', x, y, size, '#FFFFFF, #E0DEFF 55%, #8F86E0', '#1A1466', turn);
