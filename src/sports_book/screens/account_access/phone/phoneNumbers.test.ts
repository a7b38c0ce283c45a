import { normalizePhoneNumber, formatPhoneNumber } from './phoneNumbers';

const typed = (keys: string) => [...keys].reduce((shown, key) => formatPhoneNumber(shown + key), '');

test.each([
  ['2125550123', '+12125550123'],
  ['(212) 555-0123', '+12125550123'],
  ['1-212-555-0123', '+12125550123'],
  ['+1 (212) 555.0123', '+12125550123'],
  ['001 212 555 0123', '+12125550123'],
  ['416 555 0188', '+14165550188'],
  ['212 555 012', null],
  ['555 123 4567', null],
  // Jamaica shares the country code.
  ['876 555 0123', null],
  // Its first ten digits would be a number in Minneapolis.
  ['+61 2 9876 5432', null],
  ['+359 88 123 4567', null],
])('%s, pasted or typed, is %s', (text, number) => {
  expect([formatPhoneNumber(text), typed(text)].map(normalizePhoneNumber)).toEqual([number, number]);
});
