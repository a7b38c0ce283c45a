import { AppUtilsCore } from '@/common/AppUtilsCore';
import { PlacePicksOperationStatus } from '@/common/codes/ServerEnumerations';
import { BlockingOperation } from '@/server/api/BlockingOperation';
import { CoreSetSubmitUnansweredAction, CoreSetTicketProcessingStateAction } from '@/store/actions/cart';
import { AppStore } from '@/store/AppStore';
import { PlacePickUtils } from '@/store/rules/PlacePickUtils';

export const RESUBMIT = PlacePicksOperationStatus.CONST_8301_REQUIRES_DELAYED_RESUBMIT;

const STEP_MILLIS = 100;
const MIN_TIMEOUT_MILLIS = 60000;

/** The state of one press on Submit, across all resubmits that the server asks for. Used by both protocols. */
export class PickSubmit extends BlockingOperation {
  private readonly deadline =
    Date.now() +
    Math.max(MIN_TIMEOUT_MILLIS, AppStore.staticGetState().sportsBook.profile.pick_delay_acceptance_timeout_millis);

  /** True after a log-out or the deadline; without one, the server could ask for resubmits forever. */
  get isOver() {
    return !this.session.isCurrent || Date.now() > this.deadline;
  }

  /** Waits for the delay, rounded down to whole steps. Returns false once the ticket differs from the confirmed one. */
  async waitForResubmit(delayMillis: number) {
    for (let waited = STEP_MILLIS; waited <= delayMillis; waited += STEP_MILLIS) {
      await AppUtilsCore.sleep(STEP_MILLIS);
      if (this.isOver || !PlacePickUtils.isCurrentPickValid()) return false;
    }
    return !this.isOver;
  }

  setProcessing(isProcessing: boolean) {
    if (this.session.isCurrent) CoreSetTicketProcessingStateAction.dispatchSetTicketProcessingState(isProcessing);
  }

  /** The pick may now be booked. The cart keeps its id until a reply arrives, so the server can detect a duplicate. */
  markSent() {
    this.setUnanswered(true);
  }

  markAnswered() {
    this.setUnanswered(false);
  }

  private setUnanswered(isUnanswered: boolean) {
    if (this.session.isCurrent) CoreSetSubmitUnansweredAction.dispatchSetSubmitUnanswered(isUnanswered);
  }
}
