/*
 * Lets a customer pick a store, look at one store, or see which stores nearby have a product. Each
 * handler resolves the store number through chosenStore and refuses with a 404 if that finds
 * nothing. The choice of a store is kept in the shopping data of the session, while the other two
 * routes only read.
 */
import { Hono } from 'hono';
import { z } from 'zod';
import { sisterStores } from '../catalogue/sisterStores';
import { chosenStore } from '../server/chosen';
import type { RetailerEnv } from '../server/context';
import { refuse } from '../server/refuse';
import { shoppingDataOf } from '../server/sessions';
import { findProduct } from '../world/catalogue/products';
import { storeDetails } from './storeDetails';

const notFound = { key: 'error.store.notFound', message: 'We could not find this store.' };

export const storeRoutes = new Hono<RetailerEnv>()
  .post('/ecomm/b2c/v1/store/preferredStore', async (c) => {
    // A body without a text storeNumber makes parse throw, so the session keeps its earlier store.
    const { storeNumber } = z.object({ storeNumber: z.string() }).parse(await c.req.json());
    const store = chosenStore(c, storeNumber);
    if (!store) return refuse(c, 404, notFound);
    // This check must come before the session is changed, or a customer could end up with a store
    // that no longer sells anything.
    if (store.isClosed)
      return refuse(c, 409, { key: 'error.store.closed', message: 'This store has closed for good.' });
    shoppingDataOf(c.var.session).storeNumber = store.storeNumber;
    // The app treats any other body as an error.
    return c.body('');
  })

  .get('/ecomm/b2c/v1/store/storeDetails/:number', (c) => {
    const store = chosenStore(c, c.req.param('number'));
    return store ? c.json({ storeDetails: storeDetails(store, new Date()) }) : refuse(c, 404, notFound);
  })

  .post('/ecomm/b2c/v1/store/sisterStores', async (c) => {
    const { storeNumber, range, skuId } = z
      .object({ storeNumber: z.string(), range: z.number(), skuId: z.string() })
      .parse(await c.req.json());
    const store = chosenStore(c, storeNumber);
    const product = findProduct(skuId);
    // An unknown product gets the same reply as an unknown store, so the error key doesn't tell
    // which of the two was missing.
    if (!store || !product) return refuse(c, 404, notFound);
    return c.json({
      sisterStores: sisterStores(product, store, range).map((near) => ({
        // The field really has this spelling.
        availablityMessage: near.hasIt ? 'AVAILABLE' : 'NOT_AVAILABLE',
        sisterStoreDetail: storeDetails(near.store, new Date()),
        distance: near.distance,
      })),
    });
  });
