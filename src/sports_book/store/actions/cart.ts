import { CONST_TOTAL_AMOUNT_PARLAY, type PickType } from '@/common/codes/AppEnumerations';
import { type ActionType, send } from '@/store/action';
import type { Data__SB_ShoppingCart, Submit } from '@/store/records/ShoppingCart';
import type { Data__SB_ShoppingCartProposalItem as Item } from '@/store/records/ShoppingCartProposalItem';

export enum CartItemActionCode {
  TOGGLE = 9,
  REPLACE = 123,
  REMOVE = -1,
  RESET = CONST_TOTAL_AMOUNT_PARLAY,
  ACCEPT_CHANGES = -888,
}

export type CartItemChange =
  | { readonly actionCode: CartItemActionCode.TOGGLE | CartItemActionCode.REMOVE; readonly item: Item }
  | { readonly actionCode: CartItemActionCode.REPLACE; readonly item: Item; readonly existingItemKeyToReplace: string }
  | { readonly actionCode: CartItemActionCode.RESET | CartItemActionCode.ACCEPT_CHANGES; readonly item: null };

export interface ItemAmount {
  readonly amount: number;
  /** The leg's key in the cart. */
  readonly marketOfferId: string;
}

export interface SGPQuote {
  /** 0 for none. */
  readonly coeff: number;
  readonly hasChangedOnSubmit: boolean;
}

type CopiedPick = Pick<Data__SB_ShoppingCart, 'items' | 'sourcePick'>;

export class CoreUpdateCartItemAmountsAction {
  static readonly type: ActionType<ItemAmount> = '@type/UPDATE_CART_ITEM_AMOUNTS';

  static readonly dispatchUpdateCartItemAmounts = (payload: ItemAmount) => send(this.type, payload);
}

export class CoreUpdateCartItemAction {
  static readonly type: ActionType<CartItemChange> = '@type/UPDATE_CART_ITEM';

  /** Adds the leg, replacing any other of its radio group, or removes it if it is already in the cart. */
  static readonly dispatchToggleCartItem = (item: Item) =>
    send(this.type, { item, actionCode: CartItemActionCode.TOGGLE });

  /** Does not request a new quote: the user has to accept the replacement first. */
  static readonly dispatchReplaceCartItem = (item: Item, existingItemKeyToReplace: string) =>
    send(this.type, { item, existingItemKeyToReplace, actionCode: CartItemActionCode.REPLACE });

  static readonly dispatchRemoveCartItem = (item: Item) =>
    send(this.type, { item, actionCode: CartItemActionCode.REMOVE });

  static readonly dispatchResetCart = () => send(this.type, { item: null, actionCode: CartItemActionCode.RESET });

  static readonly dispatchRecalculateCartOnAcceptChanges = () =>
    send(this.type, { item: null, actionCode: CartItemActionCode.ACCEPT_CHANGES });
}

export class CoreCopyPickAction {
  static readonly type: ActionType<CopiedPick> = '@type/COPY_PICK';

  static readonly dispatchCopyPick = (payload: CopiedPick) => send(this.type, payload);
}

export class CoreCopyCartAction {
  static readonly type: ActionType<Data__SB_ShoppingCart> = '@type/COPY_CART';

  static readonly dispatchCopyCart = (cart: Data__SB_ShoppingCart) => send(this.type, cart);
}

export class CoreUpdateTicketPickTypeAction {
  static readonly type: ActionType<PickType> = '@type/UPDATE_TICKET_PICK_TYPE';

  static readonly dispatchUpdateTicketPickType = (pickType: PickType) => send(this.type, pickType);
}

export class CoreUpdateTicketParlayRiskAmountAction {
  static readonly type: ActionType<number> = '@type/UPDATE_TICKET_PARLAY_RISK_AMOUNT';

  static readonly dispatchUpdateTicketParlayRiskAmount = (amount: number) => send(this.type, amount);
}

export class CoreUpdateSGPCoeffSuccessAction {
  static readonly type: ActionType<SGPQuote> = '@type/UPDATE_SGP_COEFF_SUCCESS';

  static readonly dispatchUpdateSGPCoeffSuccess = (payload: SGPQuote) => send(this.type, payload);
}

export class CoreSetTicketProcessingStateAction {
  static readonly type: ActionType<boolean> = '@type/SET_TICKET_PROCESSING_STATE';

  static readonly dispatchSetTicketProcessingState = (isProcessing: boolean) => send(this.type, isProcessing);
}

export class CoreAddUnansweredSubmitAction {
  static readonly type: ActionType<Submit> = '@type/ADD_UNANSWERED_SUBMIT';

  static readonly dispatchAddUnansweredSubmit = (submit: Submit) => send(this.type, submit);
}
