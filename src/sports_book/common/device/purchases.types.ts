/** The fields that the app reads. The store delivers more, and all of them go to the server unchanged. */
export interface StorePurchase {
  readonly transactionId?: string | null;
  readonly purchaseToken?: string | null;
}

/** A purchase as the server names it. iOS identifies it by its id, Android by its token. */
export interface PurchaseToFinish {
  readonly productId: string;
  readonly transactionId: string;
  readonly transactionDate: number;
  readonly purchaseToken: string;
}

/** The `code` of those store errors that the app tells apart. */
export const StoreErrorCode = { cancelled: 'user-cancelled', alreadyOwned: 'already-owned' } as const;

/** In-app purchases of consumable products through the platform's app store. */
export interface Purchases {
  /** Replaces the listeners of an earlier call. */
  listen(onPurchase: (purchase: StorePurchase) => void, onError: (error: unknown) => void): void;
  /** On iOS the store then delivers its unfinished purchases to the listener. */
  connect(): Promise<unknown>;
  listUnfinished(): Promise<readonly StorePurchase[]>;
  getProducts(productId: string): Promise<unknown>;
  /** Shows the store's payment sheet. The listeners get the outcome too. Only Android records `accountRef`. */
  request(productId: string, accountRef: string): Promise<unknown>;
  /** May reject if the purchase is already finished. */
  finish(purchase: PurchaseToFinish): Promise<unknown>;
}
