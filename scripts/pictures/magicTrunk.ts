import { basketball, football, soccerBall } from './balls';
import { turnedCoin } from './coins';
import { colors, DIAGONAL, Drawing, oval, round, roundedBox, spark, star } from './Drawing';
import { gold as goldLook, pink as pinkLook } from './emptyStates';
import { solidGlyph } from './glyphs';
import { randomFrom, rays } from './scenery';

const { purple, blue, violet, cyan, gold, white } = colors;

/** An open trunk full of game items, shown to welcome a new user. Two lines of text cover its lowest part. */
export function magicTrunk() {
  const drawing = new Drawing(390, 643).fill('M0 0H390V643H0Z', purple);
  const middle = 195;
  drawing.spot(middle, 300, 250, 300, violet, 0.75).spot(middle, 520, 210, 70, blue, 0.8);
  const beam = drawing.linear('#FFE9A0/0, #FFD65A/0.28 45%, #FFF3BE/0.85');
  drawing.fill('M92 424L-10 96H400L298 424Z', beam).fill('M132 424L80 96H310L258 424Z', beam, 'opacity="0.7"');
  rays(drawing, middle, 300, 296, { color: '#FFF3BE', strength: 0.34, count: 26 });

  // The items flying out of the trunk.
  drawing.spot(middle, 226, 120, 110, gold, 0.6);
  solidGlyph(drawing, 'superbowl', middle, 206, 124, { ...goldLook, depth: 11, turn: 0 });
  basketball(drawing, 84, 250, 86, 14);
  football(drawing, 310, 236, 88, -8);
  soccerBall(drawing, 278, 338, 66, 10);
  solidGlyph(drawing, 'boosted-offers', 116, 344, 62, { ...pinkLook, depth: 6, turn: -18 });
  for (const [x, y, radius, turn] of [
    [58, 158, 17, -16],
    [336, 142, 20, 14],
    [150, 118, 12, -10],
    [248, 104, 14, 12],
    [46, 340, 13, 18],
    [344, 318, 14, -12],
    [196, 330, 17, 8],
  ] as const)
    turnedCoin(drawing, x, y, radius, turn);

  // The open lid, behind the coins.
  const metal = drawing.linear('#FFF3BE, #F4BB36 45%, #A8660E');
  drawing
    .fill('M74 438C62 396 70 372 100 366H290C320 372 328 396 316 438Z', drawing.linear('#2B0A8C, #4A1FD0 60%, #7A4BFF'))
    .stroke('M76 434C66 396 74 374 101 369H289C316 374 324 396 314 434', metal, 8)
    .fill('M88 436C80 404 86 386 106 382H284C304 386 310 404 302 436Z', drawing.linear('#1A0560, #34109C'))
    .spot(middle, 428, 130, 52, '#FFD65A', 1);
  const random = randomFrom(7);
  for (let row = 0; row < 3; row++)
    for (let place = 0; place < 8 - (row % 2); place++) {
      const x = 96 + (row % 2) * 14 + place * 28 + (random() - 0.5) * 8;
      const y = 418 + row * 10 - 16 * Math.sin((Math.PI * (x - 80)) / 230) + random() * 4;
      turnedCoin(drawing, round(x), round(y), 15, round((random() - 0.5) * 40));
    }

  const front = 'M66 440H324L312 536C311 545 305 550 296 550H94C85 550 79 545 78 536Z';
  drawing
    .spot(middle, 552, 170, 18, '#05051C', 1)
    .fill(front, drawing.linear('#9A6BFF, #6A2BFF 35%, #3A10B8', [0.1, 0, 0.7, 1]))
    .fill('M240 440H324L312 536C311 545 305 550 296 550H226Z', '#12043E', 'fill-opacity="0.26"')
    .stroke('M73 480H317M77 514H313', '#2B0A8C', 2, 'stroke-opacity="0.55"');
  for (const x of [98, 264]) {
    const lean = x < middle ? 4 : -4;
    drawing
      .fill(`M${x} 440h28l${lean} 110h${-28}Z`, metal)
      .stroke(`M${x + 3} 446l${lean} 100`, white, 1.6, 'stroke-opacity="0.6"')
      .fill([462, 497, 532].map((y) => oval(x + 14 + (lean * (y - 440)) / 110, y, 3)).join(''), '#8A500A');
  }
  drawing
    .fill(roundedBox(58, 430, 274, 20, 6), '#8A500A', 'transform="translate(0 3)"')
    .fill(roundedBox(58, 430, 274, 20, 6), metal)
    .stroke('M66 433.500H324', white, 1.6, 'stroke-opacity="0.75"')
    .fill(roundedBox(167, 440, 56, 58, 14), '#8A500A', 'transform="translate(0 4)"')
    .fill(roundedBox(167, 440, 56, 58, 14), drawing.linear('#FFF8DC, #FFD95F 35%, #E3A02A', DIAGONAL))
    .fill(star(middle, 471, 19, 8.6), '#A9660D')
    .fill(star(middle, 469.5, 19, 8.6), drawing.linear('#FFFDF0, #FFE894'));
  spark(drawing, 120, 186, 9);
  spark(drawing, 262, 168, 7);
  spark(drawing, 30, 214, 6, cyan);
  spark(drawing, 362, 206, 7, gold);
  spark(drawing, 228, 302, 6);
  return spark(drawing, 152, 300, 5, cyan);
}
