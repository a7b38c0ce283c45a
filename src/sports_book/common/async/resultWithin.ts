/** Settles like `work`, or resolves to undefined after `millis`. A timeout does not cancel the work. */
export function resultWithin<Result>(millis: number, work: Promise<Result>) {
  return new Promise<Result | undefined>((resolve, reject) => {
    const timer = setTimeout(() => resolve(undefined), millis);
    work.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
