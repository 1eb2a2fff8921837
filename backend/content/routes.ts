import { Hono } from 'hono';
import type { ServiceEnv } from '../server/context';
import { refuse } from '../server/refuse';
import { sendPicture } from '../server/sendPicture';
import { createEntries } from './entries';
import { drawOffer } from './pictures';

/** The fields that refer to other entries, by content type. */
const references: Record<string, string[]> = {
  header: ['header_promo'],
  homepage_app: [
    'homepage_body.banner_app.banner_app',
    'homepage_body.carousel_app.carousel_app',
    'homepage_body.feature_content_app.feature_content_app',
  ],
  cart_page_app: ['modular_blocks.banner_app.banner_app'],
};

/** Replaces the entries at the end of a path by their ids. */
function cut(node: unknown, [name, ...rest]: string[]): unknown {
  if (Array.isArray(node))
    return node.map((one, index) => (name ? cut(one, [name, ...rest]) : { uid: `${index}` }));
  if (!name || typeof node !== 'object' || !node || !(name in node)) return node;
  return { ...node, [name]: cut((node as Record<string, unknown>)[name], rest) };
}

/** The content of the retailer's editors for the app. */
export const contentRoutes = new Hono<ServiceEnv>()
  .get('/v3/content_types/:type/entries', (c) => {
    if (!c.req.header('api_key') || !c.req.header('access_token'))
      return refuse(c, 401, { key: 'accessDenied', message: 'The key or the token is missing.' });
    const type = c.req.param('type');
    const entries = createEntries(c.var.origins)[type];
    if (!entries)
      return refuse(c, 404, { key: 'typeNotFound', message: 'There is no such type of content.' });
    // Referenced entries are sent only if the request includes them.
    const omitted = references[type]!.filter((path) => !c.req.queries('include[]')?.includes(path));
    return c.json({ entries: omitted.reduce<unknown>((all, path) => cut(all, path.split('.')), entries) });
  })

  .get('/pictures/:name{[a-z-]+\\.svg}', (c) =>
    sendPicture(c, drawOffer(c.req.param('name').replace('.svg', ''))),
  );
