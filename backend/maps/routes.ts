import { Hono } from 'hono';
import { html } from 'hono/html';
import type { ServiceEnv } from '../server/context';

/** The public maps: a page that says what would be on the map. */
export const mapRoutes = new Hono<ServiceEnv>().get('/maps/search/', (c) =>
  c.html(
    html`<!doctype html>
      <html lang="en">
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width" />
        <title>Maps</title>
        <body style="font: 16px/1.5 system-ui; margin: 24px">
          <h1>Map</h1>
          <p>${c.req.query('query')}</p>
        </body>
      </html>`,
  ),
);
