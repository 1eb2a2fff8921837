/*
 * Answers picture requests by drawing each picture on demand from the values in its address. A
 * handler turns the address parts back into a product, a vehicle body or a picture name, and hands
 * the drawing, or a falsy value when the lookup fails, to sendPicture. The patterns accept the
 * addresses that pictureAddresses.ts builds, so the two must change together.
 */
import { Hono, type Context } from 'hono';
import type { ServiceEnv } from '../server/context';
import { sendPicture } from '../server/sendPicture';
import { brandOf } from '../world/catalogue/brands';
import { toPath } from '../world/catalogue/categories';
import { findProduct } from '../world/catalogue/products';
import { drawBox, drawProduct, isPictureName } from '../world/pictures/pictures';
import { drawVehicle, paintFor } from '../world/pictures/vehicleBodies';
import { bodies } from '../world/vehicles/makeTable';

/**
 * An address holds toPath(body), so each body is converted the same way for the comparison instead
 * of turning the path back into a body.
 */
const findBody = (path: string) => bodies.find((one) => toPath(one) === path);

const sendProduct = (c: Context<ServiceEnv>) => {
  // "1234-box" gives the SKU "1234" and the view "box". A plain "1234" leaves the view undefined,
  // which selects the product drawing.
  const [sku, view] = c.req.param('file')!.split('-');
  const product = findProduct(sku!);
  const draw = view === 'box' ? drawBox : drawProduct;
  return sendPicture(c, product && draw(product.shelf.partType.picture, brandOf(product.brand)));
};

/** Pictures of products and vehicles. */
export const cataloguePictureRoutes = new Hono<ServiceEnv>()
  .get('/image/:size{\\d}/:file', sendProduct)
  .get('/:partNumber/image/:size{\\d}/:file', sendProduct)
  .get('/vehicles/:body/:file{[a-z]+\\.svg}', (c) => {
    const body = findBody(c.req.param('body'));
    return sendPicture(c, body && drawVehicle(body, paintFor(c.req.param('file'))));
  })
  .get('/diagrams/:name/:file{\\d\\.image}', (c) => {
    const name = c.req.param('name');
    const picture = isPictureName(name) && drawProduct(name, brandOf('Kestrova Select'));
    // The app shows this picture in its own size, so the small one must have small dimensions.
    const isSmall = c.req.param('file').startsWith('2');
    // Only attributes whose whole value is 660 change, because the quotes are part of the search
    // text.
    return sendPicture(c, picture && isSmall ? picture.replaceAll('"660"', '"85"') : picture);
  })
  .get('/locations/:body/:x{\\d+}/:y{\\d+}/:file{\\d\\.image}', (c) => {
    const body = findBody(c.req.param('body'));
    const position = [c.req.param('x'), c.req.param('y')].map(Number) as [number, number];
    return sendPicture(c, body && drawVehicle(body, 'gray', position));
  });
