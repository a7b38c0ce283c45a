import { canRetryQuote, isQuoteDue, QuoteState } from '@/screens/ticket/quote/QuoteStatus';
import { SGPQuoter } from '@/screens/ticket/quote/SGPQuoter';
import { submitButtonOf } from '@/screens/ticket/submit/submitButtonOf';
import { ticketFacts } from '@/screens/ticket/submit/ticketFacts';
import { CoreUpdateCartItemAction } from '@/store/actions/cart';
import { AppStore } from '@/store/AppStore';

import { finish } from './connectApp';

/** Simulates a user of the open ticket, who acts on what its submit button shows. */
export class TicketUser {
  readonly quoter = new SGPQuoter();

  /** Returns the button state once the ticket has fetched the quote that it needs. */
  async look() {
    if (isQuoteDue(this.quoter.getStatus(), AppStore.staticGetState())) await finish(this.quoter.request());
    const [status, state] = [this.quoter.getStatus(), AppStore.staticGetState()];
    const failure = canRetryQuote(status, state)
      ? 'transient'
      : status.state === QuoteState.FATAL_ERROR
        ? 'fatal'
        : null;
    return submitButtonOf(ticketFacts(state, failure));
  }

  /** Accepts changes and retries quotes until the button offers something else. */
  async getReady() {
    for (let presses = 0; presses < 10; presses++) {
      const button = await this.look();
      if (button.press === 'acceptChanges') CoreUpdateCartItemAction.dispatchRecalculateCartOnAcceptChanges();
      else if (button.press === 'retryQuote') await finish(this.quoter.request());
      else return button;
    }
    throw new Error('The button goes round in circles');
  }
}
