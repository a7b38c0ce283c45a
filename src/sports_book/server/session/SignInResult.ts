import { QuarnException } from '@/common/errors/QuarnException';

/** The result of a sign-in that did not fail: signed in, or stopped at a gate (a step the user must complete first). */
export enum SignInResult {
  CONST_321_SIGNED_IN = 321,
  CONST_1903_PROFILE_NOT_COMPLETED = 1903,
  CONST_1905_PHONE_NUMBER_REQUIRED = 1905,
  CONST_1906_TERMS_NOT_ACCEPTED = 1906,
}

const gates = [
  {
    result: SignInResult.CONST_1903_PROFILE_NOT_COMPLETED,
    text: 'incomplete profile',
    isReportedBy: QuarnException.isProfileNotCompletedError,
  },
  {
    result: SignInResult.CONST_1905_PHONE_NUMBER_REQUIRED,
    text: 'verify phone number',
    isReportedBy: QuarnException.isPrimaryPhoneNumberRequired,
  },
  {
    result: SignInResult.CONST_1906_TERMS_NOT_ACCEPTED,
    text: 'accept terms of use',
    isReportedBy: QuarnException.isTermsOfUseAcceptanceRequired,
  },
];

/** The sign-in with saved tokens reports a gate as an exception of the same code. */
export function throwIfGate(result: SignInResult) {
  const gate = gates.find((candidate) => candidate.result === result);
  if (gate) throw new QuarnException(result, gate.text);
}

/** Returns the gate that an exception represents, or undefined for a real failure. */
export const gateOf = (failure: unknown): SignInResult | undefined =>
  gates.find(({ isReportedBy }) => isReportedBy(failure))?.result;

/** Reads the result of any blocking sign-in, from its code or its exception. Returns undefined for a real failure. */
export const signInResultOf = (answer: {
  readonly resultCode: number | null;
  readonly exception: QuarnException | null;
}): SignInResult | undefined => answer.resultCode ?? gateOf(answer.exception);
