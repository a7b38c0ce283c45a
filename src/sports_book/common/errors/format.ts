/** Fills "{0}", "{1}" and so on, one after the other. Values go in literally: a server's message may hold "$&". */
export const format = (text: string, ...values: readonly unknown[]) =>
  values.reduce<string>((filled, value, index) => filled.split(`{${index}}`).join(String(value)), text);
