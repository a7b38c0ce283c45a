// Small pictures shown next to amounts and in rows.
import { cashBundle } from './cash';
import { coin, facingCoin } from './coins';
import { colors, Drawing, hexagon, mark, oval, roundedBox, spark } from './Drawing';
import { solidGlyph } from './glyphs';
import { inFolder } from './pictures';
import { sliderThumb } from './slider';
import { withdrawalMethods } from './withdrawalMethods';

function highStakeCoins() {
  const drawing = new Drawing(40, 40);
  facingCoin(drawing, 25.5, 14, 13);
  facingCoin(drawing, 15, 24, 14.5);
  return spark(drawing, 33.5, 32, 5);
}

/** An upright note, so that it differs from the round coin in shape as well. */
function cashMark() {
  const drawing = new Drawing(40, 40);
  return drawing
    .fill(roundedBox(7, 4, 26, 35, 6), '#0B6B28')
    .fill(roundedBox(7, 1.5, 26, 35, 6), drawing.linear('#B6FFC4, #3FE05B 35%, #14A83A', [0.1, 0, 0.8, 1]))
    .stroke(roundedBox(9.8, 4.3, 20.4, 29.4, 4), '#F1FFF3', 1.3, 'stroke-opacity="0.75"')
    .fill(oval(20, 19.8, 8.8), '#0B6B28', 'fill-opacity="0.35"')
    .fill(oval(20, 19, 8.8), colors.white)
    .fill(mark(19.5, 18.5, 5.3), '#0F8A33');
}

function xp() {
  const drawing = new Drawing(40, 40);
  const shape = hexagon(20, 20, 16);
  return drawing
    .stroke(shape, '#2B0A8C', 5)
    .fill(shape, drawing.linear('#8C5BFF, #4A12D8'))
    .stroke(shape, '#B58BFF', 2)
    .letters('XP', 20, 27.2, 21, colors.white);
}

const redemption = () =>
  solidGlyph(new Drawing(40, 40), 'withdraw', 20, 20, 32, {
    face: '#8C7BFF, #3A1BE0',
    side: ['#1E0470', '#1E0470'],
    depth: 1.6,
    turn: 0,
  });

const instantPurchase = () =>
  solidGlyph(new Drawing(40, 40).spot(20, 21, 20, 19, colors.green, 0.45), 'boosted-odds', 20, 19.5, 33, {
    face: '#E6FFEA, #57EB6F 45%, #14A83A',
    side: ['#05401A', '#0B6B28'],
    depth: 2.4,
    turn: 8,
  });

const backspace = () =>
  new Drawing(21, 19)
    .stroke(
      'M7.3 3H17a2.5 2.5 0 0 1 2.5 2.5v8a2.5 2.5 0 0 1-2.5 2.5H7.3a2 2 0 0 1-1.5-.7L1.7 10.5a1.5 1.5 0 0 1 0-2L5.8 3.7a2 2 0 0 1 1.5-.7Z',
      colors.purple,
      1.7,
    )
    .stroke('M9.8 6.8l5.4 5.4M15.2 6.8l-5.4 5.4', colors.purple, 1.7);

/** These are written as PNG. */
export const imageIcons = {
  'coinIcons/small': coin,
  highStakeCoins,
  QuarnVertical: cashMark,
  'quarnCashBundles/CashBundle06': cashBundle,
  'xpAssets/xpIcon': xp,
  withdrawal: redemption,
  ...inFolder('withdrawalMethods', withdrawalMethods),
  'paymentMethods/instantPurchase': instantPurchase,
  keyboard_backspace: backspace,
  sliderThumb,
};
