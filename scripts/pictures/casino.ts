import { cashBundle } from './cash';
import { coinBag, coinStackAt, facingCoin } from './coins';
import { colors, DIAGONAL, Drawing, oval, spark } from './Drawing';
import { inset, rays, stage } from './scenery';

const suits = {
  heart:
    'M0 9C-5 4.5 -9 1 -9 -3.5C-9 -7 -6.5 -9 -4 -9C-2 -9 -.7 -8 0 -6.5C.7 -8 2 -9 4 -9C6.5 -9 9 -7 9 -3.5C9 1 5 4.5 0 9Z',
  diamond: 'M0 -10L7.5 0L0 10L-7.5 0Z',
  club: `${oval(0, -5, 4.3)}${oval(-4.6, 1.6, 4.3)}${oval(4.6, 1.6, 4.3)}M-1.5 -2H1.5L3.5 9H-3.5Z`,
  spade:
    'M0 -9.5C3 -5 9 -1.5 9 3C9 6 6.8 7.5 4.7 7.5C3.2 7.5 2 6.8 1.3 5.8L3 10H-3L-1.3 5.8C-2 6.8 -3.2 7.5 -4.7 7.5C-6.8 7.5 -9 6 -9 3C-9 -1.5 -3 -5 0 -9.5Z',
};

interface ChipLook {
  readonly light: string;
  readonly dark: string;
  readonly suit: keyof typeof suits;
  readonly turn: number;
}

function chip(drawing: Drawing, x: number, y: number, radius: number, { light, dark, suit, turn }: ChipLook) {
  drawing.group(`translate(${x} ${y}) rotate(${turn}) scale(${radius / 30})`, () => {
    drawing.fill(oval(0, 3.5, 30), '#12043E').fill(oval(0, 0, 30), drawing.linear(`${light}, ${dark}`, DIAGONAL));
    for (let notch = 0; notch < 8; notch++)
      drawing.fill('M-5 -30H5L4 -22H-4Z', colors.white, `transform="rotate(${notch * 45 + 22.5})"`);
    drawing
      .fill(oval(0, 0, 21), drawing.linear(`${dark}, ${light}`, DIAGONAL))
      .stroke(oval(0, 0, 21), colors.white, 1.4, 'stroke-dasharray="2.5 2.5"')
      .fill(suits[suit], colors.white, 'transform="scale(1.15)"');
  });
}

/** An empty, lit slide of the promotion. */
function slide(glow: string, light: string, rim: string) {
  const drawing = new Drawing(390, 211).spot(195, 110, 200, 100, glow, 0.55);
  rays(drawing, 195, 106, 230, { color: light, strength: 0.35, count: 22, flatness: 0.46 });
  return stage(drawing, 195, 168, 132, rim);
}

export function casinoCash() {
  const drawing = slide(colors.green, colors.greenLight, colors.green);
  chip(drawing, 92, 142, 34, { light: '#FF7A8C', dark: '#C40A2A', suit: 'heart', turn: -12 });
  chip(drawing, 304, 138, 38, { light: '#7A8BFF', dark: '#1F22B8', suit: 'spade', turn: 14 });
  inset(drawing, cashBundle(), 102, -6, 1.16);
  coinStackAt(drawing, 128, 190, 22, 3, 3);
  coinStackAt(drawing, 268, 192, 22, 4, 6);
  chip(drawing, 178, 180, 20, { light: '#57EB6F', dark: '#0E7E31', suit: 'club', turn: 8 });
  facingCoin(drawing, 226, 184, 16);
  facingCoin(drawing, 52, 70, 13);
  facingCoin(drawing, 344, 60, 15);
  spark(drawing, 82, 36, 8);
  spark(drawing, 318, 24, 7);
  return spark(drawing, 36, 128, 5, colors.cyan);
}

export function casinoBonus() {
  const drawing = slide(colors.coquelicot, '#FFD9C2', '#FF8A5C');
  chip(drawing, 84, 140, 36, { light: '#FF9A6B', dark: '#D42A00', suit: 'spade', turn: -14 });
  chip(drawing, 308, 138, 36, { light: '#B58BFF', dark: '#5A12D0', suit: 'diamond', turn: 12 });
  inset(drawing, coinBag(6), 104, -8, 1.14);
  facingCoin(drawing, 50, 66, 14);
  facingCoin(drawing, 342, 58, 16);
  spark(drawing, 92, 36, 8);
  return spark(drawing, 312, 24, 7);
}

/** One strip of a woven pattern, without a background. Strips tile vertically without a seam. */
export function casinoCarpet() {
  const drawing = new Drawing(390, 168);
  const order = [suits.spade, suits.heart, suits.club, suits.diamond];
  const threads: string[] = [];
  for (let row = 0; row <= 4; row++)
    for (let column = 0; column <= 6; column++) {
      const [x, y] = [column * 65 + (row % 2) * 32.5, row * 42];
      if (row % 2) threads.push(`M${x} ${y - 42}l32.5 42l-32.5 42l-32.5 -42Z`);
      drawing.fill(order[(column + row) % 4] ?? '', '#FFB08A', `fill-opacity="0.13" transform="translate(${x} ${y})"`);
    }
  return drawing.stroke(threads.join(''), '#FFB36B', 1, 'stroke-opacity="0.26"');
}

export function casinoLogo() {
  const drawing = new Drawing(300, 112).spot(150, 56, 148, 54, colors.coquelicot, 0.55);
  const word = (paint: string, lower: number) =>
    drawing.letters('KETTRIN', 150, 76 + lower, 76, paint, 'letter-spacing="5"');
  for (let lower = 6; lower > 0; lower -= 0.5) word(lower > 3.5 ? '#3A0410' : '#B82400', lower);
  word(drawing.linear('#FFFFFF, #FFE2C4 35%, #FF9A4A 75%, #FF5A1A'), 0);
  return drawing.letters('SOCIAL CASINO', 150, 104, 19, '#FFD9C2', 'letter-spacing="6"');
}

/** The background of the promotion's sheet, whose texts cover the lower half. */
export function casinoPromotion() {
  const drawing = new Drawing(390, 446);
  drawing.fill('M0 0H390V446H0Z', drawing.linear(`#5A1230, #2A1048 45%, ${colors.purple} 75%`));
  inset(drawing, casinoCash(), 58, 54, 0.7);
  return inset(drawing, casinoLogo(), 116, 6, 0.53);
}

export const casinoSpark = () => spark(new Drawing(26, 26), 13, 13, 11);
