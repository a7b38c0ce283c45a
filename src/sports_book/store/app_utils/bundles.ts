import { PlacePickPlayThroughMode } from '@/common/codes/AppEnumerations';
import { BundleOfferSkin } from '@/common/codes/ServerEnumerations';
import type { Data__SB_PlayThroughBundle } from '@/model/wallet/AdapterSBPlayThroughBundle';

type MaybeBundle = Data__SB_PlayThroughBundle | null | undefined;

export const isQuarnCashBundle = (bundle: MaybeBundle) => !!bundle?.level_2_data && bundle.amount_quarn_cash > 0;

export const isBundleBonusSelectAvailable = (bundle: MaybeBundle) => (bundle?.level_2_data?.length ?? 0) > 1;

export const isBundlePriceDoubled = ({ level_1_skin: skin }: Data__SB_PlayThroughBundle) =>
  (skin >= BundleOfferSkin.CONST_821_SKIN_SOCIAL_COINS_2X_PRICE_LEVEL_1 &&
    skin <= BundleOfferSkin.CONST_826_SKIN_SOCIAL_COINS_2X_PRICE_LEVEL_6) ||
  (skin >= BundleOfferSkin.CONST_921_SKIN_QUARN_CASH_2X_PRICE_LEVEL_1 &&
    skin <= BundleOfferSkin.CONST_926_SKIN_QUARN_CASH_2X_PRICE_LEVEL_6);

export const isRestrictionVisibleOnPlayableBalance = (mode: PlacePickPlayThroughMode) =>
  mode === PlacePickPlayThroughMode.CONST_4503_CAN_PLACE_PICK_ONLY_PLAYABLE_SHOW_RESTRICTION;

/** Picks may use the playable cash only, not the redeemable. */
export const isPlayableTotalBalanceRestricted = (mode: PlacePickPlayThroughMode) =>
  mode === PlacePickPlayThroughMode.CONST_4502_CAN_PLACE_PICK_ONLY_PLAYABLE ||
  isRestrictionVisibleOnPlayableBalance(mode);
