import { coinStackAt, turnedCoin } from './coins';
import { colors, DIAGONAL, Drawing, oval, RIGHT, roundedBox, spark } from './Drawing';
import { gold, pink, sky } from './emptyStates';
import { solidGlyph } from './glyphs';
import { rays } from './scenery';

/** Objects stand at the left or at the top, because the app shows an amount over the lower right. */
function backdrop(gradient: string, light: string) {
  const drawing = new Drawing(128, 74);
  drawing.fill('M0 0H128V74H0Z', drawing.linear(gradient, DIAGONAL));
  rays(drawing, 40, 38, 130, { color: colors.white, strength: 0.14, count: 16 });
  return drawing.spot(40, 38, 58, 48, light, 0.55);
}

function rewardsPicks() {
  const drawing = backdrop('#2F49FF, #2A0E9C', '#64B5FF');
  solidGlyph(drawing, 'boosted-offers', 36, 33, 58, { ...gold, depth: 4.5, turn: -14 });
  spark(drawing, 12, 58, 4, colors.cyan);
  return spark(drawing, 76, 16, 5.5);
}

function rewardsChallenges() {
  const drawing = backdrop('#8A2BFF, #34098F', '#FF7BF0');
  solidGlyph(drawing, 'superbowl', 34, 35, 56, { ...gold, depth: 4.5 });
  spark(drawing, 12, 22, 4, colors.cyan);
  return spark(drawing, 74, 18, 5.5);
}

function rewardsInvite() {
  const drawing = backdrop('#0FA3E8, #1730A8', '#9FF5FF');
  for (const [index, look] of [sky, pink, gold, {}].entries())
    solidGlyph(drawing, 'user-solid', 22 + 28 * index, 15, 31, { ...look, depth: 1.8, turn: 0 });
  return drawing;
}

function rewardsReferrals() {
  const drawing = backdrop('#6A2BFF, #1B0E7A', '#B58BFF');
  solidGlyph(drawing, 'chart-bar', 40, 36, 58, { ...sky, depth: 4.5 });
  return spark(drawing, 76, 16, 5.5);
}

function rewardsGiftCards() {
  const drawing = backdrop('#FF5AA0, #5A1BB8', '#FFC2E6');
  const outlined = 'stroke="#B8720F" stroke-width="1.1" stroke-linejoin="round"';
  drawing.group('translate(47 32) rotate(-9) scale(1.14)', () =>
    drawing
      .fill(roundedBox(-32, -19, 64, 42, 6), '#5A0A3C')
      .fill(roundedBox(-32, -22, 64, 42, 6), drawing.linear('#FF8BC8, #FF3D93 45%, #C4125E', DIAGONAL))
      .fill('M-14 -22H-5V20H-14ZM-32 -5H32V3H-32Z', drawing.linear('#FFF3C4, #FFC93B', RIGHT))
      .fill('M-10 -3C-24 -20 -33 -10 -10 -1ZM-9 -3C4 -20 14 -10 -9 -1Z', drawing.linear('#FFFBE4, #FFB92E'), outlined)
      .fill(oval(-9.5, -1.5, 3.6), '#FFE894', outlined)
      .stroke(roundedBox(-31, -21, 62, 40, 5.4), colors.white, 1.2, 'stroke-opacity="0.45"'),
  );
  return spark(drawing, 102, 13, 5.5);
}

function rewardsCoins() {
  const drawing = backdrop('#5A2BFF, #240A84', '#FFD65A');
  turnedCoin(drawing, 96, 22, 12, 12);
  turnedCoin(drawing, 67, 21, 15.5, -4);
  coinStackAt(drawing, 22, 66, 15, 3, 3);
  turnedCoin(drawing, 32, 27, 20, -12);
  return spark(drawing, 116, 14, 5);
}

/** The pictures of the cards on the Rewards page. */
export const rewardsPictures = {
  rewardsPicks,
  rewardsChallenges,
  rewardsInvite,
  rewardsReferrals,
  rewardsGiftCards,
  rewardsCoins,
};
