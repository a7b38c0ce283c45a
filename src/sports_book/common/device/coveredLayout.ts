/** A no-op on phones, where a covered screen keeps its layout. The browser's version imitates that. */
export function installCoveredLayout() {}
