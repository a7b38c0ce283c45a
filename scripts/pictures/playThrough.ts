// The illustrations of the play-through explainer: simplified pods and picks with example amounts.
import { cashBundle, cashBundleOfLevel } from './cash';
import { colors, Drawing, oval, RIGHT, roundedBox, spark } from './Drawing';
import { podCompleted, podFailed } from './pods';
import { inset, rays, stage } from './scenery';

const { cyan, gold, green, greenLight, lilac, purple, white } = colors;
const GREY = '#94A3B8';
const WIDTH = 360;
const MIDDLE = WIDTH / 2;
/**
 * Texts keep 36 from the sides, which is 16 inside the panels, whose boxes start at 20.
 */
const [LEFT_EDGE, RIGHT_EDGE] = [36, WIDTH - 36];
const START = 'text-anchor="start" letter-spacing="0.6"';
const END = 'text-anchor="end" letter-spacing="0.6"';
const SPACED = 'letter-spacing="0.6"';

/**
 * The spot's radii are half the width and half the height, so the light fits a drawing of any
 * height.
 */
const lit = (height: number) => new Drawing(WIDTH, height).spot(MIDDLE, height / 2, MIDDLE, height / 2, green, 0.22);

/**
 * Returns the drawing, so that rows and letters can be chained onto the box. Highlighting swaps
 * the faint lilac outline for a solid green one.
 */
function panel(drawing: Drawing, top: number, height: number, isHighlighted = false) {
  const box = roundedBox(20, top, WIDTH - 40, height, 14);
  return drawing
    .fill(box, drawing.linear('#2B2B6A, #1E1E52'))
    .stroke(box, isHighlighted ? green : lilac, 1.2, `stroke-opacity="${isHighlighted ? 1 : 0.35}"`);
}

/**
 * The name is anchored at its start and the value at its end, so values of different lengths still
 * line up on the right.
 */
const row = (drawing: Drawing, baseline: number, name: string, value: string, paint: string = white) =>
  drawing.letters(name, LEFT_EDGE, baseline, 19, GREY, START).letters(value, RIGHT_EDGE, baseline, 21, paint, END);

/**
 * The shaft runs 20 down; the relative move then steps back 8 left and 8 up, so the head meets at
 * the shaft's end. Leave 20 points below top, plus a little for the stroke.
 */
const arrowDown = (drawing: Drawing, top: number) => drawing.stroke(`M${MIDDLE} ${top}v20m-8 -8l8 8l8 -8`, green, 3);

/**
 * Texts come ready to show. Only progress is a number, because it sets the icon, the percentage,
 * the bar and the place of its glow.
 */
interface Pod {
  readonly title: string;
  readonly caption: string;
  readonly amount: string;
  /** From 0 to 1; at 1 the pod is completed. */
  readonly progress: number;
  /**
   * When left out, it reaches panel as undefined and takes the default there, false.
   */
  readonly isHighlighted?: boolean;
}

/** 92 points high. */
function pod(drawing: Drawing, top: number, { title, caption, amount, progress, isHighlighted }: Pod) {
  const length = RIGHT_EDGE - LEFT_EDGE;
  // The bar is at least as long as its height of 8, so both round ends fit and a progress of 0
  // still shows a dot. The full length is 288, so 0.2 gives 57.6.
  const line = (share: number) => roundedBox(LEFT_EDGE, top + 68, Math.max(8, length * share), 8, 4);
  panel(drawing, top, 92, isHighlighted);
  // Only exactly 1 gives the completed icon; 0.99 would still show the other one, although close
  // values such as 0.996 are written as 100%.
  inset(drawing, progress === 1 ? podCompleted() : podFailed(), 30, top + 10, 0.85);
  // The full purple track goes first, then the glow at the point of progress, then the green bar,
  // so the glow lies over the track but under the bar. A progress of 0.75 puts the glow at 36 +
  // 216 = 252.
  return drawing
    .letters(title, 84, top + 33, 22, white, START)
    .letters(caption, 84, top + 53, 17, GREY, START)
    .letters(amount, RIGHT_EDGE, top + 33, 22, green, END)
    .letters(`${Math.round(progress * 100)}%`, RIGHT_EDGE, top + 53, 17, white, END)
    .fill(line(1), purple)
    .spot(LEFT_EDGE + length * progress, top + 72, 22, 12, green, 0.7)
    .fill(line(progress), drawing.linear(`${greenLight}, ${green}`, RIGHT));
}

/** The top of a pick's card: the selection and its odds. */
function pick(drawing: Drawing, top: number, height: number, name: string, odds: string) {
  // This takes the upper 42 points of the box. Callers place their rows below the line, at 70 and
  // 98 below top in a box 116 high.
  return panel(drawing, top, height)
    .letters(name, LEFT_EDGE, top + 30, 22, white, START)
    .letters(odds, RIGHT_EDGE, top + 30, 22, gold, END)
    .stroke(`M${LEFT_EDGE} ${top + 42}H${RIGHT_EDGE}`, lilac, 1, 'stroke-opacity="0.3"');
}

function cover() {
  const drawing = new Drawing(390, 248).spot(195, 124, 200, 120, green, 0.4);
  rays(drawing, 195, 120, 240, { color: greenLight, strength: 0.35, count: 22, flatness: 0.52 });
  stage(drawing, 195, 186, 112, green);
  inset(drawing, cashBundle(), 100, 16, 1.2);
  // Text size and baseline follow from the radius: 25 gives letters of size 30 with the baseline
  // 10 below the centre. The const assertion keeps each entry a tuple, so the numbers aren't typed
  // as string or number.
  for (const [text, x, y, radius] of [
    ['1X', 62, 136, 25],
    ['2X', 92, 58, 21],
    ['5X', 326, 104, 30],
  ] as const) {
    drawing
      .spot(x, y, radius * 1.7, radius * 1.7, green, 0.6)
      .fill(oval(x, y, radius), drawing.linear('#2B2B74, #12123E'))
      .stroke(oval(x, y, radius), green, 2)
      .letters(text, x, y + radius * 0.4, radius * 1.2, white);
  }
  return spark(drawing, 348, 176, 6, cyan);
}

/**
 * The amounts are fixed texts, so change them together: 50.00 times 2 is the 100.00 of the last
 * row.
 */
function multiplier() {
  const drawing = lit(180);
  panel(drawing, 12, 156);
  inset(drawing, cashBundleOfLevel(2), 32, 16, 0.5);
  drawing
    .letters('50.00 Quarn Cash', 120, 66, 24, white, START)
    .fill(roundedBox(272, 38, 52, 40, 10), green)
    .letters('2X', 298, 69, 32, purple);
  row(drawing, 118, 'Play-through multiplier', '2x');
  return row(drawing, 148, 'To play before redeeming', '100.00', green);
}

function lesserAmount() {
  const drawing = lit(420);
  // Credited is the smaller of the risk and the net win. At +150 a risk of 10.00 wins 15.00, so
  // the risk counts; at -200 it wins 5.00, so the win counts. A block ends 188 below its top: the
  // first at 198, before the second starts at 220.
  for (const [top, name, odds, win, credited] of [
    [10, 'Comets to win', '+150', 15, 10],
    [220, 'Kings to win', '-200', 5, 5],
  ] as const) {
    pick(drawing, top, 116, name, odds);
    // The row that counts is green. Credited 10 differs from win 15, so Risk is marked; in the
    // second block both are 5, so Net win is.
    row(drawing, top + 70, 'Risk', '10.00', credited === win ? white : green);
    row(drawing, top + 98, 'Net win', win.toFixed(2), credited === win ? green : white);
    arrowDown(drawing, top + 124);
    drawing
      .fill(roundedBox(70, top + 152, 220, 36, 18), green)
      .letters(`${credited.toFixed(2)} towards play-through`, MIDDLE, top + 177, 20, purple, SPACED);
  }
  return drawing;
}

/** The lowest 80 points stay empty, because the explainer's next text overlaps them. */
function separatePods() {
  const drawing = new Drawing(WIDTH, 270).spot(MIDDLE, 95, MIDDLE, 95, green, 0.22);
  // The scale narrows 360 points to 342, and the shift by 9 centres them. The second pod ends at
  // (101 + 92) * 0.95 + 2, about 185, inside the light that ends at 190.
  return drawing.group('translate(9 2) scale(0.95)', () => {
    pod(drawing, 1, { title: 'Pod 1', caption: '1x play-through', amount: '20.00', progress: 0.75 });
    pod(drawing, 101, { title: 'Pod 2', caption: '2x play-through', amount: '50.00', progress: 0.2 });
  });
}

function liveProgress() {
  const drawing = lit(190);
  row(panel(drawing, 6, 44), 35, 'Pick submitted', '+10.00 progress', green);
  arrowDown(drawing, 60);
  // This text must agree with the progress below, as nothing ties them: 30.00 out of 100.00 is
  // 0.3.
  const caption = '30.00 out of 100.00';
  return pod(drawing, 90, { title: 'Pod 2', caption, amount: '40.00', progress: 0.3, isHighlighted: true });
}

function oldestFirst() {
  // Each pod is 92 high and each arrow 20, with 9 between them: 4 to 96, 105 to 125, 134 to 226,
  // and so on down to 356 of 360.
  const drawing = lit(360);
  pod(drawing, 4, { title: 'Pod 1', caption: 'Empty, so it is cleared', amount: '0.00', progress: 1 });
  arrowDown(drawing, 105);
  const caption = 'Oldest, so progress goes here';
  pod(drawing, 134, { title: 'Pod 2', caption, amount: '40.00', progress: 0.6, isHighlighted: true });
  arrowDown(drawing, 235);
  return pod(drawing, 264, { title: 'Pod 3', caption: 'Next in line', amount: '25.00', progress: 0 });
}

/**
 * The example adds up and has to be kept so by hand. A risk of 50.00 takes 40.00 and 10.00 from
 * the two pods, and at +120 it wins 60.00, which makes a payout of 110.00.
 */
function podsOfPick() {
  const drawing = lit(380);
  pick(drawing, 10, 116, 'Bolts to win', '+120');
  row(drawing, 80, 'Risk', '50.00', green);
  row(drawing, 108, 'Payout', '110.00');
  arrowDown(drawing, 140);
  pod(drawing, 174, { title: 'Pod 2', caption: 'Taken for this pick', amount: '40.00', progress: 1 });
  return pod(drawing, 278, { title: 'Pod 3', caption: 'Taken for this pick', amount: '10.00', progress: 0.4 });
}

function redeemable() {
  const drawing = lit(135);
  pod(drawing, 4, { title: 'Pod 2', caption: 'Play-through completed', amount: '88.00', progress: 1 });
  drawing.letters('88.00 Quarn Cash is now redeemable', MIDDLE, 124, 22, green, SPACED);
  return spark(drawing, 336, 9, 8, gold);
}

export const playThrough = {
  playThrough01: cover,
  playThrough02: multiplier,
  playThrough03: lesserAmount,
  playThrough04: separatePods,
  playThrough05: liveProgress,
  playThrough06: oldestFirst,
  playThrough07: podsOfPick,
  playThrough08: redeemable,
};
