/** Rejects a request with the error code that the app should see. Each protocol encodes it in its own format. */
export class Refusal extends Error {
  constructor(
    readonly code: number,
    message: string,
  ) {
    super(message);
  }
}

/** The app branches on the first six codes and only displays the others. */
export const RefusalCode = {
  codeSent: 30060,
  codeAlreadySent: 30921,
  secondFactorNeeded: 30079,
  usernameTaken: 30351,
  emailTaken: 30352,
  sendAgain: 40791,
  wrongCode: 30061,
  phoneTaken: 30062,
  unknownBonusCode: 30063,
  tooSoon: 30064,
  badDetails: 30065,
  tooLate: 30066,
  badPassword: 30071,
  oddsChanged: 30201,
  selectionUnavailable: 30202,
  outsideLimits: 30203,
  balanceTooLow: 30204,
  badCombination: 30205,
  notOnOffer: 30301,
  notVerified: 30302,
  notSignedIn: 30401,
  notFound: 30402,
  notServed: 30404,
} as const;

/** Returns the result of `work`, or the `Refusal` it throws. Any other error is a server bug and is rethrown. */
export function orRefusal<Result>(work: () => Result): Result | Refusal {
  try {
    return work();
  } catch (error) {
    if (error instanceof Refusal) return error;
    throw error;
  }
}
