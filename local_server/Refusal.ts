/** A "no" to a request, with the code that the app is to see. Each protocol puts it into its own form. */
export class Refusal extends Error {
  constructor(
    readonly code: number,
    message: string,
  ) {
    super(message);
  }
}
