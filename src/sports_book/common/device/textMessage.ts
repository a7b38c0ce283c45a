/** A phone shows its text messages itself. */
export const showTextMessage = (_address: string) => () => {};
