/** Returns a function that runs `work`, and ignores calls while the previous one is pending. */
export function oneAtATime<Args extends unknown[]>(work: (...args: Args) => Promise<unknown>) {
  let isPending = false;
  return async (...args: Args) => {
    if (isPending) return;
    isPending = true;
    try {
      await work(...args);
    } finally {
      isPending = false;
    }
  };
}
