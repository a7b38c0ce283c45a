/** The five faces by their short names, as painted texts ask for them. */
export const canvasFontFamilies = {
  AvanttMedium: 'Avantt-Medium',
  AvanttBold: 'Avantt-Bold',
  TungstenSemiBold: 'Tungsten-SemiBold',
  TungstenBold: 'Tungsten-Bold',
  QuarnIcons: 'quarn_icons',
} as const;

export type CanvasFont = keyof typeof canvasFontFamilies;
