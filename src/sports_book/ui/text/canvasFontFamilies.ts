/** The five fonts, keyed by the short names that gradient texts use. */
export const canvasFontFamilies = {
  AvanttMedium: 'Avantt-Medium',
  AvanttBold: 'Avantt-Bold',
  TungstenSemiBold: 'Tungsten-SemiBold',
  TungstenBold: 'Tungsten-Bold',
  QuarnIcons: 'quarn_icons',
} as const;

export type CanvasFont = keyof typeof canvasFontFamilies;
