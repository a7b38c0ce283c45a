import { isEqual } from 'es-toolkit/predicate';

import type { CurrencyMode } from '@/common/codes/AppEnumerations';
import type { Data__SB_ShoppingCart, Submit } from '@/store/records/ShoppingCart';

import { PickUtils } from './PickUtils';

export function submitOf(cart: Data__SB_ShoppingCart, currency: CurrencyMode): Submit {
  const { unique_shopping_cart_id: cartId, pickType } = cart;
  const stakes = Object.values(cart.items).map((leg): [string, number] => [
    leg.proposal_fkey,
    PickUtils.isCombined(pickType)
      ? PickUtils.getParlayRiskAmount(cart, currency)
      : PickUtils.getItemRiskAmount(currency, leg),
  ]);
  return { cartId, currency, pickType, stakes: Object.fromEntries(stakes) };
}

/** Neither the odds nor the order of the legs make a different pick. */
export const isSamePick = (one: Submit, other: Submit) =>
  one.currency === other.currency && one.pickType === other.pickType && isEqual(one.stakes, other.stakes);
