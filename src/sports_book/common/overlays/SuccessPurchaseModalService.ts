import { createRef } from 'react';

import type {
  Data__SB_PlayThroughBundle,
  Data__SB_PlayThroughBundleBonus,
} from '@/model/wallet/AdapterSBPlayThroughBundle';

/** A bundle of the shop, or a store transaction that the server has credited. */
export type PurchasedCoins = Pick<Data__SB_PlayThroughBundle, 'amount_social_coins' | 'level_1_skin'>;

export interface SuccessPurchaseModalHandle {
  onShow(bundle: PurchasedCoins, bundleBonus?: Data__SB_PlayThroughBundleBonus | null): void;
}

/** Opens the overlay on which every successful purchase ends. Does nothing while that overlay is not mounted. */
export class SuccessPurchaseModalService {
  static readonly ref = createRef<SuccessPurchaseModalHandle>();

  static readonly onShow: SuccessPurchaseModalHandle['onShow'] = (bundle, bundleBonus) =>
    this.ref.current?.onShow(bundle, bundleBonus);
}
