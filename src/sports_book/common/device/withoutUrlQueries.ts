const URL_WITH_QUERY = /(:\/\/[^\s?#]*)[?#]\S*/g;
/** The crash reporter also stores these parts of a URL in fields of their own. */
const QUERY_FIELD = /^(http|url)\.(query|fragment)$/;
/** Deep enough for the arguments of a logged message. The limit also ends the recursion in cyclic data. */
const MAX_DEPTH = 4;

function clean(value: unknown, depth: number): unknown {
  if (typeof value === 'string') return value.replace(URL_WITH_QUERY, '$1');
  if (typeof value !== 'object' || value === null) return value;
  if (depth > MAX_DEPTH) return undefined;
  if (Array.isArray(value)) return value.map((item) => clean(item, depth + 1));
  const fields = Object.entries(value).filter(([name]) => !QUERY_FIELD.test(name));
  return Object.fromEntries(fields.map(([name, field]) => [name, clean(field, depth + 1)]));
}

/** Copies a breadcrumb or a span without the queries of its URLs, which carry tokens, keys and the user's position. */
export const withoutUrlQueries = <Entry extends object>(entry: Entry) => clean(entry, 0) as Entry;
