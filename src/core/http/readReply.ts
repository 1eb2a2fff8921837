import axios, { type AxiosResponse } from 'axios';
import { readField } from './readField';
import { isProbe, mayBeEmpty } from './requestKinds';

/** Null becomes undefined, for which defaults hold. The field itself stays: to some, its being there says something. */
export function readReply(node: unknown, name = ''): unknown {
  if (typeof node !== 'object' || !node) return readField(name, node);
  const fields = node as Record<string, unknown>;
  for (const key of Object.keys(fields))
    fields[key] = readReply(fields[key], Array.isArray(node) ? name : key) ?? undefined;
  return node;
}

/** Back ends write null for whatever they don't have: a name, a list, a whole record. */
export const transformResponse = [
  axios.defaults.transformResponse ?? [],
  (reply: unknown) => readReply(reply),
].flat();

export const isWebPage = (data: unknown): boolean =>
  typeof data === 'string' && /^\s*<(!doctype|html)/i.test(data);

/**
 * A gateway in trouble, or a Wi-Fi that wants a sign-in first, answers with a web page or with nothing, as if all were well.
 * That would read as a record without fields: no orders, an empty cart, no part for this car.
 */
export function isNoData({ data, status, config }: AxiosResponse<unknown>): boolean {
  if (typeof data !== 'string') return false;
  if (isProbe(config)) return false;
  const isRead = config.method === 'get' || config.isQuery;
  const isCutOff = data === '' && status === 200 && isRead && !mayBeEmpty(config);
  return isCutOff || isWebPage(data);
}
