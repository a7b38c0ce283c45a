import { isEqual } from 'es-toolkit/predicate';
import { createSelectorCreator, lruMemoize } from 'reselect';

/**
 * For selectors that build a list or a record; one that returns a primitive or a stored object is a plain function. It
 * caches only the last result, whereas the library's default would cache one for every state that the feed creates.
 */
export const createSelector = createSelectorCreator({ memoize: lruMemoize, argsMemoize: lruMemoize });

/** An option for selectors whose inputs change with every score or odds update, but whose result rarely does. */
export const KEEP_EQUAL_RESULT = { memoizeOptions: { resultEqualityCheck: isEqual } };
