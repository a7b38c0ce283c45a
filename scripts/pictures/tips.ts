import { colors, Drawing } from './Drawing';
import { gold, green, pink, sky } from './emptyStates';
import { solidGlyph, type SolidLook } from './glyphs';

const tip = (glyph: string, look: SolidLook) => () =>
  solidGlyph(new Drawing(40, 40).spot(20, 20, 20, 20, colors.violet, 0.6), glyph, 19.5, 18.5, 30, {
    ...look,
    depth: 3,
  });

/** The tips on finding players, under an empty arena. */
export const tips = {
  highStakes: tip('rocket', green),
  leaderboard: tip('superbowl', gold),
  search: tip('magnify', sky),
  friends: tip('boosted-user', pink),
};
