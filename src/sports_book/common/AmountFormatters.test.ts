import {
  BaseUIAmountsFormatters,
  CashAmountFormatters,
  CoinsAmountFormatters,
  SharedAmountsFormatters,
} from './AmountFormatters';

const formatters = {
  ...CashAmountFormatters,
  ...CoinsAmountFormatters,
  formatCopiesCount: BaseUIAmountsFormatters.formatCopiesCount,
  oneThousandLimit: (amount: number) => BaseUIAmountsFormatters.withThousandsSeparatorsOneThousandLimit(`${amount}`),
};

test.each<[keyof typeof formatters, number, string | number]>([
  ['toQuarnCash', 0, '0.00'],
  ['toQuarnCash', 0.5, '0.01'],
  ['toQuarnCash', -0.2, '0.00'],
  ['toQuarnCash', 100_000, '1,000.00'],
  ['toQuarnCash', 999_999_999, '9,999,999.99'],
  ['toQuarnCash', 1_000_000_000, '10.000M'],
  ['toQuarnCash', 100_000_000_000, '1.000B'],
  ['toDollarAmount', -150, '$-1.50'],
  ['toGoldCoins', 9_999_999, '9,999,999'],
  ['toGoldCoins', 999_999_999, '999.999M'],
  ['toGoldCoins', 1e12, '1.000.000B'],
  ['toGoldCoins', -12_345_678, '-12,345,678'],
  ['toGoldCoins', 12.34567, '12.34567'],
  ['toShortenGoldCoinsAmount', -1234, '-1234'],
  ['toShortenGoldCoinsAmount', 1000, '1K'],
  ['toShortenGoldCoinsAmount', 1150, '1.2K'],
  ['toShortenGoldCoinsAmount', 999_950, '1000K'],
  ['toShortenGoldCoinsAmount', 1_234_567_890, '1.2G'],
  ['toShortenQCCentsAmount', 99, '0.99'],
  ['toShortenQCCentsAmount', 100, '1'],
  ['toShortenQCCentsAmount', 99_999, '1000'],
  ['toShortenQCCentsAmount', 123_456, '1.2K'],
  ['toShortenQCDollarAmount', 0.5, '0.5'],
  ['toShortenQCDollarAmount', 1500, '1.5K'],
  ['quarnCentsAsNumber', 123_456, 1234.56],
  ['quarnCentsAsNumber', -150, 0],
  ['formatCopiesCount', 999, '999'],
  ['formatCopiesCount', 99_999, '99.9k'],
  ['formatCopiesCount', 999_999, '999k'],
  ['formatCopiesCount', 1_590_000, '1.5m'],
  ['formatCopiesCount', 1e7, '10m'],
  ['formatCopiesCount', 1e9, '1b'],
  ['formatCopiesCount', 1e12, ''],
  ['oneThousandLimit', 999, '999'],
  ['oneThousandLimit', 1999, '1K'],
  ['oneThousandLimit', 1_234_567, '1.234K'],
])('%s(%p) is %p', (name, amount, expected) => expect(formatters[name](amount)).toBe(expected));

test('an amount is cents in the cash mode and whole coins in any other', () => {
  expect(SharedAmountsFormatters.formatByCurrency(123_456, 331)).toBe('1,234.56');
  expect(SharedAmountsFormatters.formatByCurrency(123_456, 333)).toBe('123,456');
});
