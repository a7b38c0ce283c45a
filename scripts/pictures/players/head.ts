/*
 * Paints a figure's head in four layers: hair behind the face, the face, the eyes, and the hair or
 * headwear on top. Tables keyed by the figure's top and eyes hold the drawing functions, and head
 * looks them up and runs them in order. The compiler asks for an entry for each kind of eyes and
 * top, while the table for the back layer may have gaps.
 */
import { colors, type Drawing, oval, star } from '../Drawing';
import { type Figure, hairs, kits, SHADOW, skins } from './Figure';

/**
 * The result is unknown because it is ignored, so both chained expressions and blocks without a
 * return fit.
 */
type Draw = (drawing: Drawing, figure: Figure) => unknown;

const INK = '#1A1030';

const hairPaint = (drawing: Drawing, { hair }: Figure) => drawing.linear(hairs[hair].join(', '), [0.1, 0, 0.8, 1]);
/**
 * Takes only the light, middle and shade of the kit. The fourth colour is the trim, which stars
 * and edges use by its index, 3.
 */
const clothPaint = (drawing: Drawing, { kit }: Figure) =>
  drawing.linear(kits[kit].slice(0, 3).join(', '), [0.15, 0, 0.9, 1]);
/**
 * Makes a drawing function for tops that are a single shape. The paint is made on each call, as it
 * depends on the drawing and on the figure's hair.
 */
const hairOf =
  (path: string): Draw =>
  (drawing, figure) =>
    drawing.fill(path, hairPaint(drawing, figure));

/**
 * Hair that shows around the face but must not cover it. A top listed here also has its front part
 * in tops. The bun reaches 6 - 15 = -9, above the head's nominal top at 0.
 */
const behindTheFace: Partial<Record<Figure['top'], Draw>> = {
  long: (drawing, { hair }) =>
    drawing.fill(
      'M-38 44C-42 6 42 6 38 44C40 74 50 100 44 128C30 138 22 120 20 100H-20C-22 120 -30 138 -44 128C-50 100 -40 74 -38 44Z',
      hairs[hair][1],
    ),
  bun: hairOf(oval(0, 6, 16, 15)),
  afro: hairOf('M0 -8C30 -10 50 12 48 40C48 58 42 68 34 72H-34C-42 68 -48 58 -48 40C-50 12 -30 -10 0 -8Z'),
};

function face(drawing: Drawing, figure: Figure) {
  const [light, middle, shade] = skins[figure.skin];
  // The ears come first so that the face covers their inner halves. The right ear and the overlay
  // along the right cheek use the shade, as the light comes from the left.
  drawing
    .fill(oval(-31.5, 70, 6, 9), middle)
    .fill(oval(31.5, 70, 6, 9), shade)
    .fill(
      'M-31 46C-31 22 31 22 31 46V72C31 94 17 109 0 109C-17 109 -31 94 -31 72Z',
      drawing.linear(`${light}, ${middle} 55%, ${shade}`, [0.1, 0, 1, 1]),
    )
    .fill('M31 38V72C31 94 17 109 0 109C14 102 24 88 25 62Q26 48 31 38Z', shade, 'fill-opacity="0.42"')
    .spot(-19, 84, 9, 7, '#FF5A4E', 0.22)
    .spot(18, 84, 8, 7, '#FF5A4E', 0.16);
  if (figure.hasBeard) {
    const beard =
      'M-31 70C-27 84 -18 85 -10 86Q0 82 10 86C18 85 27 84 31 70V74C31 96 17 112 0 112C-17 112 -31 96 -31 74Z';
    // Drawn before the mouth and nose, which would otherwise be hidden under it.
    drawing.fill(beard, hairs[figure.hair][1], 'fill-opacity="0.92"');
  }
  // Used twice, filled for the teeth and then stroked for the lips, so both follow the same curve.
  const smile = 'M-11 91.5Q0 95 11 91Q9 102 0 102Q-9 102 -11 91.5Z';
  drawing
    .fill(smile, colors.white)
    .stroke(smile, '#5A1F1C', 1.5, 'stroke-opacity="0.75"')
    .stroke('M-1 72Q-5 82 1 83', shade, 2, 'stroke-opacity="0.8"');
}

const eyes: Record<Figure['eyes'], Draw> = {
  open(drawing, { hair }) {
    // The pupil and its glint are shifted by 0.6 and 1.6 to the right in both eyes, not mirrored,
    // so both look the same way. For x = -13 they lie at -12.4 and -11.4.
    for (const x of [-13, 13]) {
      drawing
        .fill(oval(x, 68, 5.6, 4.6), colors.white)
        .fill(oval(x + 0.6, 68.3, 3.5, 4), INK)
        .fill(oval(x + 1.6, 66.8, 1.2), colors.white)
        .stroke(`M${x - 6} 66.5Q${x} 61.5 ${x + 6} 66`, INK, 1.8);
    }
    drawing.stroke('M-20 59Q-13 55 -7 58M7 58Q13 55 20 59', hairs[hair][1], 3);
  },
  // A dark frame, a slightly smaller lens that leaves its rim visible, and a pale reflection on
  // top. The lens gradient starts with the kit's trim, so the visor matches the clothes.
  visor: (drawing, { kit }) =>
    drawing
      .fill('M-33 60Q0 53 33 60L31 74Q29 84 17 84Q6 84 2 76H-2Q-6 84 -17 84Q-29 84 -31 74Z', '#150C40')
      .fill(
        'M-29.5 62.5Q0 56 29.5 62.5L28 73Q26 81 17 81Q8 81 4 73H-4Q-8 81 -17 81Q-26 81 -28 73Z',
        drawing.linear(`${kits[kit][3]}, #4A6BFF 45%, #B03CFF 75%, #FF3FD8`, [0, 0, 1, 0.35]),
      )
      .fill('M-24 63.5L-9 61L-19 79Q-25 78 -26 73Z', colors.white, 'fill-opacity="0.5"'),
  shades(drawing) {
    for (const x of [-14, 14]) {
      drawing
        .fill(oval(x, 68, 11.5, 10), INK)
        .fill(oval(x, 68, 9.6, 8.2), drawing.linear('#0E0930, #5A4BFF'))
        .stroke(`M${x - 6} 65a7 6 0 0 1 6 -4`, colors.white, 2, 'stroke-opacity="0.8"');
    }
    // The bridge and the side pieces. The lenses end 14 - 11.5 = 2.5 from the middle, so a bridge
    // from -3 to 3 touches both.
    drawing.stroke('M-3 66Q0 64 3 66M-25 66L-31 64M25 66L31 64', INK, 2.4);
  },
};

/**
 * These lie over the finished face, so a peak, band or fringe can cover the forehead and the
 * brows. Within an entry the order counts too: the crown or hair first, then the parts that sit on
 * it.
 */
const tops: Record<Figure['top'], Draw> = {
  cap: (drawing, figure) =>
    drawing
      .fill('M-35 50C-39 18 -19 4 1 4C23 4 39 20 35 50Q0 38 -35 50Z', clothPaint(drawing, figure))
      .fill('M1 4C23 4 39 20 35 50Q27 47 19 45.5C21 26 15 10 1 4Z', SHADOW, 'fill-opacity="0.25"')
      .fill('M-37 52Q0 34 37 52Q43 57 40 61Q0 45 -40 61Q-43 57 -37 52Z', kits[figure.kit][2])
      .fill(star(0, 25, 10.5, 4.8), kits[figure.kit][3]),
  // The patch in the darker hair colour fills the opening above the forehead, and the stroke in
  // the trim colour then edges the cap.
  reversedCap: (drawing, figure) =>
    drawing
      .fill('M-34 47C-38 16 -18 4 1 4C22 4 38 18 34 47Q0 34 -34 47Z', clothPaint(drawing, figure))
      .fill('M-17 42Q0 22 17 42Q0 38 -17 42Z', hairs[figure.hair][1])
      .stroke('M-34 46Q0 33 34 46', kits[figure.kit][3], 4),
  band: (drawing, figure) =>
    drawing
      .fill('M-35 52C-39 16 -20 5 0 5C20 5 39 16 35 52Q32 42 26 38H-26Q-32 42 -35 52Z', hairPaint(drawing, figure))
      .fill('M-33.5 40Q0 27 33.5 40L33 52Q0 39 -33 52Z', clothPaint(drawing, figure))
      .fill(star(0, 39.5, 5.6, 2.6), kits[figure.kit][3]),
  // The ribs run down to 40, and the cuff drawn after them covers their lower ends.
  beanie: (drawing, figure) =>
    drawing
      .fill('M-34 46C-38 14 -18 2 0 2C18 2 38 14 34 46Z', clothPaint(drawing, figure))
      .stroke('M-20 12V40M-7 6V40M7 6V40M20 12V40', kits[figure.kit][2], 1.6, 'stroke-opacity="0.5"')
      .fill('M-37 38Q0 28 37 38V53Q0 43 -37 53Z', kits[figure.kit][0]),
  short: hairOf('M-34 58C-40 18 -20 4 4 5C26 4 40 22 34 58Q33 46 27 40C12 42 -8 40 -18 32C-22 42 -31 44 -34 58Z'),
  // The last strokes, from 70 down to 122, are highlights on the strands that the back layer drew
  // beside the neck, so the two paths must be moved together.
  long: (drawing, figure) =>
    drawing
      .fill('M-35 62C-42 18 -20 4 2 5C24 4 42 20 35 62Q34 44 18 30C4 42 -24 42 -35 62Z', hairPaint(drawing, figure))
      .stroke('M12 12C0 24 -16 32 -29 38M4 9C-10 16 -24 24 -32 36', hairs[figure.hair][0], 1.6, 'opacity="0.75"')
      .stroke('M-40 74C-41 92 -42 108 -38 122M40 70C42 90 43 108 39 122', hairs[figure.hair][0], 1.6, 'opacity="0.45"'),
  bun: hairOf('M-34 56C-39 20 -20 10 0 10C20 10 39 20 34 56Q30 36 0 32Q-30 36 -34 56Z'),
  afro: hairOf('M-33 56C-36 40 -28 30 0 30C28 30 36 40 33 56C42 30 30 2 0 0C-30 2 -42 30 -33 56Z'),
};

/**
 * Call it after the body, which it overlaps at the neck. Tops without a back layer are skipped by
 * the optional call; the other three steps run for each figure, and their order keeps eyewear over
 * the face and under the headwear.
 */
export function head(drawing: Drawing, figure: Figure) {
  behindTheFace[figure.top]?.(drawing, figure);
  face(drawing, figure);
  eyes[figure.eyes](drawing, figure);
  tops[figure.top](drawing, figure);
}
