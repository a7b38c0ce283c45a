import { QuarnException } from '@/common/errors/QuarnException';
import { MemoryStorage } from '@/common/storage/MemoryStorage';
import {
  AppUIHideModalProgressIndicator,
  AppUIShowModalDialogAction,
  AppUIShowModalProgressIndicator,
} from '@/store/actions/appUI';
import { AppStore } from '@/store/AppStore';

import { SessionGuard } from './SessionGuard';

function isSilentError(failure: unknown) {
  const codes = AppStore.staticGetState().sportsBook.config.error_codes_without_modal_error;
  return failure instanceof QuarnException && codes.includes(failure.error_code);
}

/** An operation that the user waits for. It shows no overlay or dialog once that user has signed out. */
export class BlockingOperation {
  readonly session = new SessionGuard();
  /** Blocks submits and claims until `release()` is called. */
  readonly hold = MemoryStorage.takeBlockingHold();

  async withProgress<Result>(mode: number, work: () => Promise<Result>) {
    try {
      if (this.session.isCurrent) AppUIShowModalProgressIndicator.dispatchShowModalProgressIndicator(mode);
      return await work();
    } finally {
      if (this.session.isCurrent) AppUIHideModalProgressIndicator.dispatchHideModalProgressIndicator();
    }
  }

  /** Returns whether the dialog was shown. The server config lists error codes that show no dialog. */
  showError(failure: unknown, label: string) {
    if (!this.session.isCurrent || isSilentError(failure)) return false;
    AppUIShowModalDialogAction.dispatchShowErrorDialogForException(failure, label);
    return true;
  }
}
