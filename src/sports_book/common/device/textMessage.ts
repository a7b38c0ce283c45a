/** A no-op: phones show SMS notifications themselves. */
export const showTextMessage = (_url: string) => () => {};
