import { cashBundle } from './cash';
import { coinStack, coinStackAt, facingCoin, turnedCoin } from './coins';
import { colors, DIAGONAL, Drawing, spark } from './Drawing';
import { solidGlyph } from './glyphs';
import { largeHalfBody } from './players/community';
import { rays } from './scenery';

const { blue, cyan, gold, pink, purple, violet, white } = colors;

/** The background of the signed-out plaque, which has its texts on the left and its buttons below. */
function plaque() {
  const drawing = new Drawing(390, 120);
  drawing
    .fill('M0 0H390V120H0Z', drawing.linear('#2A1B9C, #2A1080 55%, #4A12B8', DIAGONAL))
    .spot(336, 26, 150, 80, pink, 0.34)
    .spot(40, 10, 190, 100, blue, 0.55);
  rays(drawing, 338, 40, 250, { color: white, strength: 0.16, count: 22 });
  turnedCoin(drawing, 352, 36, 20, 10);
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
    turnedCoin(drawing, -122, -62, 19, -20);
    turnedCoin(drawing, 116, -80, 14, 18);
    spark(drawing, 62, -76, 10);
    spark(drawing, -74, -88, 6, cyan);
    spark(drawing, 148, -18, 6, gold);
    spark(drawing, -150, 4, 5);
  });
  return drawing;
};

/** Above the home feed. */
function banner() {
  const drawing = new Drawing(360, 90);
  drawing
    .fill('M0 0H360V90H0Z', drawing.linear('#1F35FF, #4A12C8 55%, #8A0FC8', DIAGONAL))
    .spot(296, 44, 120, 80, pink, 0.5);
  rays(drawing, 292, 46, 230, { color: white, strength: 0.2, count: 22 });
  drawing
    .letters('DAILY BOOSTS', 114, 51, 42, drawing.linear('#FFF6C9, #FFC02E'), 'letter-spacing="1"')
    .letters('BIGGER ODDS ON TONIGHT’S GAMES', 114, 71, 16, white, 'letter-spacing="0.55"');
  solidGlyph(drawing, 'rocket', 292, 42, 66, { depth: 5, turn: 0 });
  turnedCoin(drawing, 240, 62, 12, -16);
  turnedCoin(drawing, 338, 66, 9, 12);
  spark(drawing, 244, 22, 6, cyan);
  return spark(drawing, 340, 24, 4, gold);
}

const survey = () => solidGlyph(new Drawing(80, 56), 'clipboard-text', 39, 26, 52, { depth: 4 });

/** The mark of an invented sponsor: a rising sun. */
function sponsor() {
  const drawing = new Drawing(46, 36);
  for (let turn = -72; turn <= 72; turn += 36) {
    drawing.stroke('M23 13V6', gold, 3.5, `transform="rotate(${turn} 23 28)"`);
  }
  return drawing.fill('M12 29a11 11 0 0 1 22 0Z', drawing.linear('#FFE08A, #FF8A1F'));
}

/** What the local server's permissions, profiles and offers point to. */
export const promotions = {
  plaque,
  welcome: welcome(780, 500, 260),
  welcomeSmall: welcome(250, 125, 125),
  coins: coinStack,
  cash: cashBundle,
  banner,
  survey,
  sponsor,
  creator: largeHalfBody(1),
  footballFan: largeHalfBody(4),
  basketballFan: largeHalfBody(3),
  pokerPlayer: largeHalfBody(12),
};
