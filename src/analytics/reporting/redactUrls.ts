/** A URL or a path with a query or a fragment. */
const urlsWithQuery = /(?<!\w)((?:https?:\/)?\/[^\s"'\\?#]*)[?#][^\s"'\\]*/gi;

const isRecord = (value: unknown): value is object =>
  !!value && [Object.prototype, null].includes(Object.getPrototypeOf(value));

/**
 * Removes queries and fragments from all URLs, as links in e-mails contain tokens and names. All data for vendors has
 * to pass through this function.
 */
export function redactUrls<Value>(value: Value): Value;
export function redactUrls(value: unknown): unknown {
  if (typeof value === 'string') return value.replace(urlsWithQuery, '$1');
  if (Array.isArray(value)) return value.map((item: unknown) => redactUrls(item));
  if (!isRecord(value)) return value;
  return Object.fromEntries(Object.entries(value).map(([name, item]) => [name, redactUrls(item)]));
}
