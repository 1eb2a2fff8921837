/*
 * Serves the built web app from a folder, together with a script that tells it the addresses to
 * call. Requests try the script first, then a file, and then index.html for page loads, so that
 * the app can handle its own paths. Anything else is passed on.
 */
import { existsSync } from 'node:fs';
import path from 'node:path';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { html } from 'hono/html';
import type { BuildEnvironment } from '../../src/platform/environment/types';
import type { ServiceEnv } from '../server/context';
import { renderPage } from '../server/renderPage';

const webApp = path.join(__dirname, '../../dist/web');

const notBuilt = renderPage(
  'The app is not built yet',
  html`<p>Run <code>npm run build</code>, then load this page again.</p>`,
);

/**
 * Matches names like main-, 32 hex digits and .js. Such a file can be cached for a year, as new
 * content gets a new name.
 */
const isHashed = (file: string) => /[.-][0-9a-f]{32}\./.test(file);

/** Serves the built app, with the addresses of this back end. */
export const builtApp = (environment: () => BuildEnvironment, folder = webApp) => {
  const root = path.relative(process.cwd(), folder);
  const file = serveStatic<ServiceEnv>({
    root,
    onFound: (name, c) =>
      c.header('Cache-Control', isHashed(name) ? 'public, max-age=31536000, immutable' : 'no-cache'),
  });
  const page = serveStatic<ServiceEnv>({ root, path: 'index.html' });

  return new Hono<ServiceEnv>()
    .get('/environment.js', (c) =>
      c.body(`globalThis.__ENVIRONMENT__ = ${JSON.stringify(environment(), null, 2)};\n`, 200, {
        'Content-Type': 'text/javascript; charset=utf-8',
        'Cache-Control': 'no-store',
      }),
    )
    .get('*', file, async (c, next) => {
      // Calls to the API must not get index.html, or a missing route would look like a success.
      const isPage =
        !/^\/(ecomm|external|api)\//.test(c.req.path) && !!c.req.header('accept')?.includes('text/html');
      if (!isPage) return next();
      return existsSync(path.join(folder, 'index.html')) ? page(c, next) : c.html(notBuilt, 503);
    });
};
