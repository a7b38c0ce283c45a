import { colors, Drawing } from './Drawing';
import { gold, green } from './emptyStates';
import { solidGlyph } from './glyphs';

const lit = (light: string) => new Drawing(56, 56).spot(28, 29, 28, 27, light, 0.5);

/** Despite its name, this is used for every pod that is not completed, most of which are still running. */
export const podFailed = () => solidGlyph(lit(colors.green), 'hourglass-medium', 28, 27, 44, { ...green, depth: 3 });

export const podCompleted = () => solidGlyph(lit(colors.gold), 'verified', 28, 27, 46, { ...gold, depth: 3, turn: 0 });
