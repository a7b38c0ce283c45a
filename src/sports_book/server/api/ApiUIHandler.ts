import { AppConfig } from '@/common/config/AppConfig';
import { type ApiResult, exceptionOf } from '@/model/protocol/ApiResult';

import { BlockingOperation } from './BlockingOperation';
import { isUnanswered } from './unanswered';

interface Request {
  readonly __object_class_name: string;
}

const safeBlocking =
  (mode: number, showsError: (result: ApiResult<unknown>) => boolean) =>
  async <Reply>(request: Request, execute: () => Promise<ApiResult<Reply>>) => {
    const operation = new BlockingOperation();
    const result = await operation.withProgress(mode, execute).finally(() => operation.hold.release());
    if (result.error && showsError(result)) operation.showError(exceptionOf(result.error), request.__object_class_name);
    return result;
  };

const always = () => true;
const never = () => false;
const ifAnswered = (result: ApiResult<unknown>) => !isUnanswered(result);

/** Runs message protocol requests behind the progress overlay. */
export class ApiUIHandler {
  static readonly safeBlockingDefaultProgressBarRequest = safeBlocking(AppConfig.modalProgressBarDefaultMode, always);

  static readonly safeBlockingTransparentNoErrorModalProgressBarRequest = safeBlocking(
    AppConfig.modalProgressBarTransparentMode,
    never,
  );

  /** For requests that move money. This and the next leave a missing answer to the caller; see `reportIfUnanswered`. */
  static readonly safeBlockingMoneyRequest = safeBlocking(AppConfig.modalProgressBarDefaultMode, ifAnswered);

  static readonly safeBlockingTransparentMoneyRequest = safeBlocking(
    AppConfig.modalProgressBarModalTransparent,
    ifAnswered,
  );

  /** For work that throws: shows the error dialog, then rethrows. */
  static async blockingDefaultProgressBarRequest<Reply>(request: Request, execute: () => Promise<Reply>) {
    const operation = new BlockingOperation();
    try {
      return await operation.withProgress(AppConfig.modalProgressBarDefaultMode, execute);
    } catch (failure) {
      operation.showError(failure, request.__object_class_name);
      throw failure;
    } finally {
      operation.hold.release();
    }
  }
}
