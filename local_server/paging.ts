// Both the core and the social server paginate lists of picks.

export const PAGE_SIZE = 20;

/** The action code with which the app requests the next page. */
export const NEXT_PAGE = 2051;

/** Tells the app how to merge a page into its list. */
export const MergeCode = { replace: 3050, append: 3051 } as const;
