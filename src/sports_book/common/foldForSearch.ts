/** For comparing names with a typed text. An iPhone types ’ for the apostrophe of a name such as "Dorothy's". */
export const foldForSearch = (text: string) => text.toLocaleLowerCase().replace(/[‘’]/g, "'");
