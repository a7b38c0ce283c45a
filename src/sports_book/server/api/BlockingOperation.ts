import { QuarnException } from '@/common/errors/QuarnException';
import { MemoryStorage } from '@/common/storage/MemoryStorage';
import {
  AppUIHideModalProgressIndicator,
  AppUIShowModalDialogAction,
  AppUIShowModalProgressIndicator,
} from '@/store/actions/appUI';
import { AppStore } from '@/store/AppStore';

import { SessionGuard } from './SessionGuard';

function isKeptFromUser(failure: unknown) {
  const codes = AppStore.staticGetState().sportsBook.config.error_codes_without_modal_error;
  return failure instanceof QuarnException && codes.includes(failure.error_code);
}

/** Work that the user waits for. It shows nothing any more once that user has signed out. */
export class BlockingOperation {
  readonly session = new SessionGuard();
  /** Refuses submits and claims from now until it is given back. */
  readonly hold = MemoryStorage.takeBlockingHold();

  async withProgress<Result>(mode: number, work: () => Promise<Result>) {
    try {
      if (this.session.isCurrent) AppUIShowModalProgressIndicator.dispatchShowModalProgressIndicator(mode);
      return await work();
    } finally {
      if (this.session.isCurrent) AppUIHideModalProgressIndicator.dispatchHideModalProgressIndicator();
    }
  }

  /** Tells whether the dialog came up: the server lists codes that get none. */
  showError(failure: unknown, label: string) {
    if (!this.session.isCurrent || isKeptFromUser(failure)) return false;
    AppUIShowModalDialogAction.dispatchShowErrorDialogForException(failure, label);
    return true;
  }
}
