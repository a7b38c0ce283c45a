import type { WireBundle, WireBundleBonus, WirePermissions } from '@test/fixtures/config';

type Bonus = readonly [cents: number, multiplierInPercents: number];
type BundleRow = readonly [price: number, coins: number, skin: number, ribbon?: string];

const FIRST_BONUS_SKIN = 2001;

/** The app sends this text back unchanged. */
const serialized = (bundle_code: string) => ({ bundle_code, serialized_goods: btoa(`goods of ${bundle_code}`) });

const bundleOf = (kind: string, [price, coins, skin, ribbon = '']: BundleRow): WireBundle => ({
  ...serialized(`${kind}_${price}`),
  price_in_cents: price,
  amount_social_coins: coins,
  amount_quarn_cash: 0,
  level_1_skin: skin,
  v_bonus_banner: ribbon,
});

const coins = (...row: BundleRow) => bundleOf('coins', row);

function cash(row: BundleRow, ...bonuses: Bonus[]): WireBundle {
  const bundle = bundleOf('cash', row);
  const level_2_data = bonuses.map(([amount_quarn_cash, multiplier_in_percents], index): WireBundleBonus => ({
    ...serialized(`${bundle.bundle_code}_x${multiplier_in_percents}`),
    amount_quarn_cash,
    multiplier_in_percents,
    level_2_skin: FIRST_BONUS_SKIN + 2 * index,
  }));
  // Any positive amount puts a bundle on the cash page; what the buyer gets is the chosen bonus.
  return { ...bundle, amount_quarn_cash: bundle.price_in_cents + 1, level_2_data };
}

export const freeBundle: WireBundle = { ...bundleOf('free', [0, 1000, 704]), amount_quarn_cash: 20 };

/** Skins 82x and 92x have the multiplier ribbon. */
export const paidBundles: readonly WireBundle[] = [
  coins(199, 5000, 801),
  coins(499, 15_000, 802, '10%'),
  coins(999, 35_000, 803, '15%'),
  coins(1999, 80_000, 804, '25%'),
  coins(4999, 220_000, 805, '40%'),
  coins(9999, 1_000_000, 826),
  cash([999, 10_000, 902], [1000, 100]),
  cash([1999, 25_000, 903, '10%'], [2000, 100], [2200, 125], [2500, 200]),
  cash([4999, 75_000, 904, '25%'], [5000, 100], [6000, 150], [7500, 250]),
  cash([9999, 200_000, 905, '40%'], [10_000, 100], [12_000, 150], [15_000, 300]),
  cash([19_999, 800_000, 926], [20_000, 100]),
  // Without a bonus it is bought in the phone's store.
  cash([499, 5000, 901]),
  // Too cheap for a bank transfer.
  cash([99, 1000, 901], [100, 100]),
];

/** What one bundle code buys: a bundle by itself, or a cash bundle with one of its bonuses. */
export interface Offer {
  readonly bundle: WireBundle;
  readonly bonus?: WireBundleBonus;
}

export const codeOf = ({ bundle, bonus }: Offer) => (bonus ?? bundle).bundle_code;

export const offers: readonly Offer[] = paidBundles.flatMap((bundle) => [
  { bundle },
  ...(bundle.level_2_data ?? []).map((bonus) => ({ bundle, bonus })),
]);

/** `nextClaim` is when the free bundle can be claimed again, in seconds. */
export const bundleListOf = (nextClaim = 0): WirePermissions['play_through_data'] => ({
  data: [{ ...freeBundle, min_next_obtain_stamp_sec: nextClaim }, ...paidBundles],
});

export const shopBannersOf = (origin: string) =>
  ({
    cashier_social_banner_skin: 10_002,
    cashier_social_banner_title: 'Double your biggest bundle',
    cashier_social_banner_text: 'Twice the coins, today only.',
    cashier_cash_banner_skin: 30_001,
    cashier_cash_banner_title: 'Free Quarn Cash with every bundle',
    cashier_cash_banner_text: 'See the other ways to get it for free.',
    cashier_cash_banner_url: `${origin}/free_cash`,
  }) satisfies Partial<WirePermissions>;
