let current = 0;
const listeners = new Set<() => void>();

/** Rises at every log-out. Work begun under an older number must change neither tokens, store nor chat client. */
export const SessionNumber = {
  get current() {
    return current;
  },
  isCurrent: (number: number) => number === current,
  raise() {
    current += 1;
    for (const listener of listeners) listener();
  },
  /** Gives the function that ends the listening. */
  onRaise(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
