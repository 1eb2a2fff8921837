/*
 * Keeps a customer's saved parts in the session's shopping data and serves them in pages. Adding
 * and deleting replace the list in that data and then answer through sendPage, so the app gets the
 * current list after each change. Prices and names are looked up when a page is sent, as an item
 * holds little more than a SKU and a vehicle. A separate route tells how given SKUs can be
 * obtained.
 */
import { Hono, type Context } from 'hono';
import { z } from 'zod';
import { lineVehicle, productInfo } from '../cart/orderDetails';
import { fulfillmentOptions } from '../catalogue/fulfillmentOptions';
import { chosenStore } from '../server/chosen';
import type { RetailerEnv } from '../server/context';
import { refuse } from '../server/refuse';
import { shoppingDataOf } from '../server/sessions';
import { findProduct } from '../world/catalogue/products';
import type { SavedItem } from '../world/types';
import { findVehicle } from '../world/vehicles/vehicles';

const savedOrder = '/ecomm/b2c/order/v2/saved-order';

const toItem = (item: SavedItem, c: Context<RetailerEnv>) => {
  // Relies on the check in the POST route, which saves known SKUs only. The sale price, if there
  // is one, becomes the unit price, and the list price stays the regular one.
  const { price, salePrice, core, brand, shelf } = findProduct(item.sku)!;
  return {
    ...productInfo(item.sku, c.var.origins),
    ...lineVehicle(item, shoppingDataOf(c.var.session).garage),
    unitPrice: salePrice ?? price,
    listPrice: price,
    corePrice: core,
    brandName: brand,
    originalPartTypeId: shelf.id,
  };
};

// `offset` is a page number.
const page = z.object({
  limit: z.coerce.number().int().positive().default(12),
  offset: z.coerce.number().int().positive().default(1),
});

const sendPage = (c: Context<RetailerEnv>) => {
  // Pages start at 1: offset 2 with limit 12 slices from 12 to 24, the 13th to the 24th item. A
  // page past the end is empty, while lineItemQuantity still counts the whole list. Zero and
  // negative values make `parse` throw.
  const { limit, offset } = page.parse(c.req.query());
  const { savedItems } = shoppingDataOf(c.var.session);
  return c.json({
    lineItemQuantity: savedItems.length,
    lineItems: savedItems.slice((offset - 1) * limit, offset * limit).map((item) => toItem(item, c)),
  });
};

const newItem = z.object({ skuId: z.string(), vehicleId: z.string().optional() });

/** The parts that customers save for later. */
export const savedListRoutes = new Hono<RetailerEnv>()
  .get(savedOrder, sendPage)

  .post(savedOrder, async (c) => {
    const { skuId: sku, vehicleId } = newItem.parse(await c.req.json());
    if (!findProduct(sku))
      return refuse(c, 404, { key: 'skuNotFound', message: 'This product is no longer available.' });
    const shoppingData = shoppingDataOf(c.var.session);
    // An unknown vehicle doesn't stop the part from being saved; it is just left out.
    const catalogVehicleId = findVehicle(vehicleId) && vehicleId;
    // Saving a part again moves it to the front with its new vehicle, so a SKU occurs once at
    // most.
    shoppingData.savedItems = [
      { sku, catalogVehicleId },
      ...shoppingData.savedItems.filter((item) => item.sku !== sku),
    ];
    // Must follow the assignment, because sendPage reads the list from the session again.
    return sendPage(c);
  })

  // Also succeeds if the part is already gone, because the request may be a repeated one.
  .delete(`${savedOrder}/item/:sku`, (c) => {
    const shoppingData = shoppingDataOf(c.var.session);
    shoppingData.savedItems = shoppingData.savedItems.filter(({ sku }) => sku !== c.req.param('sku'));
    return sendPage(c);
  })

  .get('/ecomm/b2c/browse/v2/skus/:skus/fulfillment-options', (c) => {
    // Unknown SKUs are left out of the reply instead of failing it.
    const products = c.req
      .param('skus')
      .split(',')
      .flatMap((sku) => findProduct(sku) ?? []);
    return c.json({
      skuFulfillmentOptions: products.map((product) => ({
        skuId: product.sku,
        fulfillmentOptions: fulfillmentOptions(product, chosenStore(c)),
      })),
    });
  });
