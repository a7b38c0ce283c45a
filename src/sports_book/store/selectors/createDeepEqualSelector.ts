import { isEqual } from 'es-toolkit/predicate';
import { createSelectorCreator, lruMemoize } from 'reselect';

/** Compares its inputs by value, so that the result stays the same object while the server resends equal data. */
export const createDeepEqualSelector = createSelectorCreator({
  memoize: lruMemoize,
  memoizeOptions: isEqual,
  argsMemoize: lruMemoize,
  // Returning an input unchanged is intended here.
  devModeChecks: { identityFunctionCheck: 'never' },
});
