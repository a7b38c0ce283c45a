/** A web page cannot exit, so reload it instead. */
export const exitApp = () => globalThis.location?.reload();
