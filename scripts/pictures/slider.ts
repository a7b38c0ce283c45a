// The ticket's slider for coins.
import { facingCoin } from './coins';
import { colors, Drawing, oval } from './Drawing';

export const sliderMinus = () => new Drawing(15, 15).stroke('M2.5 7.5h10', colors.purple, 2);

export const sliderPlus = () => sliderMinus().stroke('M7.5 2.5v10', colors.purple, 2);

export function sliderThumb() {
  const drawing = new Drawing(34, 34).spot(17, 18, 17, 16, colors.purple, 0.9).fill(oval(17, 17, 15.5), colors.white);
  facingCoin(drawing, 16.6, 16.6, 12.8);
  return drawing;
}
