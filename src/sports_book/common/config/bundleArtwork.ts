/*
 * Builds the lookup tables from a bundle's skin number to its picture. `offerSkinMap` makes both
 * offer maps, which differ only in the 901 and 921 families: the primary map shows cash there and
 * the secondary one coin bags. The bonus map comes straight from `byLevel` and leaves out the
 * first cash picture, so it covers five skins.
 */
import { BundleBonusSkin, BundleOfferSkin } from '@/common/codes/ServerEnumerations';

/**
 * The bundler resolves `require` while it builds, so each path must be a literal string. The
 * result is the number under which React Native knows the asset.
 */
const CashBundle01: number = require('@/assets/pictures/cashBundle1.webp');
const CashBundle02: number = require('@/assets/pictures/cashBundle2.webp');
const CashBundle03: number = require('@/assets/pictures/cashBundle3.webp');
const CashBundle04: number = require('@/assets/pictures/cashBundle4.webp');
const CashBundle05: number = require('@/assets/pictures/cashBundle5.webp');
const CashBundle06: number = require('@/assets/pictures/cashBundle6.webp');
const coin_bundles__bag_skin_101: number = require('@/assets/pictures/coinBag1.webp');
const coin_bundles__bag_skin_102: number = require('@/assets/pictures/coinBag2.webp');
const coin_bundles__bag_skin_103: number = require('@/assets/pictures/coinBag3.webp');
const coin_bundles__bag_skin_104: number = require('@/assets/pictures/coinBag4.webp');
const coin_bundles__bag_skin_105: number = require('@/assets/pictures/coinBag5.webp');
const coin_bundles__bag_skin_106: number = require('@/assets/pictures/coinBag6.webp');

/**
 * The order matters in both lists, because `byLevel` adds the index to the first skin of a family.
 * In the family from 821, index 5 is skin 826 and gets the sixth coin bag.
 */
const cashBundles = [CashBundle01, CashBundle02, CashBundle03, CashBundle04, CashBundle05, CashBundle06];
const coinBags = [
  coin_bundles__bag_skin_101,
  coin_bundles__bag_skin_102,
  coin_bundles__bag_skin_103,
  coin_bundles__bag_skin_104,
  coin_bundles__bag_skin_105,
  coin_bundles__bag_skin_106,
];

/** A skin that is not in the map has no picture. */
type SkinMap = Readonly<Partial<Record<number, number>>>;

/** The skins of a family have consecutive numbers, one per level, starting at `firstSkin`. */
const byLevel = (firstSkin: number, pictures: readonly number[]): SkinMap =>
  Object.fromEntries(pictures.map((picture, index) => [firstSkin + index, picture]));

/**
 * The parameter affects only the last two families. The default and free skins show the largest
 * cash bundle in either map, and the 801 and 821 families show coin bags.
 */
const offerSkinMap = (cashPictures: readonly number[]): SkinMap => ({
  [BundleOfferSkin.CONST_DEFAULT_SKIN]: CashBundle06,
  [BundleOfferSkin.CONST_DEFAULT_SKIN_2]: CashBundle06,
  [BundleOfferSkin.CONST_701_SKIN_FREE_HOURLY_NO_QC_BONUS]: CashBundle06,
  [BundleOfferSkin.CONST_702_SKIN_FREE_DAILY_NO_QC_BONUS]: CashBundle06,
  [BundleOfferSkin.CONST_703_SKIN_FREE_HOURLY_WITH_QC_BONUS]: CashBundle06,
  [BundleOfferSkin.CONST_704_SKIN_FREE_DAILY_WITH_QC_BONUS]: CashBundle06,
  ...byLevel(BundleOfferSkin.CONST_801_SKIN_SOCIAL_COINS_PRICE_LEVEL_1, coinBags),
  ...byLevel(BundleOfferSkin.CONST_821_SKIN_SOCIAL_COINS_2X_PRICE_LEVEL_1, coinBags),
  ...byLevel(BundleOfferSkin.CONST_901_SKIN_QUARN_CASH_PRICE_LEVEL_1, cashPictures),
  ...byLevel(BundleOfferSkin.CONST_921_SKIN_QUARN_CASH_2X_PRICE_LEVEL_1, cashPictures),
});

/** The pictures of the shop's bundles, by skin. Read them from `Constants`. */
export const bundleArtwork = {
  bundlePrimarySkinMap: offerSkinMap(cashBundles),
  bundleSecondarySkinMap: offerSkinMap(coinBags),
  bundleBonusSkinMap: byLevel(BundleBonusSkin.CONST_2001_SKIN_V9_BUNDLES_SELECTOR_L2_SKIN_1, cashBundles.slice(1)),
};
