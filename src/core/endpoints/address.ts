export type Query = Record<string, string | number | boolean | readonly string[] | null | undefined>;

/**
 * Puts a value into a path as one segment, so that an id which somebody typed or sent can't lead elsewhere.
 * Blanks and commas stay: the services take lists of ids joined by commas.
 */
export function segment(value: string | number): string {
  const text = String(value);
  // An address counts "%2E" as a dot, so a segment that would climb up needs its percent sign encoded too.
  if (/^\.\.? *$/.test(text)) return text.replaceAll('.', '%252E');
  return encodeURIComponent(text).replaceAll('%20', ' ').replaceAll('%2C', ',');
}

/** Appends a query: keys sorted, a list repeating its key, values that are absent left out. */
export function withQuery(path: string, query: Query = {}): string {
  const written = new URLSearchParams();
  for (const [key, value] of Object.entries(query)) {
    if (value === null || value === undefined) continue;
    for (const one of Array.isArray(value) ? value : [value]) written.append(key, String(one));
  }
  written.sort();
  const text = written.toString();
  return text ? `${path}?${text}` : path;
}
