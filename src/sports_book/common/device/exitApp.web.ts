/** A page has no process to end: it starts afresh. */
export const exitApp = () => globalThis.location?.reload();
