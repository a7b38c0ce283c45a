import { cashBundle } from './cash';
import { coinStack, coinStackAt, facingCoin } from './coins';
import { colors, DIAGONAL, Drawing, spark } from './Drawing';
import { rays } from './scenery';

const { blue, cyan, gold, pink, purple, violet, white } = colors;

/** Behind the signed-out plaque: its texts stand on the left, its buttons below. */
function plaque() {
  const drawing = new Drawing(390, 120);
  drawing
    .fill('M0 0H390V120H0Z', drawing.linear('#2A1B9C, #2A1080 55%, #4A12B8', DIAGONAL))
    .spot(336, 26, 150, 80, pink, 0.34)
    .spot(40, 10, 190, 100, blue, 0.55);
  rays(drawing, 338, 40, 250, { color: white, strength: 0.16, count: 22 });
  drawing.group('rotate(10 352 36)', () => facingCoin(drawing, 352, 36, 20));
  facingCoin(drawing, 318, 26, 11);
  spark(drawing, 330, 52, 5);
  spark(drawing, 296, 40, 4, gold);
  return drawing.fill('M0 60H390V120H0Z', drawing.linear(`${purple}/0, ${purple}/0.55`));
}

/** The new player's gift, around the height `y`. It fades into the screen on every side. */
const welcome = (height: number, y: number, reach: number) => () => {
  const drawing = new Drawing(390, height);
  drawing.spot(195, y, 230, reach, violet, 0.75).spot(195, y, 130, reach * 0.6, pink, 0.3);
  rays(drawing, 195, y, 195, { color: white, strength: 0.22, count: 22, flatness: Math.min(1, reach / 195) });
  drawing.group(`translate(195 ${y})`, () => {
    drawing.spot(0, 84, 150, 22, '#000', 0.5);
    coinStackAt(drawing, -84, 62, 36, 7, 1);
    coinStackAt(drawing, 86, 62, 36, 9, 2);
    drawing.group('rotate(-8)', () => facingCoin(drawing, 0, -6, 68));
    coinStackAt(drawing, -44, 86, 34, 3, 3);
    coinStackAt(drawing, 46, 88, 34, 2, 4);
    drawing.group('rotate(-20 -122 -62)', () => facingCoin(drawing, -122, -62, 19));
    drawing.group('rotate(18 116 -80)', () => facingCoin(drawing, 116, -80, 14));
    spark(drawing, 62, -76, 10);
    spark(drawing, -74, -88, 6, cyan);
    spark(drawing, 148, -18, 6, gold);
    spark(drawing, -150, 4, 5);
  });
  return drawing;
};

/** What the local server's permissions point to. */
export const promotions = {
  plaque,
  welcome: welcome(780, 500, 260),
  welcomeSmall: welcome(250, 125, 125),
  coins: coinStack,
  cash: cashBundle,
};
