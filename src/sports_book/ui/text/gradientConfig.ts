interface Point {
  readonly x: number;
  readonly y: number;
}

/** A linear gradient between two points of a paragraph. The end colours extend beyond those points. */
export interface GradientConfig {
  readonly start: Point;
  readonly end: Point;
  readonly colors: readonly string[];
  /** The position of each colour, from 0 to 1. Evenly spaced by default. */
  readonly pos?: readonly number[];
}

/** A gradient as the theme defines it, independent of size. */
export interface ScalableGradient {
  readonly colors: readonly string[];
  readonly positions: readonly number[];
  readonly getStart: (width: number, height: number) => Point;
  readonly getEnd: (width: number, height: number) => Point;
}

/** Scales a theme gradient to a size. Texts often compute the start and end points from different heights. */
export const gradientConfigOf = (
  { colors, positions, getStart, getEnd }: ScalableGradient,
  width: number,
  height: number,
  endHeight = height,
): GradientConfig => ({ start: getStart(width, height), end: getEnd(width, endHeight), colors, pos: positions });
