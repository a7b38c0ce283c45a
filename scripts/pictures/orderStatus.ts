/*
 * Builds two 120 by 120 pictures, each a solid glyph over the same violet and blue glow; the phone
 * one adds a small hint glyph on a purple disc.
 */
import { colors, Drawing, oval, spark } from './Drawing';
import { gold } from './emptyStates';
import { solidGlyph } from './glyphs';

const { blue, purple, violet } = colors;

const glow = () => new Drawing(120, 120).spot(60, 60, 60, 60, violet, 0.7).spot(60, 60, 40, 40, blue, 0.5);

function sad() {
  const drawing = glow();
  solidGlyph(drawing, 'rpm-expression-sad', 59, 57, 108, { depth: 6 });
  return drawing;
}

function phoneVerification() {
  const drawing = glow();
  solidGlyph(drawing, 'phone', 54, 58, 100, { depth: 6 });
  drawing.fill(oval(86, 36, 12), purple);
  // The spread comes first, so this depth and turn win over any in gold.
  solidGlyph(drawing, 'hint', 86, 35, 46, { ...gold, depth: 4, turn: 0 });
  spark(drawing, 18, 92, 5);
  return drawing;
}

export const orderStatusPictures = { sad, 'phone-verification': phoneVerification };
