/** Works something out once for each list, however many rows ask. The store never changes a list in place. */
export function perList<Item, Result extends object>(compute: (list: readonly Item[]) => Result) {
  const results = new WeakMap<readonly Item[], Result>();
  return (list: readonly Item[]): Result => {
    let result = results.get(list);
    if (!result) results.set(list, (result = compute(list)));
    return result;
  };
}
