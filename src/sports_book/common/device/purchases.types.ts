export interface StorePurchase {
  readonly transactionId?: string | null;
  readonly productId: string;
  readonly purchaseToken?: string | null;
}

/** In-app purchases through the platform's app store. */
export interface Purchases {
  connect(): Promise<unknown>;
  /** The result arrives through `onPurchase`. */
  request(productId: string): Promise<unknown>;
  onPurchase(listener: (purchase: StorePurchase) => void): { remove(): void };
  listUnfinished(): Promise<readonly StorePurchase[]>;
  finishById(productId: string, transactionId: string, purchaseToken?: string): Promise<unknown>;
}
