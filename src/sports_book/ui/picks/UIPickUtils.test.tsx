import { AppTheme } from '@/common/AppTheme';
import { ImageIcons } from '@/ui/icons/ImageIcons';

import { UIPickUtils } from './UIPickUtils';

const [CASH, COINS] = [331, 333] as const;

test.each([
  [511, CASH, 'WIN', 'filled-checkmark', 'tertiary', 'purple'],
  [511, COINS, 'WIN', 'filled-checkmark', 'gold', 'purple'],
  [512, CASH, 'Loss', 'filled-cross', 'white', 'tertiary'],
  [539, COINS, 'Unknown', undefined, 'white', 'gold'],
] as const)('a pick in state %d and mode %d', (state, mode, label, glyph, card, reaction) => {
  expect([
    UIPickUtils.getPickState(state),
    UIPickUtils.getMultiSelectionStatusIconName(state),
    UIPickUtils.getPickBackgroundColor(state, mode),
    UIPickUtils.getSelectedReactionBackgroundColor(state, mode),
  ]).toEqual([label, glyph, AppTheme.colors[card], reaction]);
});

test('only coins have a picture for high stakes', () => {
  expect(UIPickUtils.getPickCurrencyIcon(COINS, 2909)).toBe(ImageIcons.highStakeCoinsIcon);
  expect(UIPickUtils.getPickCurrencyIcon(COINS, 2901)).toBe(ImageIcons.tokenCoinIcon);
  expect(UIPickUtils.getPickCurrencyIcon(CASH, 2909)).toBe(ImageIcons.quarn_cash_vertical_Icon);
});
