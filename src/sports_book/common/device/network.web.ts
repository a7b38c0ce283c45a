/** A browser looks after its connections itself and refuses these headers. */
export const keepAliveHeaders: Record<string, string> = {};

/** While developing, the page comes from the bundler, which is no server of ours. */
export const pageOrigin = (): string | undefined => (globalThis.location && !__DEV__ ? location.origin : undefined);
