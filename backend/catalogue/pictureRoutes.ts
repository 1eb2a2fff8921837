import { Hono, type Context } from 'hono';
import type { ServiceEnv } from '../server/context';
import { refuse } from '../server/refuse';
import { brandOf } from '../world/catalogue/brands';
import { toPath } from '../world/catalogue/categories';
import { findProduct } from '../world/catalogue/products';
import { drawBox, drawProduct, isPictureName } from '../world/pictures/pictures';
import { drawVehicle, paintFor } from '../world/pictures/vehicleBodies';
import { bodies } from '../world/vehicles/makeTable';

const send = (c: Context, picture: string) =>
  c.body(picture, 200, { 'Content-Type': 'image/svg+xml', 'Cache-Control': 'max-age=3600' });

const findBody = (path: string) => bodies.find((one) => toPath(one) === path);

const refuseUnknown = (c: Context) =>
  refuse(c, 404, { key: 'pictureNotFound', message: 'There is no such picture.' });

const sendProduct = (c: Context<ServiceEnv>) => {
  const [sku, view] = c.req.param('file')!.split('-');
  const product = findProduct(sku!);
  if (!product) return refuseUnknown(c);
  const draw = view === 'box' ? drawBox : drawProduct;
  return send(c, draw(product.shelf.partType.picture, brandOf(product.brand)));
};

/** Pictures of what the shop sells and of what people drive. */
export const cataloguePictureRoutes = new Hono<ServiceEnv>()
  .get('/image/:size{\\d}/:file', sendProduct)
  .get('/:partNumber/image/:size{\\d}/:file', sendProduct)
  .get('/vehicles/:body/:file{[a-z]+\\.svg}', (c) => {
    const body = findBody(c.req.param('body'));
    return body ? send(c, drawVehicle(body, paintFor(c.req.param('file')))) : refuseUnknown(c);
  })
  .get('/diagrams/:name/:file{\\d\\.image}', (c) => {
    const name = c.req.param('name');
    if (!isPictureName(name)) return refuseUnknown(c);
    const picture = drawProduct(name, brandOf('Kestrova Select'));
    // The small size is shown as large as it says.
    return send(c, c.req.param('file').startsWith('2') ? picture.replaceAll('"660"', '"85"') : picture);
  })
  .get('/locations/:body/:x{\\d+}/:y{\\d+}/:file{\\d\\.image}', (c) => {
    const body = findBody(c.req.param('body'));
    const at = [c.req.param('x'), c.req.param('y')].map(Number) as [number, number];
    return body ? send(c, drawVehicle(body, 'gray', at)) : refuseUnknown(c);
  });
