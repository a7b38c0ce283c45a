/*
 * Draws small card, bank and register pictures and exports functions that each build a new
 * Drawing. One routine draws both the single cards and the strip, with colours from one table. The
 * two register pictures share a gradient and a plus badge, which goes on last to lie over the bank
 * or card.
 */
import { colors, DIAGONAL, Drawing, oval, roundedBox, star } from './Drawing';
import { BANK } from './withdrawalMethods';

const CARD_GRADIENTS = { blue: '#4A6BFF, #1A12B8', orange: '#FFB65A, #E0461A', grey: '#94A3B8, #475569' };

function addCard(drawing: Drawing, x: number, gradient: string) {
  return drawing
    .fill(roundedBox(x, 0, 52, 35, 5), drawing.linear(gradient, DIAGONAL))
    .fill(roundedBox(x + 6, 9, 11, 8.5, 2), '#FFE9B0')
    .stroke(`M${x + 6.5} 13.2h10M${x + 11.5} 9.5v7.5`, colors.goldDark, 0.7)
    .fill(roundedBox(x + 6, 24, 26, 3.4, 1.7), colors.white, 'fill-opacity="0.85"')
    .fill(roundedBox(x + 36, 24, 10, 3.4, 1.7), colors.white, 'fill-opacity="0.5"');
}

/**
 * Returns a function, so the drawing is made when the picture is asked for and not when the module
 * loads.
 */
const card = (gradient: string) => () => addCard(new Drawing(52, 35), 0, gradient);

function cardStrip() {
  const drawing = new Drawing(172, 35);
  // Cards are 52 wide and start 60 apart, which leaves gaps of 8. The third runs from 120 to 172,
  // the full width, so a fourth colour in the table needs a wider drawing.
  Object.values(CARD_GRADIENTS).forEach((gradient, index) => addCard(drawing, 60 * index, gradient));
  return drawing;
}

/** Emblems of invented banks, each drawn around x. */
const EMBLEMS: readonly (readonly [gradient: string, path: (x: number) => string])[] = [
  ['#1F35FF, #7E00FF', (x) => `M${x - 6} 19L${x} 9L${x + 6} 19Z`],
  ['#0E9A8A, #0A5C8C', (x) => `M${x - 6} 11.5h12v2.6h-12ZM${x - 6} 15.9h12v2.6h-12Z`],
  ['#E8394A, #A80A3C', (x) => star(x, 15.4, 7, 3.1)],
  ['#F2962E, #C4560A', (x) => `M${x - 5.5} 9.5h4.4v11h-4.4ZM${x + 1.1} 9.5h4.4v11h-4.4Z`],
  ['#12317A, #0A1A4A', (x) => `M${x} 8.5L${x + 6.5} 15L${x} 21.5L${x - 6.5} 15Z`],
];

function bankStrip() {
  const drawing = new Drawing(130, 30);
  EMBLEMS.forEach(([gradient, emblem], index) => {
    // Centres fall at 13, 39, 65, 91 and 117; the last disc ends at 128.5 of 130.
    const x = 13 + 26 * index;
    drawing.fill(oval(x, 15, 11.5), drawing.linear(gradient)).fill(emblem(x), colors.white);
  });
  return drawing;
}

/**
 * Expects a drawing of 35 by 35: the white disc reaches 27 + 8 = 35, the right and lower edges.
 */
const addPlus = (drawing: Drawing) =>
  drawing
    .fill(oval(27, 27, 8), colors.white)
    .fill(oval(27, 27, 6.5), '#0099FF')
    .stroke('M24 27h6M27 24v6', colors.white, 1.6);

const REGISTER_GRADIENT = '#8C7BFF, #3A1BE0';

function registerBank() {
  const drawing = new Drawing(35, 35);
  return addPlus(drawing.fill(BANK, drawing.linear(REGISTER_GRADIENT), 'transform="translate(-12 -11) scale(1.55)"'));
}

function registerCard() {
  const drawing = new Drawing(35, 35);
  return addPlus(
    drawing
      .fill(roundedBox(0, 5, 32, 22, 3.5), drawing.linear(REGISTER_GRADIENT))
      .fill(roundedBox(4, 10, 7, 5.5, 1.3), '#FFE9B0')
      .fill(roundedBox(4, 20, 13, 2.4, 1.2), colors.white),
  );
}

/** The pictures of the payment methods and of saved accounts and cards. */
export const paymentPictures = {
  bankStrip,
  blueCard: card(CARD_GRADIENTS.blue),
  cardStrip,
  greyCard: card(CARD_GRADIENTS.grey),
  orangeCard: card(CARD_GRADIENTS.orange),
  registerBank,
  registerCard,
};
