/** The scheme, host and port of a web URL; "" for any other text. */
export function originOf(url: string) {
  try {
    const { protocol, origin } = new URL(url);
    return protocol === 'https:' || protocol === 'http:' ? origin : '';
  } catch {
    return '';
  }
}
