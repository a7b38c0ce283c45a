interface Point {
  readonly x: number;
  readonly y: number;
}

/** A linear gradient between two points of a paragraph; its end colours go on beyond them. */
export interface GradientConfig {
  readonly start: Point;
  readonly end: Point;
  readonly colors: readonly string[];
  /** Where each colour stands, from 0 to 1; evenly spread when absent. */
  readonly pos?: readonly number[];
}

/** A gradient as the theme keeps it, for a drawing of any size. */
export interface ScalableGradient {
  readonly colors: readonly string[];
  readonly positions: readonly number[];
  readonly getStart: (width: number, height: number) => Point;
  readonly getEnd: (width: number, height: number) => Point;
}

/** Fits a gradient of the theme to a drawing. Texts often reckon its start and its end from different heights. */
export const gradientConfigOf = (
  { colors, positions, getStart, getEnd }: ScalableGradient,
  width: number,
  height: number,
  endHeight = height,
): GradientConfig => ({ start: getStart(width, height), end: getEnd(width, endHeight), colors, pos: positions });
