import { AppUIModesManager } from '@/common/AppUIModesManager';
import { QuarnException } from '@/common/errors/QuarnException';
import { MemoryStorage } from '@/common/storage/MemoryStorage';
import { type ActionType, send } from '@/store/action';

interface ModalDialog {
  readonly title: string;
  readonly message: string;
  readonly autoExitOnOk: boolean;
  readonly onOkCallback?: () => void;
}

const LOCATION_FAILURES: readonly number[] = [
  QuarnException.ERROR_9997__PERMISSION_PHYSICAL_LOCATION_FAILURE,
  QuarnException.ERROR_9996__COORDINATES_PHYSICAL_LOCATION_FAILURE,
  QuarnException.ERROR_9995__GOOGLE_API_GEOCODE_PHYSICAL_LOCATION_FAILURE,
];

/** The user must not continue with an expired session or after a failed location check. */
function shouldExitApp(error: unknown) {
  if (!(error instanceof QuarnException)) return false;
  const inFamily = error.error_code - QuarnException.ERROR_1900__SESSION_EXPIRED__BASE_ERROR_CODE;
  return (inFamily >= 0 && inFamily < 100) || LOCATION_FAILURES.includes(error.error_code);
}

/** There is one dialog and no queue: a later one replaces an earlier one, unless that exits the app. */
export class AppUIShowModalDialogAction {
  static readonly type: ActionType<ModalDialog> = '@type/SHOW_MODAL_DIALOG';

  static readonly dispatchShowErrorDialog = (title: string, message: string) =>
    send(this.type, { title, message, autoExitOnOk: false });

  static readonly dispatchShowErrorDialogForException = (error: unknown, requestName: string) => {
    const [title, message] = QuarnException.getVisualErrorTextsForException(error, requestName);
    send(this.type, { title, message, autoExitOnOk: shouldExitApp(error) });
  };

  static readonly dispatchShowInfoDialog = (title: string, message: string, onOkCallback?: () => void) =>
    send(this.type, { title, message, autoExitOnOk: false, onOkCallback });

  static readonly dispatchShowRestrictionInfoDialog = (onOkCallback?: () => void) => {
    const reason = AppUIModesManager.restrictionReason;
    if (reason) this.dispatchShowInfoDialog('Restriction Applied', reason, onOkCallback);
  };
}

export class AppUIHideModalDialogAction {
  static readonly type: ActionType<undefined> = '@type/HIDE_MODAL_DIALOG';

  static readonly dispatchHideModalDialog = () => {
    MemoryStorage.releaseHoldsOfFailedOperations();
    send(this.type, undefined);
  };
}

export class AppUIShowModalProgressIndicator {
  static readonly type: ActionType<number> = '@type/SHOW_LOADING_MODAL_PROGRESS_INDICATOR';

  /** @param mode one of the progress modes of `AppConfig` */
  static readonly dispatchShowModalProgressIndicator = (mode: number) => send(this.type, mode);
}

export class AppUIHideModalProgressIndicator {
  static readonly type: ActionType<undefined> = '@type/HIDE_LOADING_MODAL_PROGRESS_INDICATOR';

  static readonly dispatchHideModalProgressIndicator = () => send(this.type, undefined);
}
