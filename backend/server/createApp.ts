import { Hono, type Context } from 'hono';
import { ZodError } from 'zod';
import { services } from '../services';
import { builtApp } from '../site/builtApp';
import type { ServiceEnv } from './context';
import { controlRoutes } from './controlRoutes';
import type { BackEnd } from './createBackEnd';
import { allowLocalPages, restoreHeaders, refuseForeignPages } from './browserAccess';
import type { OriginName } from './origins';
import { svgToPng } from './svgToPng';
import { refuse } from './refuse';
import { requestLog } from './requestLog';
import { withSession } from './sessions';
import { overrideReplies } from './overrideReplies';

/** Large enough for the photos of a review. */
const MAX_BODY_BYTES = 20_000_000;

/** A missing route needs a warning: in the app, it may only show as an empty screen. */
const handleUnknown = (c: Context<ServiceEnv>) => {
  const call = `${c.req.method} ${c.req.path}`;
  console.warn(`The local back end (${c.var.service}) has no ${call}`);
  return refuse(c, 404, { key: 'notFound', message: `The local back end has no ${call}` });
};

const handleError = (error: Error, c: Context<ServiceEnv>) => {
  if (error instanceof ZodError) {
    const details = error.issues.map(({ path, message }) => ({ key: `invalid.${path.join('.')}`, message }));
    return refuse(c, 400, { ...details[0]!, details });
  }
  if (error instanceof SyntaxError)
    return refuse(c, 400, { key: 'invalidInput', message: "The body isn't valid JSON." });
  console.error(error);
  return refuse(c, 500, { key: 'serverError', message: `${error.name}: ${error.message}` });
};

/** Handles the requests to one origin. The order of the middleware matters. */
export const createApp = (backEnd: BackEnd, service: OriginName) => {
  const app = new Hono<ServiceEnv>();
  app.use(refuseForeignPages(service), allowLocalPages(service), restoreHeaders, svgToPng);
  app.use((c, next) =>
    Number(c.req.header('content-length') ?? 0) > MAX_BODY_BYTES
      ? Promise.resolve(refuse(c, 413, { key: 'tooLarge', message: 'The body is too large.' }))
      : next(),
  );
  if (service === 'web') app.route('/__control', controlRoutes(backEnd));
  app.use(async (c, next) => {
    c.set('service', service);
    c.set('origins', backEnd.origins);
    // A request keeps its state to the end, even if a reset replaces it meanwhile.
    c.set('state', backEnd.state);
    await next();
  });
  app.use(requestLog, overrideReplies);
  if (service === 'web') app.on('ALL', ['/ecomm/*', '/external/*', '/api/*'], withSession);
  if (service === 'catalogue') app.use(withSession);
  // The retailer's routes also need the session, which `withSession` sets above.
  for (const routes of services[service]) app.route('/', routes as Hono<ServiceEnv>);
  if (service === 'web') app.route('/', builtApp(backEnd.environment));
  app.get('/favicon.ico', (c) => c.body(null, 204)); // browsers ask for it by themselves
  app.notFound(handleUnknown);
  app.onError(handleError);
  return app;
};
