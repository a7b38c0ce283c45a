let current = 0;

/** Rises at every log-out. Work begun under an older number must change neither tokens, store nor chat client. */
export const SessionNumber = {
  get current() {
    return current;
  },
  isCurrent: (number: number) => number === current,
  raise() {
    current += 1;
  },
};
