export type Query = Record<string, string | number | boolean | readonly string[] | null | undefined>;

/**
 * Encodes a value as one segment of a path, so that an id from outside can't lead to another path. Blanks and commas stay,
 * as the services expect lists of ids joined by commas.
 */
export function segment(value: string | number): string {
  const text = String(value);
  // URLs treat "%2E" as a dot, so ".." needs its percent signs encoded too.
  if (/^\.\.? *$/.test(text)) return text.replaceAll('.', '%252E');
  return encodeURIComponent(text).replaceAll('%20', ' ').replaceAll('%2C', ',');
}

/** Appends a query with sorted keys. A list repeats its key. Null and undefined are left out. */
export function withQuery(path: string, query: Query = {}): string {
  const parameters = new URLSearchParams();
  for (const [key, value] of Object.entries(query)) {
    if (value === null || value === undefined) continue;
    for (const item of Array.isArray(value) ? value : [value]) parameters.append(key, String(item));
  }
  parameters.sort();
  const text = parameters.toString();
  return text ? `${path}?${text}` : path;
}
