/*
 * Builds the catalogue of gift card brands once, when the module loads, from a table of short
 * rows. A row names its amounts, place and card kind by key, and the lookups before the table
 * expand those keys into fields. An order finds its brand by id and checks the amount against the
 * `cvc` fields. Picture URLs stay without an origin until `withOrigin` adds it.
 */
import { GiftCardRedemptionConfigType as Kind } from '@/common/codes/AppEnumerations';
import { type WireGiftCardBrand, wireGiftCardBrand } from '@test/fixtures/wallet';

/**
 * Any whole number of cents from the minimum to the maximum, both included. The increment of 1
 * makes `isOffered` test the range and ignore the empty list.
 */
const typed = (cvc_min_value: number, cvc_max_value: number) => ({
  cvc_increment: 1,
  cvc_min_value,
  cvc_max_value,
  cvc_denominations: [],
});

/**
 * Just the listed amounts. `fixed(500, 1000, 1500, 2500)` has a minimum of 500 and a maximum of
 * 2500, yet 700 is refused, because with an increment of 0 `isOffered` looks in the list. Pass at
 * least one amount, as the minimum of none is `Infinity`.
 */
const fixed = (...cvc_denominations: number[]) => ({
  cvc_increment: 0,
  cvc_min_value: Math.min(...cvc_denominations),
  cvc_max_value: Math.max(...cvc_denominations),
  cvc_denominations,
});

/** In cents. */
const amounts = {
  wide: typed(500, 50_000),
  narrow: typed(1000, 10_000),
  costly: typed(5000, 100_000),
  single: fixed(1500),
  small: fixed(500, 1000, 1500, 2500),
  large: fixed(2500, 5000, 10_000),
  many: fixed(500, 1000, 1500, 2000, 2500, 5000, 7500, 10_000, 15_000, 20_000, 25_000, 50_000),
};

/**
 * Where a card can be redeemed, as the code sent in `rc_kind`.
 */
const places = {
  restaurant: Kind.CONST_7101_IN_RESTAURANT_ONLY,
  store: Kind.CONST_7102_IN_STORE_ONLY,
  either: Kind.CONST_7103_IN_STORE_OR_ONLINE_ONLY,
  online: Kind.CONST_7104_ONLINE_ONLY,
  app: Kind.CONST_7105_APP_ONLY,
};

/** What a card has besides its number. */
const cards = {
  full: { hasPin: true, hasCode: true },
  noPin: { hasPin: false, hasCode: true },
  noCode: { hasPin: true, hasCode: false },
  numberOnly: { hasPin: false, hasCode: false },
};

/**
 * Lets the last cell of a row say what it means. Rows without it count as not popular.
 */
const POPULAR = true;

/**
 * The keys are checked against the lookups when compiling, but the category is free text, so a
 * misspelt one goes unnoticed.
 */
type BrandRow = readonly [
  name: string,
  category: string,
  amounts: keyof typeof amounts,
  place: keyof typeof places,
  card: keyof typeof cards,
  isPopular?: boolean,
];

/** All invented. */
const rows: readonly BrandRow[] = [
  ['Harrow & Hem', 'apparel_and_accessories', 'wide', 'either', 'full'],
  ['Loomfield', 'apparel_and_accessories', 'large', 'online', 'noCode'],
  ['Velvet Wren', 'apparel_and_accessories', 'narrow', 'store', 'full'],
  ['Shadewick', 'apparel_and_accessories', 'small', 'either', 'noPin'],
  ['Axlewood Auto Parts', 'automotive', 'wide', 'store', 'full'],
  ['Fuelhollow', 'automotive', 'small', 'store', 'noPin'],
  ['Gleamlane Car Wash', 'automotive', 'single', 'app', 'noPin'],
  ['Petalwick', 'beauty_and_health', 'wide', 'either', 'full', POPULAR],
  ['Dewmere Skin Care', 'beauty_and_health', 'large', 'online', 'full'],
  ['Snip & Sable', 'beauty_and_health', 'narrow', 'store', 'numberOnly'],
  ['Bramble & Bean', 'dining', 'wide', 'either', 'full', POPULAR],
  ['Pepper Lane Pizza', 'dining', 'small', 'restaurant', 'full', POPULAR],
  ['Griddlehorn Burgers', 'dining', 'narrow', 'restaurant', 'noPin'],
  ['Noodle Finch', 'dining', 'wide', 'app', 'full'],
  ['Drizzlecone Creamery', 'dining', 'small', 'restaurant', 'numberOnly'],
  ['The Old Lantern Steakhouse & Oyster Cellar', 'dining', 'large', 'restaurant', 'full'],
  ['Reelhaven Cinemas', 'entertainment', 'small', 'either', 'full', POPULAR],
  ['Tunefern', 'entertainment', 'many', 'online', 'numberOnly'],
  ['Pixel Burrow', 'entertainment', 'many', 'app', 'noCode', POPULAR],
  ['eStubline', 'entertainment', 'wide', 'online', 'full'],
  ['Greenbarrow Market', 'grocery', 'wide', 'store', 'full', POPULAR],
  ['Pantry Owl', 'grocery', 'large', 'app', 'full'],
  ['Zestgrove', 'grocery', 'narrow', 'either', 'noPin'],
  ['Nook & Nettle', 'home_and_garden', 'wide', 'either', 'full'],
  ['Wickerglow', 'home_and_garden', 'large', 'online', 'noCode'],
  ['Plumbline Hardware', 'home_and_garden', 'many', 'store', 'full'],
  ['Tumblewee', 'baby_and_kids', 'narrow', 'either', 'full'],
  ['Puzzle Otter Toys', 'baby_and_kids', 'small', 'store', 'noPin'],
  ['Balloonberry', 'baby_and_kids', 'wide', 'online', 'full'],
  ['Cragfield Outdoor', 'sports_and_outdoors', 'wide', 'either', 'full', POPULAR],
  ['Spokewell Cycles', 'sports_and_outdoors', 'large', 'store', 'full'],
  ['Embercamp', 'sports_and_outdoors', 'narrow', 'online', 'noCode'],
  ['Wagglesby', 'pets', 'wide', 'either', 'full'],
  ['Fin & Pebble', 'pets', 'small', 'store', 'numberOnly'],
  ['Solstep', 'shoes', 'many', 'either', 'full', POPULAR],
  ['Mudlark Boots', 'shoes', 'wide', 'store', 'full'],
  ['Heelwright', 'shoes', 'large', 'online', 'full'],
  ['Larkwing Air', 'travel', 'costly', 'online', 'full'],
  ['Coastrail Lines', 'travel', 'wide', 'app', 'noPin'],
  // It has no picture.
  ['Driftpillow Inns', 'travel', 'large', 'either', 'full'],
  // The app does not know this category.
  ['Quillmoor Books', 'books_and_stationery', 'narrow', 'either', 'full'],
];

/**
 * `wire` is in the app's format, while the two flags tell `cardRow` what to put on a card.
 */
export interface Brand {
  /** Its picture's URL is only a path; see `withOrigin`. */
  readonly wire: WireGiftCardBrand;
  /**
   * Without it, `cardRow` leaves `card_csc` empty.
   */
  readonly hasPin: boolean;
  /**
   * Without it, `cardRow` leaves the barcode value empty, but still gives the card number.
   */
  readonly hasCode: boolean;
}

/**
 * The position in `rows` becomes `v_pos`, so inserting a row shifts those after it.
 */
export const brands: readonly Brand[] = rows.map(([name, category, amount, place, card, isPopular = false], index) => {
  // A run of spaces and punctuation becomes one hyphen, so "Fin & Pebble" gives "fin-pebble". The
  // id also names the picture's file, so renaming a brand means renaming its picture. If two names
  // gave the same id, `brandOf` would find just the first.
  const id = name.toLowerCase().replace(/\W+/g, '-');
  const wire = wireGiftCardBrand({
    b_uuid: id,
    b_name: name,
    b_icon_url: `/gift_cards/pictures/${id}.webp`,
    b_legal_terms: `This card is issued by ${name}. It does not expire, and cannot be exchanged for cash.`,
    v_category: category,
    v_pos: index,
    ...amounts[amount],
    rc_kind: places[place],
    is_popular: isPopular,
    cashback_in_promiles: 0,
  });
  return { wire, ...cards[card] };
});

/** The id is the name in lower case, with hyphens: "bramble-bean". */
export const brandOf = (id: string) => brands.find(({ wire }) => wire.b_uuid === id);

/** Completes the picture's URL. The origin is known only once the server is listening. */
export const withOrigin = (brand: WireGiftCardBrand, origin: string): WireGiftCardBrand => ({
  ...brand,
  b_icon_url: origin + brand.b_icon_url,
});
