/** Caches a result per list, so it is computed once for all rows. Safe because the store never mutates a list. */
export function perList<Item, Result extends object>(compute: (list: readonly Item[]) => Result) {
  const results = new WeakMap<readonly Item[], Result>();
  return (list: readonly Item[]): Result => {
    let result = results.get(list);
    if (!result) results.set(list, (result = compute(list)));
    return result;
  };
}
