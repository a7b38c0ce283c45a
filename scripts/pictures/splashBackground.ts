import { basketball, football, soccerBall } from './balls';
import { facingCoin } from './coins';
import { colors, Drawing, mark, oval, round, spark } from './Drawing';
import { randomFrom } from './scenery';

const { cyan, gold, pink, white } = colors;
const CHALK = '#BFF8FF';

function floodlights(drawing: Drawing) {
  for (const [from, to, width, color, strength] of [
    [34, 250, 120, '#6FB4FF', 0.55],
    [96, 330, 90, '#6FB4FF', 0.34],
    [356, 140, 120, '#F07CFF', 0.5],
    [294, 60, 90, '#F07CFF', 0.3],
  ] as const) {
    const light = drawing.linear(`${color}/${strength}, ${color}/${round(strength * 0.3)} 55%, ${color}/0`);
    drawing.fill(`M${from - 3} -10L${to - width} 700L${to + width} 700L${from + 3} -10Z`, light);
  }
}

/** The crowd, as points of light. */
function stands(drawing: Drawing) {
  const random = randomFrom(77);
  for (let row = 0; row < 17; row++) {
    for (let seat = 0; seat < 46; seat++) {
      if (random() < 0.4) continue;
      const x = (seat + random()) * 8.7 - 6;
      const y = 566 + row * 7 - ((x - 195) / 195) ** 2 * 34 * (1 - row / 17);
      const point = oval(x, y, 0.9 + random() * 0.7, 0.9 + random() * 0.7);
      const color = [white, '#B7B4FF', cyan, gold][Math.floor(random() * 4)] ?? white;
      drawing.fill(point, color, `opacity="${round(0.25 + 0.55 * random() * (1 - Math.abs(row - 9) / 14))}"`);
    }
  }
}

function field(drawing: Drawing) {
  const edge = 'M0 690Q195 664 390 690';
  drawing
    .fill(`${edge}V844H0Z`, drawing.linear('#2F5BFF, #2A22B8 30%, #12104A'))
    .stroke(edge, CHALK, 2)
    .spot(195, 684, 240, 46, cyan, 0.75)
    .stroke('M195 677V844M-60 844L62 684M450 844L328 684', CHALK, 1.6, 'stroke-opacity="0.4"')
    .stroke(oval(195, 764, 92, 30), CHALK, 1.8, 'stroke-opacity="0.55"');
  football(drawing, 58, 728, 64);
  basketball(drawing, 332, 730, 76);
  soccerBall(drawing, 196, 768, 60);
}

function goldenName(drawing: Drawing) {
  const face = '#FFFBE0, #FFE070 30%, #FFC02E 65%, #FF9A1F';
  const word = (lower: number, paint: string) =>
    drawing.letters('QUARN', 195, 356 + lower, 92, paint, 'letter-spacing="5"');
  drawing.spot(195, 230, 190, 170, '#FFB640', 0.42);
  for (let layer = 12; layer > 0; layer--) {
    const side = layer > 9 ? '#2A0F04' : '#B8600A';
    drawing.fill(mark(193 + layer * 0.25, 204 + layer * 0.75, 58), side);
    word(layer * 0.4, side);
  }
  drawing.fill(mark(193, 204, 58), drawing.linear(face, [0.1, 0, 0.85, 1]));
  word(0, drawing.linear(face));
}

/** A stadium at night. The app covers it with a 50 % black overlay, so it is lighter here than on screen. */
export function splashBackground() {
  const drawing = new Drawing(390, 844);
  drawing
    .fill('M0 0H390V844H0Z', drawing.linear('#1A1668, #1B1262 30%, #1C1470 60%, #0E0E38'))
    .spot(350, 40, 330, 300, pink, 0.6)
    .spot(10, 110, 300, 280, '#2F7BFF', 0.75)
    .spot(195, 250, 215, 190, '#5A3BFF', 0.95);
  floodlights(drawing);
  stands(drawing);
  field(drawing);
  goldenName(drawing);
  facingCoin(drawing, 314, 150, 17);
  facingCoin(drawing, 82, 262, 12);
  spark(drawing, 296, 232, 10);
  spark(drawing, 92, 150, 8, cyan);
  spark(drawing, 62, 330, 6, gold);
  return spark(drawing, 338, 318, 7);
}
