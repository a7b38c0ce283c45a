import type { QuarnException } from '@/common/errors/QuarnException';

export const RESULT_CODE_OK = 1;

/** Returned, instead of throwing, by a business operation that has no result object. */
export class DefaultBIFResponse {
  private constructor(
    readonly is_error: boolean,
    readonly resultCode: number | null,
    readonly exception: QuarnException | null,
  ) {}

  static create_for_ok() {
    return new DefaultBIFResponse(false, RESULT_CODE_OK, null);
  }

  /** Not an error: the code identifies the step at which the operation ended. */
  static create_for_resultCode(code: number) {
    return new DefaultBIFResponse(false, code, null);
  }

  static create_for_exception(error: QuarnException) {
    return new DefaultBIFResponse(true, null, error);
  }
}
