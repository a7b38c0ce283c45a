import { colors, Drawing, spark } from './Drawing';
import { gold, pink, sky } from './emptyStates';
import { solidGlyph } from './glyphs';

/** Two friends and a plus, for the invitation above the suggested follows. */
export function inviteFriends() {
  const drawing = new Drawing(52, 52).spot(26, 26, 26, 26, colors.violet, 0.7);
  solidGlyph(drawing, 'user-solid', 33, 23, 28, { ...pink, depth: 3, turn: 6 });
  solidGlyph(drawing, 'user-solid', 19, 27, 33, { ...sky, depth: 3 });
  solidGlyph(drawing, 'plus-circle', 40, 39, 18, { ...gold, depth: 2, turn: 0 });
  spark(drawing, 7, 10, 3.5);
  return drawing;
}
