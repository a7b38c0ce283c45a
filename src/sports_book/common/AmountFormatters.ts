import { UIConstants } from './codes/AppEnumerations';

/** The units of the short forms, largest first. */
const UNITS = [
  [1e18, 'E'],
  [1e15, 'P'],
  [1e12, 'T'],
  [1e9, 'G'],
  [1e6, 'M'],
  [1e3, 'K'],
  [1, ''],
] as const;

/** Formats for copy counts: a count under `below` is shown in `unit`, truncated to a multiple of `step`. */
const COPY_COUNT_FORMS = [
  { below: 1e3, unit: 1, step: 1, letter: '' },
  { below: 1e5, unit: 1e3, step: 1e2, letter: 'k' },
  { below: 1e6, unit: 1e3, step: 1e3, letter: 'k' },
  { below: 1e7, unit: 1e6, step: 1e5, letter: 'm' },
  { below: 1e9, unit: 1e6, step: 1e6, letter: 'm' },
  { below: 1e12, unit: 1e9, step: 1e9, letter: 'b' },
] as const;

const grouped = (amount: string, separator: string) =>
  amount.replace(/\d{4,}/, (digits, at: number) =>
    amount[at - 1] === '.' ? digits : digits.replace(/\B(?=(\d{3})+$)/g, separator),
  );

/** Truncates rather than rounds: a balance must not look larger than it is. */
const inWhole = (unit: number, whole: number) => grouped(String(Math.trunc(whole / unit)), '.');

/** 9,999,999.99, then 10.000M, then 1.000B. */
function withThousandsSeparators(amount: string | number) {
  const text = String(amount);
  const whole = Number.parseInt(text, 10);
  if (whole >= 1e9) return `${inWhole(1e6, whole)}B`;
  if (whole >= 1e7) return `${inWhole(1e3, whole)}M`;
  return grouped(text, ',');
}

/** The largest unit that is not above the amount; undefined below 1. */
const unitFor = (amount: number) => UNITS.find(([unit]) => unit <= amount);

/** Divides only once before it rounds, so that an exact half such as 1,150 rounds up. `perWhole` is 100 for cents. */
function shortForm(amount: number, decimals: number, perWhole = 1) {
  const found = unitFor(amount / perWhole);
  if (!found) return '0';
  const [unit, letter] = found;
  const scale = 10 ** decimals;
  return `${Math.round((amount * scale) / (unit * perWhole)) / scale}${letter}`;
}

const prepareCentsInDollars = (cents: number) => Math.round(cents) / 100;

export const BaseUIAmountsFormatters = {
  withThousandsSeparators,
  withThousandSeparatorsMillionLimited: withThousandsSeparators,
  prepareCentsInDollarsImpl: prepareCentsInDollars,
  getShorteningAmountPattern: unitFor,
  /** Drops the zeros at the end of the fraction. */
  replaceShortenAmountPattern: (number: string, letter: string) =>
    (number.includes('.') ? number.replace(/\.?0+$/, '') : number) + letter,

  withThousandsSeparatorsOneThousandLimit(amount: string) {
    const whole = Number.parseInt(amount, 10);
    return whole >= 1000 ? `${inWhole(1e3, whole)}K` : grouped(amount, ',');
  },

  formatCopiesCount(count: number) {
    const form = COPY_COUNT_FORMS.find(({ below }) => count < below);
    return form ? `${(count - (count % form.step)) / form.unit}${form.letter}` : '';
  },
};

export const CoinsAmountFormatters = {
  toGoldCoins: (coins: number) => withThousandsSeparators(coins),
  toShortenGoldCoinsAmount: (coins: number) => (coins < 1000 ? String(coins) : shortForm(coins, 1)),
};

const toQuarnCash = (cents: number) => withThousandsSeparators(prepareCentsInDollars(cents).toFixed(2));

/** Cash is stored in cents and shown in dollars. */
export const CashAmountFormatters = {
  prepareCentsInDollars,
  toQuarnCash,
  toDollarAmount: (cents: number) => `$${toQuarnCash(cents)}`,
  toShortenQCCentsAmount: (cents: number, decimals = 1) =>
    cents < 100 ? toQuarnCash(cents) : shortForm(cents, decimals, 100),
  toShortenQCDollarAmount: (dollars: number, decimals = 1) =>
    dollars < 1000 ? String(dollars) : shortForm(dollars, decimals),
  /** For analytics, which do not accept negative revenue. */
  quarnCentsAsNumber: (cents: number) => (Number.isFinite(cents) && cents > 0 ? prepareCentsInDollars(cents) : 0),
};

export const SharedAmountsFormatters = {
  formatByCurrency: (amount: number, currencyMode: number) =>
    UIConstants.isModeCash(currencyMode) ? toQuarnCash(amount) : CoinsAmountFormatters.toGoldCoins(amount),
};
