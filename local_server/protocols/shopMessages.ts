/*
 * Handles the shop messages for signed-in players, as a part of privateMessages in
 * coreMessages.ts. Obtaining a bundle finishes in one call, while buying one creates an invoice
 * and tells the app where to pay. The saved payment tokens live on the account.
 */
import { wireInitiatedPurchase } from '@test/fixtures/wallet';

import type { Fields, PrivateCall } from './coreMessages';
import { changeAccount } from '../accounts/Account';
import { codeOf } from '../shop/bundles';
import { paymentPageOf } from '../shop/paymentPages';
import { isStoreVendor, type ObtainOrder, type PaymentOrder } from '../shop/Shop';

export const shopMessages = {
  Obtain_Bundle(order: ObtainOrder, { world, account }: PrivateCall) {
    world.shop.obtain(account, order);
    return {};
  },

  Initiate_Bundle_Purchase(
    order: PaymentOrder,
    { world, account, installToken }: PrivateCall,
  ): Fields<'QCM__Initiate_Bundle_Purchase__Request'> {
    const invoice = world.shop.initiate(account, order, installToken);
    const { id, offer, vendor } = invoice;
    // A store vendor gets no page but the bundle code behind "vendor_sku:". The fixture is spread
    // first, so the values of the offer replace its own; an offer without a bonus reports 0 for
    // both bonus fields. Invoice 12 has the reference invoice-12.
    return {
      initiate_url: isStoreVendor(vendor) ? `vendor_sku:${codeOf(offer)}` : paymentPageOf(invoice, world.origin),
      v9_bundle_goods_2_initiated: {
        ...wireInitiatedPurchase().v9_bundle_goods_2_initiated,
        bundle_code: codeOf(offer),
        price_in_cents: offer.bundle.price_in_cents,
        amount_social_coins: offer.bundle.amount_social_coins,
        amount_quarn_cash: offer.bonus?.amount_quarn_cash ?? 0,
        multiplier_in_percents: offer.bonus?.multiplier_in_percents ?? 0,
      },
      own_invoice_id: id,
      own_invoice_ref_code: `invoice-${id}`,
      own_account_ref_code: `account-${account.id}`,
    };
  },

  Get_All_Payment_Tokens: (_: object, { account }: PrivateCall): Fields<'QCM__Get_All_Payment_Tokens__Request'> => ({
    payment_tokens: account.paymentTokens,
  }),

  Disable_Payment_Token(
    { payment_token }: { payment_token: string },
    { account }: PrivateCall,
  ): Fields<'QCM__Disable_Payment_Token__Request'> {
    // Makes a new list instead of changing the saved one. An unknown token removes nothing and is
    // no error.
    const paymentTokens = account.paymentTokens.filter((saved) => saved.payment_token !== payment_token);
    changeAccount(account, { paymentTokens });
    return { payment_tokens: paymentTokens };
  },
};
