/**
 * Reads a query parameter from the URL of a vendor's page; returns "" if it is absent. A value that cannot be decoded,
 * such as "50%", is returned as it came.
 */
export function queryValueOf(url: string, name: string) {
  const query = /^[^?#]*\?([^#]*)/.exec(url)?.[1] ?? '';
  const pair = query.split('&').find((candidate) => candidate.startsWith(`${name}=`));
  const value = pair?.slice(name.length + 1) ?? '';
  try {
    return decodeURIComponent(value.replace(/\+/g, ' '));
  } catch {
    return value;
  }
}
