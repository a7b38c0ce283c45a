import { coinStackAt, facingCoin, turnedCoin } from './coins';
import { colors, DIAGONAL, Drawing, oval, spark } from './Drawing';
import { gold, green, pink, sky } from './emptyStates';
import { solidGlyph, type SolidLook } from './glyphs';
import { rays, stage } from './scenery';

function disc() {
  const drawing = new Drawing(35, 35);
  return drawing
    .fill(oval(17.5, 17.5, 17.5), drawing.linear(`${colors.blue}, ${colors.violet}`, DIAGONAL))
    .stroke(oval(17.5, 17.5, 16.9), drawing.linear('#fff/0.6, #fff/0.05'), 1);
}

const glyphOnDisc = (name: string, look: SolidLook) => () =>
  solidGlyph(disc(), name, 17.3, 16.8, 21, { ...look, depth: 1.6, turn: 0 });

function coinsOnDisc() {
  const drawing = disc();
  facingCoin(drawing, 21.5, 14, 7.5);
  facingCoin(drawing, 14.5, 20, 8.5);
  return drawing;
}

/** Three friends on a stage, between coins. It fades out towards the top, where the texts are. */
function background() {
  const drawing = new Drawing(390, 280).spot(195, 230, 260, 220, colors.violet, 0.6);
  rays(drawing, 195, 170, 165, { color: colors.lilac, strength: 0.3 });
  stage(drawing, 195, 222, 135, colors.cyan);
  solidGlyph(drawing, 'user-solid', 128, 174, 88, { ...pink, turn: -6 });
  solidGlyph(drawing, 'user-solid', 262, 174, 88, { ...green, turn: 6 });
  solidGlyph(drawing, 'user-solid', 195, 168, 120, { ...sky, turn: 0 });
  coinStackAt(drawing, 46, 250, 22, 5, 1);
  coinStackAt(drawing, 344, 250, 22, 7, 2);
  turnedCoin(drawing, 70, 112, 15, -25);
  turnedCoin(drawing, 318, 98, 18, 20);
  spark(drawing, 128, 82, 7);
  return spark(drawing, 268, 66, 5, colors.cyan);
}

/** The invitation's explainer, and its background for visitors. */
export const invitation = {
  ico_circle: glyphOnDisc('copy', sky),
  ico_circle_invited_friend: glyphOnDisc('invite-friend', green),
  ico_circle_xp: () => disc().letters('XP', 17.8, 26, 22, '#2B0A8C').letters('XP', 17.5, 24.8, 22, colors.white),
  ico_coin_bundle: coinsOnDisc,
  ico_circle_gift_cards: glyphOnDisc('gift', gold),
  'invite-friends-background': background,
};
