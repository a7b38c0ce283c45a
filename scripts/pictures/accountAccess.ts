/*
 * Draws the pictures for signing in and confirming an account: two provider logos, a celebration
 * and a sent email. Each function creates its own Drawing, adds shapes from back to front and
 * returns it.
 */
import { colors, Drawing, oval, RIGHT, roundedBox, spark } from './Drawing';
import { green } from './emptyStates';
import { flatGlyph, solidGlyph } from './glyphs';

const { blue, cyan, gold, lilac, pink, purple, violet } = colors;

const providerMark = (outline: string) => () => flatGlyph(new Drawing(18, 18), outline, 18, purple);

export const appleLogo = providerMark('apple-logo');
export const googleLogo = providerMark('google-logo');

/** A seal in a burst of confetti. */
export function checkmarkCelebration() {
  const drawing = new Drawing(390, 330).spot(195, 165, 160, 160, colors.green, 0.4);
  const paper = [gold, cyan, pink, lilac, colors.green];
  for (let piece = 0; piece < 22; piece++) {
    // Spreads 22 pieces around the seal, 16.4 degrees apart, which makes almost a full circle. The
    // remainder varies the distance between 112 and 155: piece 1 lies at 24.4 degrees and 141,
    // piece 2 at 40.8 degrees and 126.
    const place = `translate(195 165) rotate(${piece * 16.4 + 8}) translate(${112 + ((piece * 29) % 44)} 0) rotate(${piece * 47})`;
    // Pieces 0, 3, 6 and so on are round; the others are strips.
    const shape = piece % 3 ? roundedBox(-7, -2.5, 14, 5, 2) : oval(0, 0, 3.5);
    drawing.group(place, () => drawing.fill(shape, paper[piece % paper.length] ?? gold));
  }
  solidGlyph(drawing, 'verified', 193, 160, 196, { ...green, depth: 12 });
  spark(drawing, 268, 84, 13);
  spark(drawing, 112, 232, 8);
  return drawing;
}

export function emailSent() {
  const drawing = new Drawing(250, 160).spot(125, 82, 120, 78, violet, 0.7).spot(125, 82, 70, 50, blue, 0.5);
  // Trails behind the envelope. The width 70 - x makes them all end at x = 70: the first is 44
  // wide, the second 58.
  for (const [x, y] of [
    [26, 76],
    [12, 92],
    [34, 108],
  ] as const)
    drawing.fill(roundedBox(x, y, 70 - x, 5, 2.5), drawing.linear(`${cyan}/0, ${cyan}`, RIGHT));
  solidGlyph(drawing, 'envelope', 132, 78, 132);
  drawing.fill(oval(184, 112, 14), purple);
  solidGlyph(drawing, 'filled-checkmark', 184, 111, 48, { ...green, depth: 4, turn: 0 });
  spark(drawing, 204, 28, 8);
  spark(drawing, 62, 34, 5, gold);
  return drawing;
}
