// Lists of picks come page by page, from the core and from the social server alike.

export const PAGE_SIZE = 20;

/** The action code by which an app asks for what follows the rows that it has. */
export const NEXT_PAGE = 2051;

/** What the app is to do with a page. */
export const MergeCode = { replace: 3050, append: 3051 } as const;
