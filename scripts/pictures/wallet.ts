import { cashBundleOfLevel } from './cash';
import { turnedCoin } from './coins';
import { colors, Drawing, DIAGONAL, oval, roundedBox, spark, star } from './Drawing';
import { gold } from './emptyStates';
import { solidGlyph } from './glyphs';
import { standingPlaceholder } from './players/placeholders';
import { inset, stage } from './scenery';

const { white } = colors;
const times = (count: number, path: (index: number) => string) =>
  Array.from({ length: count }, (_, index) => path(index)).join('');

/** Engraved rings and waves under two streaks of light. */
function cardFace(gradient: string, engraving: string) {
  const drawing = new Drawing(355, 203);
  const rings = times(22, (ring) => oval(262, 128, 40 + ring * 15));
  const wave = (y: number) => `M0 ${y}${times(18, (crest) => `q10 ${crest % 2 ? 7 : -7} 20 0`)}`;
  const waves = times(9, (row) => wave(150 + row * 6));
  return drawing
    .fill('M0 0H355V203H0Z', drawing.linear(gradient, DIAGONAL))
    .stroke(rings, engraving, 0.8, 'stroke-opacity="0.16"')
    .stroke(waves, engraving, 0.6, 'stroke-opacity="0.13"')
    .fill('M0 203L120 0H190L70 203ZM96 203L216 0H232L112 203Z', white, 'fill-opacity="0.07"');
}

function coinsCard() {
  const drawing = cardFace('#FFD98A, #F0A534 45%, #B8650E', white)
    .stroke(star(84, 128, 64, 28), white, 1.6, 'stroke-opacity="0.28"')
    .stroke(star(84, 128, 50, 22), white, 1, 'stroke-opacity="0.2"')
    .spot(272, 100, 130, 100, '#FFF3C4', 0.6);
  turnedCoin(drawing, 204, 124, 19, -16);
  turnedCoin(drawing, 334, 70, 13, 14);
  turnedCoin(drawing, 272, 101, 47, -8);
  spark(drawing, 322, 118, 9);
  return spark(drawing, 214, 70, 6);
}

function xpCard() {
  const drawing = cardFace('#7A5BFF, #4A1BE0, #24067E', '#C9B8FF').spot(262, 104, 120, 110, '#B98CFF', 0.5);
  solidGlyph(drawing, 'rocket', 262, 100, 104, { face: '#FFFFFF, #C9B8FF, #8C5BFF', side: ['#1E0470', '#3A10B8'] });
  spark(drawing, 196, 76, 5);
  return spark(drawing, 330, 70, 8);
}

/** The relief is on the left, because the app shows the parts of the balance on the right. */
function cashCard() {
  const drawing = cardFace('#6CF285, #28C84A, #0B7A2C', white).spot(88, 116, 120, 100, colors.greenLight, 0.5);
  const cash = cashBundleOfLevel(4);
  inset(drawing, cash, 14, 42, 150 / cash.width);
  return drawing;
}

/** The Account tab of a visitor, behind `visitor`. */
function unauthorized() {
  const drawing = new Drawing(390, 844);
  return drawing
    .fill('M0 0H390V844H0Z', drawing.linear(`#1A1668, #1B1262 45%, ${colors.purple} 80%`))
    .spot(350, 90, 300, 280, colors.pink, 0.3)
    .spot(20, 160, 280, 260, '#2F7BFF', 0.45)
    .spot(195, 400, 230, 230, colors.violet, 0.8);
}

/** A player among the three currencies. The app fits it between the status bar and the sign-in plaque. */
function visitor() {
  const drawing = new Drawing(390, 570).letters('YOUR PICKS. YOUR REWARDS.', 195, 48, 36, white);
  for (const [card, turn, x] of [
    [cashCard(), -16, 22],
    [xpCard(), 16, 208],
  ] as const) {
    drawing
      .add(`<clipPath id="card${x}"><path d="${roundedBox(x, 150, 355 * 0.45, 203 * 0.45, 9)}"/></clipPath>`)
      .add(`<g clip-path="url(#card${x})" transform="rotate(${turn} ${x + 80} 195)">`);
    inset(drawing, card, x, 150, 0.45).add('</g>');
  }
  stage(drawing, 195, 522, 120, colors.cyan);
  standingPlaceholder(drawing, 'translate(195 80) scale(0.75)');
  turnedCoin(drawing, 62, 372, 24, -14);
  turnedCoin(drawing, 332, 350, 18, 12);
  spark(drawing, 300, 100, 9);
  spark(drawing, 70, 108, 6, colors.cyan);
  return spark(drawing, 344, 430, 7, colors.gold);
}

/** Stands in for a brand's logo, so it fills a circle. */
function defaultGift() {
  const drawing = new Drawing(120, 120);
  drawing.fill(oval(60, 60, 60), drawing.linear('#7A5BFF, #24067E', DIAGONAL));
  solidGlyph(drawing, 'gift', 59, 57, 68, { ...gold, depth: 5 });
  return spark(drawing, 96, 36, 7);
}

export const walletPictures = {
  GoldCoinsCardBackground: coinsCard,
  XPCardBackground: xpCard,
  QuarnCardBackground: cashCard,
  'profile/unauthorized': unauthorized,
  'profile/visitor': visitor,
  'default-gift': defaultGift,
};
