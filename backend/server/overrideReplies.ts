import { setTimeout as wait } from 'node:timers/promises';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import type { Context } from 'hono';
import { createMiddleware } from 'hono/factory';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import { z } from 'zod';
import type { ServiceEnv } from './context';
import { refuse } from './refuse';

export const replyOverride = z.strictObject({
  /** By default, any method. */
  method: z.string().toUpperCase().optional(),
  /** The start of the path. "*" matches anything, and a "$" at the end marks the end of the path. */
  path: z.string().startsWith('/'),
  status: z.int().min(200).max(599).optional(),
  headers: z.record(z.string(), z.union([z.string(), z.array(z.string())])).optional(),
  /** A string is sent as it is, anything else as JSON. */
  body: z.json().optional(),
  delayMs: z.number().nonnegative().optional(),
  /** Closes the connection instead of answering. */
  drop: z.boolean().optional(),
  /** Handles the call, but closes the connection before its answer. */
  loseAnswer: z.boolean().optional(),
  /** How many calls get this reply. By default, all until the next reset. */
  times: z.int().positive().optional(),
});
export type ReplyOverride = z.infer<typeof replyOverride>;

const toPattern = (path: string) => {
  const [, start, end] = /^(.*?)(\$?)$/s.exec(path)!;
  return new RegExp(`^${start!.replace(/[.+?^${}()|[\]\\]/g, '\\$&').replaceAll('*', '.*')}${end}`);
};

/** The oldest reply that matches. It is removed after its last use. */
const takeReply = (c: Context<ServiceEnv>) => {
  const { replies } = c.var.state;
  const { path, method, url } = c.req;
  const withQuery = path + new URL(url).search;
  const reply = replies.find((override) => {
    const pattern = toPattern(override.path);
    return (override.method ?? method) === method && (pattern.test(path) || pattern.test(withQuery));
  });
  if (reply?.times !== undefined && --reply.times === 0) replies.splice(replies.indexOf(reply), 1);
  return reply;
};

const closeConnection = (c: Context<ServiceEnv>) => {
  c.env.outgoing.destroy();
  return RESPONSE_ALREADY_SENT;
};

const answer = (c: Context, { status = 200, body }: ReplyOverride) => {
  if (body === undefined && status >= 400)
    return refuse(c, status as ContentfulStatusCode, {
      key: 'overridden',
      message: 'The service is not available right now.',
    });
  if (body === undefined || status === 204 || status === 304) return new Response(null, { status });
  if (typeof body === 'string') return c.text(body, status as ContentfulStatusCode);
  return Response.json(body, { status });
};

/** Overrides answers for tests and developers. What an override leaves out comes from the service. */
export const overrideReplies = createMiddleware<ServiceEnv>(async (c, next) => {
  const reply = takeReply(c);
  if (!reply) return next();
  // Not the global timer, which a test may have replaced by a fake one.
  if (reply.delayMs) await wait(reply.delayMs);
  if (reply.drop) return closeConnection(c);
  if (reply.status === undefined && reply.body === undefined) await next();
  else c.res = answer(c, reply);
  if (reply.loseAnswer) c.res = closeConnection(c);
  for (const [name, value] of Object.entries(reply.headers ?? {})) {
    if (name.toLowerCase() !== 'set-cookie') c.res.headers.delete(name);
    for (const one of [value].flat()) c.res.headers.append(name, one);
  }
});
