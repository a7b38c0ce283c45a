import { fireEvent, render, screen } from '@testing-library/react-native';

import { AdapterSlideGiftCardBrand } from '@/model/wallet/AdapterSlideGiftCardBrand';
import { wireGiftCardBrand } from '@test/fixtures/wallet';
import { shownTexts } from '@test/shownTexts';

import { OffersHowToPayScreen } from './OffersHowToPayScreen';

test("it opens on the numbered steps, and the second tab replaces them with the brand's terms", () => {
  const store = AdapterSlideGiftCardBrand.decode(wireGiftCardBrand({ b_legal_terms: 'No cash back.' }), 'store');
  render(<OffersHowToPayScreen route={{ params: { store } }} />);
  expect(shownTexts().join('|')).toMatch(/\|01\|Purchase a Gift Card\|.*\|02\|Pay The Merchant With Quarn\|[^|]*$/);

  fireEvent.press(screen.getByRole('tab', { name: 'Brand Terms' }));
  expect(shownTexts()).toEqual(['Corner Coffee', 'How to pay?', 'Brand Terms', 'No cash back.']);
});
