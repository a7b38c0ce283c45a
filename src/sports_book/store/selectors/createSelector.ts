import { isEqual } from 'es-toolkit/predicate';
import { createSelectorCreator, lruMemoize } from 'reselect';

/**
 * For selectors that build a list or a record; one that gives a number, a text or a stored object is a plain function.
 * It keeps only its last result, where the library's default would file one under every state that the feed makes.
 */
export const createSelector = createSelectorCreator({ memoize: lruMemoize, argsMemoize: lruMemoize });

/** An option for selectors whose inputs change with every score or odds, while their result seldom does. */
export const KEEP_EQUAL_RESULT = { memoizeOptions: { resultEqualityCheck: isEqual } };
