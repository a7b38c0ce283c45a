/** A "no" to a request, with the code that the app is to see. Each protocol puts it into its own form. */
export class Refusal extends Error {
  constructor(
    readonly code: number,
    message: string,
  ) {
    super(message);
  }
}

/** The app branches on the first six; the others it only shows. */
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
  oddsChanged: 30201,
  selectionUnavailable: 30202,
  outsideLimits: 30203,
  balanceTooLow: 30204,
  badCombination: 30205,
  notSignedIn: 30401,
  notFound: 30402,
  notServed: 30404,
} as const;

/** What the work gives, or the refusal that it raises. Any other failure is a fault of this server, and passes. */
export function orRefusal<Result>(work: () => Result): Result | Refusal {
  try {
    return work();
  } catch (error) {
    if (error instanceof Refusal) return error;
    throw error;
  }
}
