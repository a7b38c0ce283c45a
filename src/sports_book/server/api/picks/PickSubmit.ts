import { AppUtilsCore } from '@/common/AppUtilsCore';
import { AppConfig } from '@/common/config/AppConfig';
import { MemoryStorage } from '@/common/storage/MemoryStorage';
import { exceptionOf } from '@/model/protocol/ApiResult';
import { BlockingOperation } from '@/server/api/BlockingOperation';
import { PublicCoreApi } from '@/server/api/PublicCoreApi';
import { AppStore } from '@/store/AppStore';
import { PlacePickUtils } from '@/store/rules/PlacePickUtils';

const STEP_MILLIS = 100;
const MIN_TIMEOUT_MILLIS = 60000;
const MAX_LOAD_MILLIS = 3000;

/** One submit of the ticket, across all resubmits that the server asks for. */
export class PickSubmit extends BlockingOperation {
  private readonly deadline =
    Date.now() +
    Math.max(MIN_TIMEOUT_MILLIS, AppStore.staticGetState().sportsBook.profile.pick_delay_acceptance_timeout_millis);

  /** Without a deadline, the server could ask for resubmits forever. */
  get isOverdue() {
    return Date.now() > this.deadline;
  }

  private get maySend() {
    return this.session.isCurrent && !this.isOverdue && PlacePickUtils.isCurrentPickValid();
  }

  /**
   * Sends until `delayOf` finds no request to resubmit in the reply, and returns that reply. Returns null if the ticket
   * changed during a wait, the user logged out or the deadline passed.
   */
  async run<Reply>(send: () => Promise<Reply>, delayOf: (reply: Reply) => number | null) {
    for (;;) {
      const reply = await send();
      const delay = delayOf(reply);
      if (delay === null) return reply;
      if (!(await this.withProgress(AppConfig.modalProgressBarModalTransparent, () => this.wait(delay)))) return null;
    }
  }

  /**
   * Loads the odds if they can be old, and returns whether the pick may be sent. Its request has no line, so the server
   * could not tell that the user has not seen the current one.
   */
  async checkOdds() {
    for (let maxMillis = MAX_LOAD_MILLIS; MemoryStorage.oldOdds; maxMillis *= 2) {
      const start = Date.now();
      const { error } = await this.withProgress(AppConfig.modalProgressBarModalTransparent, () =>
        PublicCoreApi.safeBackgroundLoadEventMarkets(),
      );
      if (error) this.showError(exceptionOf(error), 'place_pick');
      if (error || !this.maySend) return false;
      // The reply may have been held up by an outage, with odds from before it. On a slow network, every reply takes long.
      if (Date.now() - start > maxMillis) MemoryStorage.oldOdds = {};
    }
    return true;
  }

  /** Waits for the delay, rounded down to whole steps. Returns whether the pick may be sent again. */
  private async wait(delayMillis: number) {
    for (let waited = STEP_MILLIS; waited <= delayMillis && this.maySend; waited += STEP_MILLIS) {
      await AppUtilsCore.sleep(STEP_MILLIS);
    }
    return this.maySend;
  }
}
