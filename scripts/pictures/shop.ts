import { cashBundleOfLevel } from './cash';
import { coinStackAt, turnedCoin } from './coins';
import { colors, DIAGONAL, Drawing, RIGHT, roundedBox, spark } from './Drawing';
import { inset, rays } from './scenery';

const { blue, cyan, gold, purple, violet, white } = colors;

/** A band across the upper left corner of a card, with stitched edges. The app writes the text on it. */
const ribbon = (gradient: string) => () => {
  const drawing = new Drawing(70, 70);
  return drawing
    .fill('M0 68V22L22 0H68Z', drawing.linear(gradient, [0, 1, 1, 0]))
    .stroke('M1 64L64 1M0 25.5L25.5 0', white, 1, 'stroke-opacity="0.45" stroke-dasharray="3 3"');
};

/** Three neutral cards: with a stripe, with a chip, and contactless. */
function paymentMarks() {
  const drawing = new Drawing(96, 20);
  const card = (x: number) => roundedBox(x, 0, 28, 20, 4);
  return drawing
    .fill(card(0), drawing.linear('#4A6BFF, #1A12B8', DIAGONAL))
    .fill('M0 5H28V8.5H0Z', '#0B0640')
    .fill(card(34), drawing.linear('#FFB65A, #E0461A', DIAGONAL))
    .fill(roundedBox(38, 6, 7, 5.5, 1.5), '#FFE9B0')
    .stroke('M38 8.7h7M41.5 6v5.5', '#B8560A', 0.7)
    .stroke('M5 14h8M39 15.3h12', white, 2.3, 'stroke-opacity="0.85"')
    .fill(card(68), white)
    .stroke('M77.5 7.5q1.6 2.5 0 5M81 6q2.6 4 0 8M84.5 4.5q3.6 5.5 0 11', purple, 1.6);
}

/** The surroundings of a bundle's picture on the purchase sheet. The middle stays free for that picture. */
function bundleBackdrop() {
  const drawing = new Drawing(390, 210);
  rays(drawing, 195, 112, 240, { color: '#B7B4FF', strength: 0.3, count: 22, flatness: 0.47 });
  drawing.spot(195, 112, 195, 110, violet, 0.8).spot(195, 186, 150, 22, blue, 0.6);
  inset(drawing, cashBundleOfLevel(1), 18, 96, 0.5);
  inset(drawing, cashBundleOfLevel(2), 290, 88, 0.52);
  coinStackAt(drawing, 78, 190, 23, 3, 4);
  coinStackAt(drawing, 314, 190, 23, 3, 7);
  turnedCoin(drawing, 100, 70, 13, -14);
  turnedCoin(drawing, 298, 62, 16, 16);
  spark(drawing, 80, 38, 6, cyan);
  return spark(drawing, 350, 84, 6, gold);
}

function dailyStrip() {
  const drawing = new Drawing(390, 60);
  drawing.fill('M0 0H390V60H0Z', drawing.linear('#3D1FD8, #6A12E8, #8C1BFF', RIGHT));
  rays(drawing, 330, 30, 300, { color: white, strength: 0.16, count: 24 });
  return drawing.spot(330, 30, 120, 60, gold, 0.28);
}

/** Light around the daily bundle's bag. It has no background, so that the sheet's gold edge shows through. */
function dailySheet() {
  const drawing = new Drawing(390, 520).spot(195, 160, 210, 160, violet, 0.6);
  rays(drawing, 195, 160, 250, { color: '#FFF3BE', strength: 0.35, count: 22, flatness: 0.7 });
  turnedCoin(drawing, 62, 112, 16, -18);
  turnedCoin(drawing, 330, 84, 13, 14);
  turnedCoin(drawing, 322, 206, 18, 22);
  spark(drawing, 48, 204, 7, cyan);
  spark(drawing, 98, 52, 6);
  return spark(drawing, 356, 146, 5, gold);
}

export const shop = {
  promoRibbon: ribbon('#FF5C9E, #FF233E, #B8062E'),
  bundleMultiplierRibbon: ribbon('#4A6BFF, #7E00FF, #C400D8'),
  paymentMarks,
  bundleGlow: () => new Drawing(80, 80).spot(40, 40, 40, 40, violet, 0.42),
  bundleBackdrop,
  dailyStrip,
  dailySheet,
};
