import { AppUtilsCore } from '@/common/AppUtilsCore';
import { PlacePicksOperationStatus } from '@/common/codes/ServerEnumerations';
import { BlockingOperation } from '@/server/api/BlockingOperation';
import { CoreSetSubmitUnansweredAction, CoreSetTicketProcessingStateAction } from '@/store/actions/cart';
import { AppStore } from '@/store/AppStore';
import { PlacePickUtils } from '@/store/rules/PlacePickUtils';

export const RESUBMIT = PlacePicksOperationStatus.CONST_8301_REQUIRES_DELAYED_RESUBMIT;

const STEP_MILLIS = 100;
const MIN_PATIENCE_MILLIS = 60000;

/** One press on Submit, over all the resubmits that the server asks for. Both roads of a pick use it. */
export class PickSubmit extends BlockingOperation {
  private readonly deadline =
    Date.now() +
    Math.max(MIN_PATIENCE_MILLIS, AppStore.staticGetState().sportsBook.profile.pick_delay_acceptance_timeout_millis);

  /** The server could ask for resubmits without end. */
  get isOver() {
    return !this.session.isCurrent || Date.now() > this.deadline;
  }

  /** Waits the whole steps of the server's delay; false as soon as the ticket is no longer what the user confirmed. */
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

  /** From here on the pick may be booked. Until an answer comes the cart keeps its id, by which the server knows a repeat. */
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
