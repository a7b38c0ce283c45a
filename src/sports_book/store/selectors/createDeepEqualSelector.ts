import { isEqual } from 'es-toolkit/predicate';
import { createSelectorCreator, lruMemoize } from 'reselect';

/** Compares its inputs by value, so that the result stays the same object while the server resends equal data. */
export const createDeepEqualSelector = createSelectorCreator({
  memoize: lruMemoize,
  memoizeOptions: isEqual,
  argsMemoize: lruMemoize,
  // Handing on an input as it is makes sense here.
  devModeChecks: { identityFunctionCheck: 'never' },
});
