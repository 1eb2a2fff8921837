import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { Hono } from 'hono';
import type { ServiceEnv } from '../server/context';
import { refuse } from '../server/refuse';
import { sendPicture } from '../server/sendPicture';
import { brandOf } from '../world/catalogue/brands';
import { hasTurntable, TURNTABLE_FRAMES } from '../world/catalogue/media';
import { findProduct } from '../world/catalogue/products';
import { drawTurned } from '../world/pictures/pictures';

const folder = '/360/en/US';
const frames = Array.from({ length: TURNTABLE_FRAMES }, (_, index) => index);

/** Pictures of parts from all sides, and videos. */
export const mediaRoutes = new Hono<ServiceEnv>()
  .get(`${folder}/inventory.json`, (c) => {
    const products = c.var.state.world.products.filter(hasTurntable);
    const skus = products.map(({ sku }) => [sku, { thumbnail: `/${sku}/0.svg`, uri: `/${sku}/frames.json` }]);
    return c.json({ skus: Object.fromEntries(skus) });
  })

  .get(`${folder}/:sku/frames.json`, (c) =>
    c.json({ items: [{ urls: frames.map((frame) => `/${c.req.param('sku')}/${frame}.svg`) }] }),
  )

  .get(`${folder}/:sku/:frame{\\d+\\.svg}`, (c) => {
    const product = findProduct(c.req.param('sku'));
    const degrees = (Number.parseInt(c.req.param('frame'), 10) * 360) / TURNTABLE_FRAMES;
    const canTurn = product && hasTurntable(product);
    return sendPicture(
      c,
      canTurn && drawTurned(product.shelf.partType.picture, brandOf(product.brand), degrees),
    );
  })

  .get('/videos/:file{[a-z-]+\\.webm}', async (c) => {
    const file = await readFile(join(__dirname, 'videos', c.req.param('file'))).catch(() => null);
    if (!file) return refuse(c, 404, { key: 'videoNotFound', message: 'There is no such video.' });
    return c.body(new Uint8Array(file), 200, { 'Content-Type': 'video/webm' });
  });
