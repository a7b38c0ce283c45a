import { AppConfig } from '@/common/config/AppConfig';
import { QuarnException } from '@/common/errors/QuarnException';
import { DataBIFResponse } from '@/model/protocol/DataBIFResponse';
import { DefaultBIFResponse } from '@/model/protocol/DefaultBIFResponse';

import { BlockingOperation } from './BlockingOperation';
import { ErrorHelper } from './ErrorHelper';

/** Which failures show the error dialog. */
export enum ErrorDialogMode {
  BY_POLICY = 0,
  NOT_FOR_NETWORK_ERRORS = 707,
  NEVER = 838,
  /** For operations that move money; see `reportIfUnanswered`. */
  NOT_IF_UNANSWERED = 839,
}

const LABELS_WITHOUT_DIALOG = ['get_sgp_coeff'];
const NO_RESULT_CODE = -999;

function wantsDialog(mode: ErrorDialogMode, label: string, exception: QuarnException) {
  if (mode === ErrorDialogMode.NEVER) return false;
  if (mode === ErrorDialogMode.NOT_FOR_NETWORK_ERRORS && QuarnException.isNetworkError(exception)) return false;
  if (mode === ErrorDialogMode.NOT_IF_UNANSWERED && exception.isUnanswered) return false;
  return !LABELS_WITHOUT_DIALOG.includes(label);
}

/** Runs an operation behind the progress overlay. Never throws: the screen checks the result's `is_error`. */
export class AbstractBIF {
  static commonBlockingOperation<Result extends object>(label: string, work: () => Promise<Result | void>) {
    return this.commonXBlockingOperation(AppConfig.modalProgressBarDefaultMode, ErrorDialogMode.BY_POLICY, label, work);
  }

  /** For work that may return no result. */
  static commonXBlockingOperation<Result extends object>(
    progressMode: number,
    dialogMode: ErrorDialogMode,
    label: string,
    work: () => Promise<Result | void>,
  ) {
    const withResult = async () => (await work()) ?? DefaultBIFResponse.create_for_resultCode(NO_RESULT_CODE);
    return this.commonYBlockingOperation(progressMode, dialogMode, label, withResult);
  }

  static async commonYBlockingOperation<Result extends object>(
    progressMode: number,
    dialogMode: ErrorDialogMode,
    label: string,
    work: () => Promise<Result | void>,
  ) {
    const operation = new BlockingOperation();
    let isDialogUp = false;
    try {
      const result = await operation.withProgress(progressMode, work);
      if (!result) throw new Error(' unexpected (!responseObj) in common_y_blocking_operation');
      return result;
    } catch (failure) {
      const exception = ErrorHelper.quarnExceptionFromAnyError(failure);
      isDialogUp = wantsDialog(dialogMode, label, exception) && operation.showError(failure, label);
      return DataBIFResponse.create_for_exception(exception);
    } finally {
      if (isDialogUp) operation.hold.keepUntilDialogHidden();
      else operation.hold.release();
    }
  }
}
