/*
 * Makes the methods of a `BackEnd` available over HTTP. A request first passes the check for
 * foreign pages, then zod checks its body, and only then is the back end changed. Handlers don't
 * catch errors: what parsing throws ends up in `onError`, which turns it into a 400 reply.
 */
import { Hono, type Context } from 'hono';
import { z, ZodError } from 'zod';
import { situations, type SituationName } from '../world/situations';
import type { BackEnd } from './createBackEnd';
import { replyOverride } from './overrideReplies';

const names = Object.keys(situations) as SituationName[];
/**
 * Strict objects refuse unknown keys, so a misspelt setting gives an error and isn't silently
 * ignored.
 */
const situation = z.strictObject({ name: z.enum(names) });
const settings = z.strictObject({
  config: z.record(z.string(), z.string().nullable()).optional(),
  flags: z.record(z.string(), z.unknown()).optional(),
});

const orderState = z.strictObject({ orderId: z.string(), status: z.string() });

const sendError = (c: Context, error: string, status: 400 | 403 | 404 = 400) => c.json({ error }, status);

/** Browsers send this header. Command-line tools don't. */
const isOwnCall = (c: Context) => ['none', 'same-origin'].includes(c.req.header('sec-fetch-site') ?? 'none');

/** Lets tests, developers and the app's own page control the back end. Other machines can't reach the server. */
export const controlRoutes = (backEnd: BackEnd) => {
  const replyDone = (c: Context) => c.json({ done: true });
  return new Hono()
    .use(async (c, next) => {
      // Must stay ahead of the routes, as Hono runs handlers in the order in which they are added.
      if (!isOwnCall(c)) return sendError(c, 'Other pages may not control the back end.', 403);
      return next();
    })
    .get('/situations', (c) =>
      c.json(Object.fromEntries(names.map((name) => [name, situations[name].about]))),
    )
    .post('/situation', async (c) => {
      backEnd.situation(situation.parse(await c.req.json()).name);
      return replyDone(c);
    })
    .post('/replies', async (c) => {
      backEnd.reply(replyOverride.parse(await c.req.json()));
      return replyDone(c);
    })
    .delete('/replies', (c) => {
      backEnd.clearReplies();
      return replyDone(c);
    })
    .post('/expire-session', (c) => {
      backEnd.expireSession();
      return replyDone(c);
    })
    .patch('/settings', async (c) => {
      backEnd.set(settings.parse(await c.req.json()));
      return replyDone(c);
    })
    .post('/order', async (c) => {
      const { orderId, status } = orderState.parse(await c.req.json());
      // `moveOrder` tells by its result whether the order exists.
      return backEnd.moveOrder(orderId, status)
        ? replyDone(c)
        : sendError(c, `There is no order ${orderId}.`, 404);
    })
    .get('/requests', (c) => c.json(backEnd.requests()))
    .delete('/requests', (c) => {
      backEnd.clearRequests();
      return replyDone(c);
    })
    .get('/messages', (c) => c.json(backEnd.messages()))
    .get('/events', (c) => c.json(backEnd.events()))
    .all('*', (c) => sendError(c, `There is no ${c.req.method} ${c.req.path}.`, 404))
    .onError((error, c) => {
      // `c.req.json()` throws this for a malformed or empty body.
      if (error instanceof SyntaxError) return sendError(c, 'The body must be JSON.');
      // Other errors aren't the caller's mistake, so they are passed on.
      if (!(error instanceof ZodError)) throw error;
      // Only the first problem is reported. A wrong `name` gives "name: …", but an unknown key at
      // the top level has an empty path, so its message stands alone.
      const { path, message } = error.issues[0]!;
      return sendError(c, path.length > 0 ? `${path.join('.')}: ${message}` : message);
    });
};
