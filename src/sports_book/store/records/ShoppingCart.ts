import type { PickType, CurrencyMode } from '@/common/codes/AppEnumerations';

import type { Data__SB_ShoppingCartProposalItem } from './ShoppingCartProposalItem';

/** The legs by `group_id`, in the order in which the ticket shows and sends them. */
export type CartItems = Readonly<Record<string, Data__SB_ShoppingCartProposalItem>>;

/** The pick that a cart was copied from. */
export interface SourcePick {
  readonly pickFKey: string;
  readonly proposalFKeys: readonly string[];
}

export interface Data__SB_ShoppingCart {
  readonly items: CartItems;
  /** The idempotency key: the server books each id only once, which prevents a double stake. */
  readonly unique_shopping_cart_id: string;
  /** The stakes of a parlay or SGP+ pick; straight picks carry their own. */
  readonly totalPlacedGoldCoinsAmount: number;
  readonly totalPlacedQuarnCashAmount: number;
  readonly pickType: PickType;
  readonly sourcePick: SourcePick | null;
}

export interface SGPStatusData {
  /** The quoted odds; 0 when there are none. */
  readonly totalCoeff: number;
  readonly shouldRequestNewCoeff: boolean;
  readonly coeffOnSubmitDidChange: boolean;
}

/** What a press on Submit sends, apart from the odds. */
export interface Submit {
  readonly cartId: string;
  readonly currency: CurrencyMode;
  readonly pickType: PickType;
  /** By `proposal_fkey`. Each leg of a parlay has the parlay's stake. */
  readonly stakes: Readonly<Record<string, number>>;
}

export interface ShoppingCartUI {
  readonly ui_currency_mode: CurrencyMode;
  readonly sgpStatusData: SGPStatusData;
  readonly isTicketProcessing: boolean;
  /** The server may have booked these, or may still book them. Kept until the cart is emptied. */
  readonly unansweredSubmits: readonly Submit[];
}
