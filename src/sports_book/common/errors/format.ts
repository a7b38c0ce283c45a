/** Replaces "{0}", "{1}" and so on, in order. Values are inserted literally: a server message may contain "$&". */
export const format = (text: string, ...values: readonly unknown[]) =>
  values.reduce<string>((filled, value, index) => filled.split(`{${index}}`).join(String(value)), text);
