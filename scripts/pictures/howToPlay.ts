import { basketball, football, soccerBall } from './balls';
import { cashBundle } from './cash';
import { coinStackAt, facingCoin, turnedCoin } from './coins';
import { colors, DIAGONAL, Drawing, oval, RIGHT, roundedBox, spark, star } from './Drawing';
import { gold as goldLook, pink as pinkLook, sky as skyLook } from './emptyStates';
import { solidGlyph } from './glyphs';
import { inset, rays, stage } from './scenery';

const { purple, blue, violet, cyan, gold, green, white } = colors;

/** A phone with three picks made. */
function phone(drawing: Drawing, x: number, y: number, turn: number) {
  drawing.group(`translate(${x} ${y}) rotate(${turn})`, () => {
    drawing
      .fill(roundedBox(-62, -112, 124, 236, 20), '#05051C', 'fill-opacity="0.5" transform="translate(7 8)"')
      .fill(roundedBox(-62, -112, 124, 236, 20), drawing.linear('#E6E4FF, #8688FF 40%, #3A2BC8', DIAGONAL))
      .fill(roundedBox(-57, -107, 114, 226, 16), drawing.linear('#22226A, #12123E'))
      .fill(roundedBox(-16, -102, 32, 7, 3.5), '#05051C');
    for (const [index, odds] of [
      ['-110', '+120'],
      ['+205', '-105'],
      ['-145', '+180'],
    ].entries()) {
      const top = -86 + index * 58;
      drawing
        .fill(roundedBox(-50, top, 100, 52, 9), '#2B2B74')
        .stroke(roundedBox(-50, top, 100, 52, 9), '#8688FF', 0.8, 'stroke-opacity="0.4"')
        .fill(roundedBox(-42, top + 8, 34, 5, 2.5), white, 'fill-opacity="0.85"')
        .fill(roundedBox(-42, top + 17, 22, 4, 2), white, 'fill-opacity="0.3"');
      odds.forEach((text, column) => {
        const isPicked = column === index % 2;
        drawing
          .fill(
            roundedBox(-42 + column * 44, top + 26, 40, 19, 5),
            isPicked ? drawing.linear('#FFE894, #F4B93A') : '#3B3B8A',
          )
          .letters(text, -22 + column * 44, top + 41, 16, isPicked ? purple : gold);
      });
    }
  });
}

/** Has no background, so that the sheet's gold light shows through. The title covers its lower third. */
function picks() {
  const drawing = new Drawing(390, 350);
  drawing.spot(195, 130, 200, 130, violet, 0.75);
  rays(drawing, 195, 140, 250, { color: '#FFF3BE', strength: 0.4, count: 22, flatness: 0.56 });
  drawing.group('translate(195 126) scale(0.86)', () => phone(drawing, 0, 0, -7));
  basketball(drawing, 76, 92, 92, 14);
  football(drawing, 318, 84, 92, -4);
  soccerBall(drawing, 306, 176, 62, 8);
  coinStackAt(drawing, 88, 200, 27, 4, 5);
  drawing.group('rotate(-14 126 176)', () => facingCoin(drawing, 126, 182, 18));
  facingCoin(drawing, 254, 38, 13);
  facingCoin(drawing, 134, 36, 10);
  spark(drawing, 34, 44, 8);
  spark(drawing, 356, 140, 6, cyan);
  spark(drawing, 352, 30, 7);
  spark(drawing, 40, 150, 5, gold);
  const fade = drawing.linear(`${purple}/0, ${purple}/0.94 38%, ${purple}`);
  return drawing.fill('M0 150H390V350H0Z', fade);
}

/** Cash leads to prizes. */
function prizes() {
  const drawing = new Drawing(390, 250).fill('M0 0H390V250H0Z', purple);
  drawing.spot(195, 120, 210, 120, green, 0.35);
  rays(drawing, 195, 126, 230, { color: '#B6FFC4', strength: 0.34, count: 20, flatness: 0.54 });
  stage(drawing, 195, 200, 122, green);
  inset(drawing, cashBundle(), 108, 30, 1.1);
  solidGlyph(drawing, 'gift', 318, 128, 78, { ...pinkLook, depth: 7, turn: 10 });
  drawing.group('rotate(-12 70 132)', () => {
    drawing
      .fill(roundedBox(28, 106, 84, 54, 9), '#0B2A8C', 'transform="translate(1 5)"')
      .fill(roundedBox(28, 106, 84, 54, 9), drawing.linear('#9FF5FF, #3B8BFF 45%, #1F35FF', DIAGONAL))
      .fill(roundedBox(28, 118, 84, 9, 0.1), '#0B1C6B', 'fill-opacity="0.55"')
      .fill(roundedBox(36, 138, 30, 5, 2.5), white, 'fill-opacity="0.85"')
      .fill(star(96, 144, 9, 4), white);
  });
  spark(drawing, 106, 60, 7);
  spark(drawing, 290, 56, 8);
  return spark(drawing, 352, 196, 5, cyan);
}

/** Coins lead up the leaderboard, to badges and challenges. */
function podium() {
  const drawing = new Drawing(390, 500).fill('M0 0H390V500H0Z', purple);
  drawing.spot(195, 210, 230, 230, violet, 0.8).spot(195, 420, 220, 70, blue, 0.7);
  rays(drawing, 195, 200, 270, { color: '#FFF3BE', strength: 0.4, count: 24, flatness: 0.74 });
  const step = (x: number, y: number, place: string, light: string, dark: string) => {
    drawing
      .fill(`M${x} ${y}L${x + 14} ${y - 18}H${x + 98}L${x + 112} ${y}Z`, drawing.linear(`#FFFFFF, ${light}`))
      .fill(`M${x} ${y}H${x + 112}V430H${x}Z`, drawing.linear(`${light}, ${dark}`))
      .fill(`M${x} ${y}H${x + 112}v3H${x}Z`, white, 'fill-opacity="0.6"')
      .letters(place, x + 56, y + 66, 70, white, 'fill-opacity="0.94"');
  };
  drawing.spot(195, 432, 210, 26, '#05051C', 1);
  step(27, 322, '2', '#8C9BFF', '#2A1FA8');
  step(251, 346, '3', '#C78CFF', '#4A12A8');
  step(139, 272, '1', '#7A5BFF', '#2410A0');
  solidGlyph(drawing, 'superbowl', 195, 172, 150, { ...goldLook, depth: 12, turn: 0 });
  solidGlyph(drawing, 'verified', 83, 254, 78, { ...skyLook, depth: 7, turn: -8 });
  solidGlyph(drawing, 'medal', 307, 280, 76, { ...pinkLook, depth: 7, turn: 8 });
  coinStackAt(drawing, 62, 452, 27, 5, 3);
  coinStackAt(drawing, 106, 462, 25, 3, 8);
  coinStackAt(drawing, 328, 456, 27, 4, 5);
  facingCoin(drawing, 284, 446, 20);
  facingCoin(drawing, 146, 452, 16);
  for (const [x, y, radius, turn] of [
    [56, 110, 18, -14],
    [334, 96, 22, 14],
    [106, 52, 12, 10],
    [282, 38, 14, -10],
    [352, 196, 12, 12],
    [30, 192, 12, -8],
  ] as const)
    turnedCoin(drawing, x, y, radius, turn);
  spark(drawing, 132, 104, 9);
  spark(drawing, 266, 126, 8);
  spark(drawing, 36, 62, 6, cyan);
  return spark(drawing, 362, 148, 6, gold);
}

/** The currency switch as a small mark in running text. */
const currencySwitch = (isCash: boolean) => () => {
  const drawing = new Drawing(30, 30);
  const [light, middle, dark] = isCash ? ['#D9FBDE', '#3BE558', '#0E7E31'] : ['#FFF3C9', '#F4B93A', '#A8660E'];
  return drawing
    .fill(roundedBox(0.75, 6, 28.5, 18, 9), drawing.linear(`${dark}/0.55, ${middle}/0.35`, RIGHT))
    .stroke(roundedBox(0.75, 6, 28.5, 18, 9), drawing.linear(`${light}, ${middle}`, DIAGONAL), 1.3)
    .fill(oval(isCash ? 20.3 : 9.7, 15.6, 6.6), '#05051C', 'fill-opacity="0.4"')
    .fill(oval(isCash ? 20.3 : 9.7, 15, 6.6), drawing.linear(`#FFFFFF, ${light}`))
    .fill(oval(isCash ? 8 : 22, 15, 2.6), middle);
};

export const howToPlay = {
  picks,
  prizes,
  podium,
  switchCash: currencySwitch(true),
  switchCoins: currencySwitch(false),
};
