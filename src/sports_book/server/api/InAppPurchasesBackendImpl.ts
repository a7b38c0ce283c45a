import { QuarnException } from '@/common/errors/QuarnException';

export interface StorePurchaseOrder {
  readonly vendor_sku_id: string;
  readonly own_invoice_ref_code: string;
  readonly own_account_ref_code: string;
  readonly own_invoice_id: number;
}

/** The gateway to the platform's app store. It is not connected yet, so a purchase fails before anything is charged. */
export class InAppPurchasesBackendImpl {
  static readonly instance = new InAppPurchasesBackendImpl();

  async init(): Promise<void> {}

  async getAllNotConsumedNativePurchases(): Promise<readonly unknown[]> {
    throw new QuarnException(
      QuarnException.ERROR_3003__IAP__getAvailablePurchases,
      'error in IAP__getAvailablePurchases',
    );
  }

  async requestPurchase(_order: StorePurchaseOrder): Promise<void> {
    throw new QuarnException(QuarnException.ERROR_3004__IAP__getProducts, 'error in IAP__getProducts');
  }
}
