/*
 * Builds the outcome of an operation as a value with two shapes. Testing `is_error` narrows the
 * type: false gives access to `resultObject`, true leaves it null.
 */
import type { QuarnException } from '@/common/errors/QuarnException';

import { RESULT_CODE_OK } from './DefaultBIFResponse';

interface Success<Result> {
  readonly is_error: false;
  readonly resultCode: number;
  readonly resultObject: Result;
  readonly exception: null;
}

/**
 * The factories below fill exactly one of `resultCode` and `exception`, so a caller must be ready
 * for either to be null.
 */
interface Failure {
  readonly is_error: true;
  readonly resultCode: number | null;
  readonly resultObject: null;
  readonly exception: QuarnException | null;
}

/** Returned, instead of throwing, by a business operation that has a result object. Check `is_error` first. */
export type DataBIFResponse<Result> = Success<Result> | Failure;

/**
 * Shares its name with the type above; TypeScript keeps types and values apart, so one import
 * brings both.
 */
export const DataBIFResponse = {
  create_for_ok: (): Success<null> => DataBIFResponse.create_for_data(null),
  create_for_data: <Result>(resultObject: Result): Success<Result> => ({
    is_error: false,
    resultCode: RESULT_CODE_OK,
    resultObject,
    exception: null,
  }),
  create_for_exception: (exception: QuarnException): Failure => ({
    is_error: true,
    resultCode: null,
    resultObject: null,
    exception,
  }),
  create_for_error_code: (resultCode: number): Failure => ({
    is_error: true,
    resultCode,
    resultObject: null,
    exception: null,
  }),
};
