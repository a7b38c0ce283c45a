import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { setClipboardText } from '@/common/device/clipboard';
import { AdapterQCMTransaction } from '@/model/wallet/AdapterQCMTransaction';
import { wireGiftCard, type WireGiftCard, wireGiftCardBrand, wireTransaction } from '@test/fixtures/wallet';
import { shownTexts } from '@test/shownTexts';

import { TransactionReceiptScreen } from './TransactionReceiptScreen';

jest.mock('@/common/device/clipboard', () => ({ setClipboardText: jest.fn().mockResolvedValue(true) }));
jest.mock('@/ui/hooks/useHardwareBackHandling');
jest.useFakeTimers();

function open(card: Partial<WireGiftCard> | null) {
  const wire = card ? wireTransaction({ type: 4063, user_gift_card: wireGiftCard(card) }) : wireTransaction();
  render(<TransactionReceiptScreen route={{ params: { transaction: AdapterQCMTransaction.decode(wire, 'it') } }} />);
}

const optionalParts = () => [
  ...(screen.queryByLabelText('QR code') ? ['QR code'] : []),
  ...shownTexts().filter((text) => ['PIN', 'In Store? ', 'Online? '].includes(text)),
];

test.each([
  [7101, {}, ['QR code', 'PIN', 'In Store? ']],
  [7102, { card_csc: '' }, ['QR code', 'In Store? ']],
  [7103, {}, ['QR code', 'PIN', 'In Store? ', 'Online? ']],
  [7103, { card_barcode_value: '' }, ['PIN', 'In Store? ', 'Online? ']],
  [7104, {}, ['PIN', 'Online? ']],
  [7105, {}, ['QR code', 'PIN', 'In Store? ']],
])('a card of kind %i with %j shows %j', (rc_kind, card, parts) => {
  open({ ...card, brand: wireGiftCardBrand({ rc_kind }) });
  expect(optionalParts()).toEqual(parts);
});

test('the number is shown with its spaces and copied without; the PIN is copied as shown', async () => {
  open({ amount_denomination: 100_000, card_number: '6041 2208 7735', card_csc: '44 18' });
  expect(shownTexts()).toEqual(expect.arrayContaining(['$1,000.00', '100,000', '6041 2208 7735', '44 18']));
  for (const button of screen.getAllByRole('button', { name: 'Copy' })) await act(async () => fireEvent.press(button));
  expect(jest.mocked(setClipboardText).mock.calls).toEqual([['604122087735'], ['44 18']]);
});

test('a record without a card shows only its date and number', () => {
  open(null);
  expect(shownTexts()).toEqual(['Transaction Receipt', expect.stringMatching(/.\nTransaction #700$/)]);
});
