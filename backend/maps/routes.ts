import { Hono } from 'hono';
import { html } from 'hono/html';
import type { ServiceEnv } from '../server/context';
import { renderPage } from '../server/renderPage';

/** The public map service: a page with the searched address. */
export const mapRoutes = new Hono<ServiceEnv>().get('/maps/search/', (c) =>
  c.html(renderPage('Map', html`<p>${c.req.query('query')}</p>`)),
);
