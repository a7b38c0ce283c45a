import type { QuarnException } from '@/common/errors/QuarnException';

export const RESULT_CODE_OK = 1;

/** What a business operation without a result object returns in place of raising. */
export class DefaultBIFResponse {
  private constructor(
    readonly is_error: boolean,
    readonly resultCode: number | null,
    readonly exception: QuarnException | null,
  ) {}

  static create_for_ok() {
    return new DefaultBIFResponse(false, RESULT_CODE_OK, null);
  }

  /** No failure: the operation ended at a step that the code names. */
  static create_for_resultCode(code: number) {
    return new DefaultBIFResponse(false, code, null);
  }

  static create_for_exception(error: QuarnException) {
    return new DefaultBIFResponse(true, null, error);
  }
}
