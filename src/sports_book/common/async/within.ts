/** What the work gives, or undefined when it takes longer. The work itself goes on; a failure in time is raised. */
export function within<Result>(millis: number, work: Promise<Result>) {
  return new Promise<Result | undefined>((resolve, reject) => {
    const timer = setTimeout(() => resolve(undefined), millis);
    work.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
