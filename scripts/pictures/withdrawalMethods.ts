import { colors, Drawing, oval } from './Drawing';
import { glyphPath } from './glyphs';
import { UNITS_PER_EM } from '../icons/outline';

const SIDE = 35;
const GLYPH_SIZE = 22;

export const BANK =
  'M17.5 8L27 13.8V15.6H8V13.8ZM10 17h2.6v6H10ZM16.2 17h2.6v6h-2.6ZM22.4 17H25v6h-2.6ZM8 24.4H27V26.6H8Z';
const HANDSET = 'M13.5 8h8a2 2 0 0 1 2 2v15a2 2 0 0 1 -2 2h-8a2 2 0 0 1 -2 -2V10a2 2 0 0 1 2 -2ZM14.5 11h6';

function tile(gradient: string) {
  const drawing = new Drawing(SIDE, SIDE);
  const square = (edge: number, look: string) =>
    `<rect x="${edge}" y="${edge}" width="${SIDE - 2 * edge}" height="${SIDE - 2 * edge}" rx="${9 - edge}" ${look}/>`;
  return drawing
    .add(square(0, `fill="${drawing.linear(gradient, [0.1, 0, 0.9, 1])}"`))
    .add(square(0.6, 'fill="none" stroke="#fff" stroke-opacity="0.28"'));
}

function withGlyph(drawing: Drawing, name: string) {
  const edge = (SIDE - GLYPH_SIZE) / 2;
  const place = `translate(${edge} ${edge}) scale(${GLYPH_SIZE / UNITS_PER_EM})`;
  return drawing.fill(glyphPath(name), colors.white, `transform="${place}"`);
}

export const withdrawalMethods = {
  bankWire: () => tile('#5C7BFF, #2410C8').fill(BANK, colors.white),
  bank_transfer: () => tile('#8C7BFF, #3A1BE0').fill(BANK, colors.white),
  bitcoin: () =>
    tile('#FFC25A, #E8791A')
      .stroke(oval(17.5, 17.5, 10), colors.white, 1.8)
      .letters('B', 17.6, 23, 17, colors.white),
  cashApp: () => tile('#5CE87A, #109A3A').stroke(HANDSET, colors.white, 2),
  skrill: () => withGlyph(tile('#B56BFF, #6A12D8'), 'envelope'),
  fiserv: () => withGlyph(tile('#4FC8FF, #1550D0'), 'card'),
};
