import { QuarnException } from '@/common/errors/QuarnException';

/** How a sign-in ends that has not failed: signed in, or at a gate that the user must pass first. */
export enum SignInResult {
  CONST_321_SIGNED_IN = 321,
  CONST_1903_PROFILE_NOT_COMPLETED = 1903,
  CONST_1905_PHONE_NUMBER_REQUIRED = 1905,
  CONST_1906_TERMS_NOT_ACCEPTED = 1906,
}

const gateTexts: ReadonlyMap<SignInResult, string> = new Map([
  [SignInResult.CONST_1903_PROFILE_NOT_COMPLETED, 'incomplete profile'],
  [SignInResult.CONST_1905_PHONE_NUMBER_REQUIRED, 'verify phone number'],
  [SignInResult.CONST_1906_TERMS_NOT_ACCEPTED, 'accept terms of use'],
]);

/** The sign-in with saved tokens reports a gate as an exception of the same code. */
export function raiseIfGate(result: SignInResult) {
  const text = gateTexts.get(result);
  if (text) throw new QuarnException(result, text);
}

/** The gate that a failure stands for; undefined for a true failure. */
export const gateOf = (failure: unknown): SignInResult | undefined =>
  failure instanceof QuarnException && gateTexts.has(failure.error_code) ? failure.error_code : undefined;

/** Of the answer of any blocking sign-in, whichever way it reports a gate; undefined for a true failure. */
export const signInResultOf = (answer: {
  readonly resultCode: number | null;
  readonly exception: QuarnException | null;
}): SignInResult | undefined => answer.resultCode ?? gateOf(answer.exception);
