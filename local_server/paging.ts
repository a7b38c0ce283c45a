// Both the core and the social server paginate their lists.

export const PAGE_SIZE = 20;

/** The action code with which the app requests the next page. */
export const NEXT_PAGE = 2051;

/** Tells the app how to merge a page into its list. */
export const MergeCode = { replace: 3050, append: 3051 } as const;

export interface ScrollAction {
  readonly action_code: number;
  /** The key of the oldest record that the app has. It ends in the record's id. */
  readonly min_known_fkey: string;
}

/** Returns a page of a core report, newest first. `records` are in the order of their ids. */
export function pageOf<Item extends { readonly id: number }>(records: readonly Item[], scroll?: ScrollAction) {
  const isNextPage = scroll?.action_code === NEXT_PAGE;
  const lastSeenId = (isNextPage && Number(/\d+$/.exec(scroll.min_known_fkey))) || Infinity;
  const unseen = records.filter(({ id }) => id < lastSeenId);
  return { page: unseen.slice(-PAGE_SIZE).reverse(), merge_code: isNextPage ? MergeCode.append : MergeCode.replace };
}
