import { QuarnException } from '@/common/errors/QuarnException';

/** The result of a sign-in that did not fail: signed in, or stopped at a gate (a step the user must complete first). */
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
export function throwIfGate(result: SignInResult) {
  const text = gateTexts.get(result);
  if (text) throw new QuarnException(result, text);
}

/** Returns the gate that an exception represents, or undefined for a real failure. */
export const gateOf = (failure: unknown): SignInResult | undefined =>
  failure instanceof QuarnException && gateTexts.has(failure.error_code) ? failure.error_code : undefined;

/** Reads the result of any blocking sign-in, from its code or its exception. Returns undefined for a real failure. */
export const signInResultOf = (answer: {
  readonly resultCode: number | null;
  readonly exception: QuarnException | null;
}): SignInResult | undefined => answer.resultCode ?? gateOf(answer.exception);
