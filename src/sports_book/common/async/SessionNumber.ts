let current = 0;
const listeners = new Set<() => void>();

/**
 * Incremented whenever a user is forgotten, as on every logout. Work started under an older number must not change
 * tokens, store or chat client.
 */
export const SessionNumber = {
  get current() {
    return current;
  },
  isCurrent: (number: number) => number === current,
  increment() {
    current += 1;
    for (const listener of listeners) listener();
  },
  /** Returns an unsubscribe function. */
  onIncrement(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
