/*
 * Serves the local pages where someone picks how a card or bank payment ends, and applies that
 * choice to the invoice. The GET handler finds the open invoice by its key and draws one button
 * per outcome of its vendor. Each button posts to the path and query that belong to its outcome,
 * so the browser ends on the URL the app waits for. The POST handler looks the invoice up again
 * and uses the button's text, not the query, to find the outcome, then credits the invoice or
 * marks it failed.
 */
import { MazoomaWebViewExistState as BankStatus } from '@/common/codes/AppEnumerations';
import { PaymentVendor } from '@/common/codes/ServerEnumerations';

import { bankAccount } from './paymentTokens';
import type { Invoice } from './Shop';
import { changeAccount } from '../accounts/Account';
import type { Request, Route } from '../Route';
import { expiredPage, webPage } from '../webPage';
import type { World } from '../World';

interface Outcome {
  /** The app waits for this path in the URL, and reads the outcome from the query. */
  readonly path: string;
  /**
   * Each entry becomes one URL parameter. An empty object stands for an ending that reports no
   * status at all.
   */
  readonly query: { readonly status?: number; readonly status_desc?: string };
  /**
   * Leaving it out means unpaid: the invoice then fails instead of being credited.
   */
  readonly isPaid?: boolean;
}

const CARD_DONE = '/u/paysafe/payment_in__done';
const BANK_DONE = '/u/mazooma_payment_in_done';
export const BANK_VERIFIED = '/u/mazooma_obv_done';

/** The outcomes are keyed by the text of their button. */
const pages: Partial<Record<PaymentVendor, { title: string; outcomes: Record<string, Outcome> }>> = {
  [PaymentVendor.CODE_81_PAYSAFE]: {
    title: 'Card payment',
    outcomes: {
      Pay: { path: CARD_DONE, query: { status: 24_321 }, isPaid: true },
      'Be declined': { path: CARD_DONE, query: { status: 24_329, status_desc: 'Your card was declined.' } },
      Cancel: { path: CARD_DONE, query: {} },
    },
  },
  [PaymentVendor.CODE_71_MAZOOMA_WEB]: {
    title: 'Bank transfer',
    outcomes: {
      Pay: { path: BANK_DONE, query: { status: BankStatus.CODE_72818_VERIFIED_AND_ACTIVE }, isPaid: true },
      'Verify the account first': {
        path: BANK_VERIFIED,
        query: { status: BankStatus.CODE_31731_VERIFIED_AND_ACTIVE },
        isPaid: true,
      },
      'Be declined': { path: BANK_DONE, query: { status: 72_819, status_desc: 'Your bank declined the transfer.' } },
      Cancel: { path: BANK_DONE, query: { status: BankStatus.CODE_31719_VERIFICATION_CANCELED } },
      'Be interrupted': { path: BANK_DONE, query: {} },
    },
  },
};

export const paymentPageOf = ({ key }: Invoice, origin: string) => `${origin}/u/payment/${key}`;

/**
 * Gives undefined for an unknown key, for an invoice that is no longer open, and for a vendor
 * without an entry in `pages`. Both handlers answer that with the expired page.
 */
function openInvoiceOf({ path }: Request, { shop }: World) {
  const invoice = shop.invoices.find(({ key, state }) => key === path.key && state === 'open');
  const page = invoice && pages[invoice.vendor];
  return page && { invoice, ...page };
}

function paymentPage(request: Request, world: World) {
  const found = openInvoiceOf(request, world);
  if (!found) return expiredPage();
  const { invoice, title, outcomes } = found;
  const buttons = Object.entries(outcomes).map(([label, { path, query }]) => {
    // Descriptions contain spaces, so they must be encoded: "Your card was declined." becomes
    // Your%20card%20was%20declined.
    const search = Object.entries(query).map(([name, value]) => `${name}=${encodeURIComponent(value)}`);
    // The separator is written as an entity because the URL goes into an HTML attribute; the
    // browser reads it as a plain ampersand.
    const action = `${path}/${invoice.key}?${search.join('&amp;')}`;
    return `<button name="outcome" value="${label}" formaction="${action}">${label}</button>`;
  });
  const price = (invoice.offer.bundle.price_in_cents / 100).toFixed(2);
  return webPage(
    title,
    `<p>The payment vendor would take $${price} here. On the local server, you choose how the payment ends.</p>
    <form method="post">${buttons.join('')}</form>`,
  );
}

function endPayment(request: Request, world: World) {
  const found = openInvoiceOf(request, world);
  // A body without the field matches no button text and ends on the expired page, with the invoice
  // unchanged.
  const outcome = found?.outcomes[new URLSearchParams(request.body).get('outcome') ?? ''];
  if (!found || !outcome) return expiredPage();
  const { invoice } = found;
  if (!outcome.isPaid) {
    // Once the state is no longer open, `openInvoiceOf` stops finding the invoice, so going back
    // and choosing Pay has no effect.
    invoice.state = 'failed';
    return webPage('Not paid', '<p>No money was taken.</p>');
  }
  world.shop.credit(invoice);
  // A bank payment made without a saved token adds the bank account to the payer's tokens. Its
  // token comes from the invoice id, so invoice 12 gives token_12.
  if (invoice.vendor === PaymentVendor.CODE_71_MAZOOMA_WEB && !invoice.paymentToken) {
    changeAccount(invoice.account, { paymentTokens: [...invoice.account.paymentTokens, bankAccount(invoice.id)] });
  }
  return webPage('Thank you', '<p>Your payment has been received.</p>');
}

/** Stand-ins for the pages of the card and bank vendors. An invoice's first outcome is final. */
export const paymentRoutes: readonly Route[] = [
  ['GET /u/payment/:key', paymentPage],
  ...[CARD_DONE, BANK_DONE, BANK_VERIFIED].map((path): Route => [`POST ${path}/:key`, endPayment]),
];
