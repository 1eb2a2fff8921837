/** An address or a path, and what it says behind "?" or "#". */
const addresses = /(?<!\w)((?:https?:\/)?\/[^\s"'\\?#]*)[?#][^\s"'\\]*/gi;

const isRecord = (value: unknown): value is object =>
  !!value && [Object.prototype, null].includes(Object.getPrototypeOf(value));

/**
 * Reports may tell which page it was, but not what its address said besides: links from a mail carry tokens and names.
 * Everything that goes to a vendor passes through here.
 */
export function cutAddresses<Value>(value: Value): Value;
export function cutAddresses(value: unknown): unknown {
  if (typeof value === 'string') return value.replace(addresses, '$1');
  if (Array.isArray(value)) return value.map((one: unknown) => cutAddresses(one));
  if (!isRecord(value)) return value;
  return Object.fromEntries(Object.entries(value).map(([name, one]) => [name, cutAddresses(one)]));
}
