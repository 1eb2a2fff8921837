import axios, { type AxiosResponse } from 'axios';
import { normalizeField } from './normalizeField';
import { isHealthCheck, mayReplyEmpty } from './requestKinds';

/** Null becomes undefined, so that default values apply. The key stays, as the presence of some keys has a meaning. */
export function normalizeReply(node: unknown, name = ''): unknown {
  if (typeof node !== 'object' || !node) return normalizeField(name, node);
  const fields = node as Record<string, unknown>;
  for (const key of Object.keys(fields))
    fields[key] = normalizeReply(fields[key], Array.isArray(node) ? name : key) ?? undefined;
  return node;
}

export const transformResponse = [
  axios.defaults.transformResponse ?? [],
  (reply: unknown) => normalizeReply(reply),
].flat();

export const isWebPage = (data: unknown): boolean =>
  typeof data === 'string' && /^\s*<(!doctype|html)/i.test(data);

/**
 * A failing gateway, or a Wi-Fi with a login page, answers 200 with a web page or an empty body. That would read as a
 * record without fields: no orders, an empty cart, no part for this car.
 */
export function isDataMissing({ data, status, config }: AxiosResponse<unknown>): boolean {
  if (typeof data !== 'string') return false;
  if (isHealthCheck(config)) return false;
  const isRead = config.method === 'get' || config.isQuery;
  const isCutOff = data === '' && status === 200 && isRead && !mayReplyEmpty(config);
  return isCutOff || isWebPage(data);
}
