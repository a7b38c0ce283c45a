/** Browsers manage connections themselves and forbid these headers. */
export const keepAliveHeaders: Record<string, string> = {};

/** Undefined in development, where the page is served by the bundler rather than by one of our servers. */
export const pageOrigin = (): string | undefined => (globalThis.location && !__DEV__ ? location.origin : undefined);
