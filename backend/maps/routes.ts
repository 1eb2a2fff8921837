import { Hono } from 'hono';
import { html } from 'hono/html';
import type { ServiceEnv } from '../server/context';
import { drawPage } from '../server/drawPage';

/** The public maps: a page that says what would be on the map. */
export const mapRoutes = new Hono<ServiceEnv>().get('/maps/search/', (c) =>
  c.html(drawPage('Map', html`<p>${c.req.query('query')}</p>`)),
);
