import type { Context } from 'hono';
import { createMiddleware } from 'hono/factory';
import type { ServiceEnv } from './context';
import type { OriginName } from './origins';

export interface LoggedRequest {
  service: OriginName;
  method: string;
  path: string;
  /** A repeated name has a list of values. */
  query: Record<string, string | string[]>;
  headers: Record<string, string>;
  /** Parsed if it is JSON. */
  body?: unknown;
  /** Missing until the reply is sent; 0 if the connection was dropped. */
  status?: number;
}

/** A page that stays open for days must not fill the memory. */
const MAX_REQUESTS = 5000;
const MAX_BODY_BYTES = 200_000;

const readBody = async (c: Context) => {
  const bytes = await c.req.arrayBuffer();
  if (bytes.byteLength === 0) return undefined;
  const isFile = /multipart|octet-stream|image/.test(c.req.header('content-type') ?? '');
  if (isFile || bytes.byteLength > MAX_BODY_BYTES) return `${bytes.byteLength} bytes`;
  const text = new TextDecoder().decode(bytes);
  try {
    return /^\s*[[{]/.test(text) ? (JSON.parse(text) as unknown) : text;
  } catch {
    return text;
  }
};

const readQuery = (c: Context) =>
  Object.fromEntries(
    Object.entries(c.req.queries()).map(([name, values]) => [name, values.length > 1 ? values : values[0]!]),
  );

export const requestLog = createMiddleware<ServiceEnv>(async (c, next) => {
  const { requests } = c.var.state;
  const request: LoggedRequest = {
    service: c.var.service,
    method: c.req.method,
    path: c.req.path,
    query: readQuery(c),
    headers: c.req.header(),
  };
  // Added before the first `await`, so that the log keeps the order of arrival.
  requests.push(request);
  if (requests.length > MAX_REQUESTS) requests.shift();
  request.body = await readBody(c);
  await next();
  request.status = c.env.outgoing.destroyed ? 0 : c.res.status;
});
