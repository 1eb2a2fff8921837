import { Hono } from 'hono';
import { z } from 'zod';
import { baseVehicle, chosenBaseVehicle, chosenVehicle } from '../server/chosen';
import type { RetailerEnv } from '../server/context';
import { findPage, toAcesProductReply, toProductReply } from './productReply';

const pageQuery = z.object({
  productDetailsPageUrl: z.string().optional(),
  itemsIds: z.string().optional(),
  upc: z.string().optional(),
});

/** The product page, at the web origin. */
export const productRoutes = new Hono<RetailerEnv>()
  .get('/external/product-discovery/product/v1/products', (c) => {
    const { product, redirectURL } = findPage(pageQuery.parse(c.req.query()));
    const vehicle = chosenVehicle(c, c.req.query('vehicleId'));
    const products = product ? [toProductReply(product, vehicle, c.var.origins)] : [];
    return c.json({ pdpResults: { products }, redirectURL });
  })

  // No product of the sample data has a video.
  .get('/ecomm/b2c/v1/tvpage/info', (c) => c.json({}));

/** The same at the vehicle catalogue. */
export const acesProductRoutes = new Hono<RetailerEnv>()
  .get('/sls/b2c/product-discovery-product-data/v1/products', (c) => {
    const { product, redirectURL } = findPage(pageQuery.parse(c.req.query()));
    const vehicle = chosenBaseVehicle(c, baseVehicle.parse(c.req.query()));
    const products = product ? [toAcesProductReply(product, vehicle, c.var.origins)] : [];
    return c.json({ pdpResults: { products }, redirectURL });
  })

  .get('/sls/b2c/product-discovery-product-data/v1/product-videos', (c) => c.json([]));
