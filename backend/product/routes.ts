import { Hono } from 'hono';
import { z } from 'zod';
import { baseVehicle, chosenBaseVehicle, chosenVehicle } from '../server/chosen';
import type { RetailerEnv } from '../server/context';
import type { Origins } from '../server/origins';
import { videosOf } from '../world/catalogue/media';
import { findProduct } from '../world/catalogue/products';
import { findPage, toAcesProductReply, toProductReply } from './productReply';

const pageQuery = z.object({
  productDetailsPageUrl: z.string().optional(),
  itemsIds: z.string().optional(),
  upc: z.string().optional(),
});

const listVideos = (skuId: string, { pictures }: Origins) => {
  const product = findProduct(skuId);
  return product
    ? videosOf(product).map(({ file, ...video }) => ({
        videoURL: `${pictures}/videos/${file}`,
        thumbnailURL: `${pictures}/image/2/${skuId}`,
        ...video,
      }))
    : [];
};

/** The product page of the older service. */
export const productRoutes = new Hono<RetailerEnv>()
  .get('/external/product-discovery/product/v1/products', (c) => {
    const { product, redirectURL } = findPage(pageQuery.parse(c.req.query()));
    const vehicle = chosenVehicle(c, c.req.query('vehicleId'));
    const products = product ? [toProductReply(product, vehicle, c.var.origins)] : [];
    return c.json({ pdpResults: { products }, redirectURL });
  })

  .get('/ecomm/b2c/v1/tvpage/info', (c) => {
    const skuId = c.req.query('skuId') ?? '';
    const videos = listVideos(skuId, c.var.origins).map(({ videoURL, thumbnailURL, ...video }) => ({
      id: videoURL,
      ...video,
      asset: { thumbnailUrl: thumbnailURL, dashUrl: videoURL, hlsUrl: videoURL },
    }));
    // A part without videos has no entry.
    return c.json(videos.length > 0 ? { [skuId]: videos } : {});
  });

/** The product page of the newer service, the vehicle catalogue. */
export const acesProductRoutes = new Hono<RetailerEnv>()
  .get('/sls/b2c/product-discovery-product-data/v1/products', (c) => {
    const { product, redirectURL } = findPage(pageQuery.parse(c.req.query()));
    const vehicle = chosenBaseVehicle(c, baseVehicle.parse(c.req.query()));
    const products = product ? [toAcesProductReply(product, vehicle, c.var.origins)] : [];
    return c.json({ pdpResults: { products }, redirectURL });
  })

  .get('/sls/b2c/product-discovery-product-data/v1/product-videos', (c) =>
    c.json(listVideos(c.req.query('skuId') ?? '', c.var.origins)),
  );
