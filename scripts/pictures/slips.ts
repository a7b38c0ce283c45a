import { colors, Drawing, roundedBox } from './Drawing';

const TEETH = 9;
const tornEdge = (dx: number, dy: number) => `l${dx} ${dy}l${dx} ${-dy}`.repeat(TEETH);

/** The minimized ticket: a slip of paper on a lit face. The app writes count and odds on it. */
const slip = (middle: string, light: string, deep: string) => () => {
  const drawing = new Drawing(80, 70);
  const paper = `M13 12${tornEdge(3, -3)}V56${tornEdge(-3, 3)}Z`;
  return drawing
    .fill(roundedBox(0, 2, 80, 68, 30.5), deep)
    .fill(roundedBox(0, 0, 80, 67.5, 30.5), drawing.linear(`${light}, ${middle} 16%, ${middle} 70%, ${light}`))
    .stroke(roundedBox(1, 1, 78, 65.5, 29.8), colors.white, 1.4, 'stroke-opacity="0.55"')
    .fill(paper, deep, 'fill-opacity="0.28" transform="translate(0 2)"')
    .fill(paper, drawing.linear(`${colors.white}, ${light}`));
};

export const slips = {
  'slip-cash': slip('#3BE558', colors.greenLight, '#0E7E31'),
  'slip-coins': slip('#F4B93A', '#FFF3C9', colors.goldDark),
};
