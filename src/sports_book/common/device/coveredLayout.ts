/** A no-op on phones, where a covered screen keeps its layout. The browser's version imitates that. */
export function installCoveredLayout() {}

/** @deprecated Has no effect: every covered screen keeps its layout. */
export const keepLayoutProps: object = {};
