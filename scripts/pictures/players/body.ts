/*
 * Paints a figure's limbs, clothes and neck into a drawing that the caller owns, in coordinates
 * centred on x = 0. Nothing is returned: each step adds shapes, and later shapes cover earlier
 * ones, so the order of calls decides what lies in front. The skin and the kit give the colours,
 * and the pose picks the arms.
 */
import { colors, type Drawing, oval, RIGHT } from '../Drawing';
import { type Figure, kits, SHADOW, skins } from './Figure';

/** Draws the left half of something on the given side. */
const onSide = (drawing: Drawing, side: 'left' | 'right', draw: () => void) =>
  drawing.group(`scale(${side === 'left' ? 1 : -1} 1)`, draw);

/**
 * The left arm starts from the light tone and the right one only from the middle tone, which keeps
 * the right side of the figure darker.
 */
function armPaint(drawing: Drawing, figure: Figure, side: 'left' | 'right') {
  const [light, middle, shade] = skins[figure.skin];
  return drawing.linear(side === 'left' ? `${light}, ${middle} 45%, ${shade}` : `${middle}, ${shade}`, [0, 0, 1, 0.3]);
}

function hangingArm(drawing: Drawing, figure: Figure, side: 'left' | 'right') {
  const paint = armPaint(drawing, figure, side);
  // One set of paths, drawn for the left, serves both arms; onSide mirrors it for the right.
  onSide(drawing, side, () =>
    drawing
      .fill('M-90 196C-98 228 -98 262 -92 300L-70 300C-66 262 -60 236 -56 200Z', paint)
      .fill('M-93 296C-99 318 -96 334 -84 338C-72 336 -67 320 -69 296Z', paint)
      .stroke('M-82 318V332M-76 316V330', skins[figure.skin][2], 1.4, 'stroke-opacity="0.6"'),
  );
}

function crossedArms(drawing: Drawing, figure: Figure) {
  const [light, middle, shade] = skins[figure.skin];
  // The upper arms come first, then the right forearm with its hand, then the left forearm across
  // them. Under each forearm lies a stroke 27 wide in the shade colour; the next is 22 wide, so a
  // dark rim of 2 to 3 stays visible.
  drawing
    .fill('M-97 200L-54 206L-58 236L-92 240Z', middle)
    .fill('M97 200L54 206L58 236L92 240Z', shade)
    .stroke('M80 238L-34 214', shade, 27)
    .stroke('M78 234L-34 211', middle, 22)
    .fill(oval(-46, 208, 17, 13), middle)
    .stroke('M-60 203h12M-61 210h13', shade, 1.6, 'stroke-opacity="0.7"')
    .stroke('M-78 240L46 222', shade, 27)
    .stroke('M-78 236L46 219', light, 22)
    .stroke('M-78 239L46 222', middle, 17);
}

function armWithBall(drawing: Drawing, figure: Figure) {
  const [light, , shade] = skins[figure.skin];
  // The ball is drawn around its own centre and moved into place. The arm and then the fingers
  // follow, so that the hand lies over the ball and seems to hold it.
  drawing
    .group('translate(-92 262)', () =>
      drawing
        .fill(oval(0, 0, 37), drawing.radial('#FFC07A, #F0782A, #8E3308', 0.35, 0.3, 0.8))
        .stroke('M-37 0Q0 10 37 0M0 -37Q8 0 0 37M-26 -26Q-4 0 -26 26M26 -26Q4 0 26 26', '#4A1704', 2.2),
    )
    .fill('M-97 200C-120 222 -128 246 -124 268L-100 276C-96 252 -84 232 -54 207Z', armPaint(drawing, figure, 'left'))
    .fill('M-127 258C-130 278 -118 292 -98 290C-88 288 -86 280 -94 276L-104 258Z', light)
    .stroke('M-112 276L-98 282M-116 268L-100 275', shade, 1.6, 'stroke-opacity="0.6"');
}

function shorts(drawing: Drawing, figure: Figure) {
  const [, middle, shade, trim] = kits[figure.kit];
  // The waist at 300 lies above the jersey's hem at about 308, so the jersey, drawn later, hides
  // it.
  drawing
    .fill('M-57 300H57L70 442H9L0 352L-9 442H-70Z', drawing.linear(`${middle}, ${shade}`, [0, 0, 0.7, 1]))
    .fill('M20 300H57L70 442H44Z', SHADOW, 'fill-opacity="0.28"')
    .stroke('M-54 306L-65 438M54 306L65 438', trim, 4, 'stroke-opacity="0.8"');
}

function jersey(drawing: Drawing, figure: Figure) {
  const [light, middle, shade, trim] = kits[figure.kit];
  // A piece of path shared by the jersey's outline and its shadow, so their right edges coincide.
  // It continues from a point already set and ends at 59 308, where both paths go on along the
  // hem.
  const rightEdge = 'L30 116C54 121 66 130 70 150L60 196C55 236 56 268 59 308';
  drawing
    .fill(
      `M-15 109H15${rightEdge}Q0 320 -59 308C-56 268 -55 236 -60 196L-70 150C-66 130 -54 121 -30 116Z`,
      drawing.linear(`${light}, ${middle} 35%, ${shade}`, [0.1, 0, 0.8, 1]),
    )
    .fill(`M24 112${rightEdge}Q44 311 28 312.5C40 250 42 170 24 112Z`, SHADOW, 'fill-opacity="0.26"')
    .fill(
      'M-52 128C-44 190 -44 250 -47 310L-59 308C-56 268 -55 236 -60 196L-68 158Z',
      colors.white,
      'fill-opacity="0.13"',
    );
  // A missing number, and also 0, leaves the jersey blank.
  if (figure.number) drawing.letters(String(figure.number), 0, 226, 86, trim);

  // The sleeves come after the trunk to cover its shoulders. They reach down to about 214, over
  // the tops of the hanging arms, which begin near 196.
  const sleeves = [
    ['left', drawing.linear(`${light}, ${middle}, ${shade}`, [0, 0, 1, 0.6])],
    ['right', drawing.linear(`${middle}, ${shade}`, [1, 0, 0, 1])],
  ] as const;
  for (const [side, paint] of sleeves) {
    onSide(drawing, side, () =>
      drawing
        .fill('M-34 118C-62 122 -80 134 -86 158L-97 204Q-76 214 -53 208L-46 160Z', paint)
        .stroke('M-96.5 200Q-76 210 -53.5 204', trim, 4.5),
    );
  }
}

function neck(drawing: Drawing, figure: Figure) {
  const [, middle, shade] = skins[figure.skin];
  // Skin first, then the shadow under the chin, and last the collar in the kit's trim, which
  // covers the edge between skin and jersey.
  drawing
    .fill('M-18 88H18V114C18 127 -18 127 -18 114Z', drawing.linear(`${shade}, ${middle}, ${middle}`))
    .fill('M-23 111Q0 146 23 111L17 100H-17Z', middle, `stroke="${middle}" stroke-width="3" stroke-linejoin="round"`)
    .fill('M-18 112Q0 130 18 112V104H-18Z', shade, 'fill-opacity="0.35"')
    .fill('M-24 112Q0 144 24 112L31 116Q0 160 -31 116Z', kits[figure.kit][3]);
}

/** From the neck to the knees. */
export function body(drawing: Drawing, figure: Figure) {
  // Hanging arms go before the jersey so that the sleeves cover their upper ends; crossed arms and
  // the arm with the ball go last, in front of the chest. The ball pose combines a hanging right
  // arm with its own left arm.
  shorts(drawing, figure);
  if (figure.pose !== 'crossed') hangingArm(drawing, figure, 'right');
  if (figure.pose === 'down') hangingArm(drawing, figure, 'left');
  jersey(drawing, figure);
  neck(drawing, figure);
  if (figure.pose === 'crossed') crossedArms(drawing, figure);
  if (figure.pose === 'ball') armWithBall(drawing, figure);
}

/** From the knees to the shoes. Draw them before the body. */
export function legs(drawing: Drawing, figure: Figure) {
  const [light, middle, shade] = skins[figure.skin];
  const [shoe, , darkShoe] = kits[figure.kit];
  // Drawn around its own x = 0, from skin to sock to shoe, each covering the end of the one
  // before.
  const leg = () =>
    drawing
      .fill(
        'M-21 -6H21C22 18 22 42 17 66L13 112H-13L-17 66C-22 42 -22 18 -21 -6Z',
        drawing.linear(`${middle}, ${light} 45%, ${shade}`, RIGHT),
      )
      .stroke('M-9 20Q0 26 9 20', shade, 1.6, 'stroke-opacity="0.5"')
      .fill('M-15.5 78H15.5L13.5 122H-13.5Z', drawing.linear('#FFFFFF, #E3E4FA 60%, #A9A9DC', RIGHT))
      .stroke('M-14 85H14M-14 91H14', shoe, 2.4)
      .fill(
        'M-16 112C-17 106 14 106 16 112L19 124C36 128 44 134 44 143V147H-18C-21 136 -19 122 -16 112Z',
        drawing.linear(`${shoe}, ${darkShoe}`),
      )
      .fill('M-19 143H44.5C46 148 45 152 41 152H-16C-20 152 -21 147 -19 143Z', colors.white)
      .stroke('M6 116L18 119M9 122L23 125.5M14 128L28 131', colors.white, 1.8);
  // Each leg stands 38 from the middle, one of them mirrored, so the toes point outwards. Its top
  // comes to 440 - 6 = 434, above the shorts' hem at 442, so shorts drawn afterwards hide the
  // joint.
  for (const side of ['left', 'right'] as const) onSide(drawing, side, () => drawing.group('translate(38 440)', leg));
}
