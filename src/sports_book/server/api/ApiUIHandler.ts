import { AppConfig } from '@/common/config/AppConfig';
import { type ApiResult, exceptionOf } from '@/model/protocol/ApiResult';

import { BlockingOperation } from './BlockingOperation';

interface Request {
  readonly __object_class_name: string;
}

const safeBlocking =
  (mode: number, { showsErrors }: { showsErrors: boolean }) =>
  async <Reply>(request: Request, execute: () => Promise<ApiResult<Reply>>) => {
    const operation = new BlockingOperation();
    const result = await operation.withProgress(mode, execute).finally(() => operation.hold.release());
    if (result.error && showsErrors) operation.showError(exceptionOf(result.error), request.__object_class_name);
    return result;
  };

/** Runs message protocol requests behind the progress overlay. */
export class ApiUIHandler {
  static readonly safeBlockingDefaultProgressBarRequest = safeBlocking(AppConfig.modalProgressBarDefaultMode, {
    showsErrors: true,
  });

  static readonly safeBlockingTransparentProgressBarRequest = safeBlocking(AppConfig.modalProgressBarModalTransparent, {
    showsErrors: true,
  });

  static readonly safeBlockingTransparentNoErrorModalProgressBarRequest = safeBlocking(
    AppConfig.modalProgressBarTransparentMode,
    { showsErrors: false },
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
