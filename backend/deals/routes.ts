/*
 * Serves the deals of a product as a Hono router: it lists a product's deals, tells which delivery
 * types a deal is available for, describes the deal and its skus, and adds a completed deal to the
 * cart. The routes that name a deal go through `requireDeal`, which finds it in the world of the
 * current request and hands it to the handler. The chosen vehicle and store are read per request
 * and passed to the helpers that decide availability and shape the replies.
 */
import { Hono, type Context } from 'hono';
import { z } from 'zod';
import { newItem, sendItemCount } from '../cart/items';
import { chosenStore, chosenVehicle } from '../server/chosen';
import type { RetailerEnv } from '../server/context';
import { refuse } from '../server/refuse';
import { shoppingDataOf } from '../server/sessions';
import { findProduct } from '../world/catalogue/products';
import { toDeliveryType } from '../world/deliveryTypes';
import type { Deal } from '../world/types';
import { dealsFor, dealTypes, isAvailable, toDealReply, toDetailsReply, toSkuReply } from './dealReplies';
import { addDeal } from './addDeal';

const deals = '/ecomm/b2c/browse/v3/skus/:sku/deals';

type Answer = Response | Promise<Response>;

/**
 * The wrapped handler runs only with a deal that exists. The path needs a parameter called `deal`,
 * or the lookup finds nothing and the answer is 404.
 */
const requireDeal =
  (answer: (c: Context<RetailerEnv>, deal: Deal) => Answer) =>
  (c: Context<RetailerEnv>): Answer => {
    const deal = c.var.state.world.deals.find(({ id }) => id === c.req.param('deal'));
    return deal ? answer(c, deal) : refuse(c, 404, { key: 'dealNotFound', message: 'This deal is over.' });
  };

const requestOf = (c: Context<RetailerEnv>) => ({
  type: toDeliveryType(Number(c.req.param('type'))),
  vehicle: chosenVehicle(c),
  store: chosenStore(c),
});

const bundle = z.object({ itemsList: z.array(newItem.extend({ constraintId: z.string() })) });

/** Deals: sets of parts that cost less together. */
export const dealRoutes = new Hono<RetailerEnv>()
  .get(deals, (c) => {
    const product = findProduct(c.req.param('sku'));
    const shopper = { vehicle: chosenVehicle(c), store: chosenStore(c) };
    // An unknown sku gives an empty `deals` object, not a 404.
    const found = product ? dealsFor(product, c.var.state.world, shopper) : [];
    return c.json({ deals: Object.fromEntries(found.map((deal) => [deal.id, toDealReply(deal)])) });
  })

  // Without a vehicle or a store, its part of the path is empty.
  .get(
    `${deals}/:deal/fulfillment-options/vehicles/:vehicle{[0-9]*}/stores/:store{[0-9]*}`,
    requireDeal((c, deal) => {
      const vehicle = chosenVehicle(c, c.req.param('vehicle'));
      const store = chosenStore(c, c.req.param('store'));
      const options = dealTypes.map((type) => [
        type,
        {
          available: isAvailable(deal, { type, vehicle, store }, c.req.param('sku')!),
          fulfillmentTypeId: type,
        },
      ]);
      return c.json({ dealfulfillmentOptions: Object.fromEntries(options) });
    }),
  )

  .get(
    `${deals}/:deal/fulfillment-option/:type`,
    requireDeal((c, deal) => c.json(toDetailsReply(deal, requestOf(c), c.req.param('sku')!))),
  )

  .get(
    `${deals}/:deal/constraint-skus/:skus/fulfillment-option/:type`,
    requireDeal((c, deal) => {
      // The skus come as one comma-separated path segment. Unknown ones are dropped, so the reply
      // may hold fewer entries than were asked for.
      const skus = decodeURIComponent(c.req.param('skus')!).split(',').filter(findProduct);
      return c.json({
        skus: Object.fromEntries(skus.map((sku) => [sku, toSkuReply(deal, sku, c.var.origins)])),
      });
    }),
  )

  .post(
    '/ecomm/b2c/order/v4/skus/:sku/deals/:deal',
    requireDeal(async (c, deal) => {
      const { itemsList } = bundle.parse(await c.req.json());
      // Takes the first fitting item for each slot, in the order of the slots. A slot without one
      // yields `[]`, which `flatMap` removes: with two slots and one fitting item, `items` has
      // length 1, and 1 < 2 leads to the 400 below.
      const items = deal.slots.flatMap(
        ({ id, skus, quantity }) =>
          itemsList.find(
            (item) => item.constraintId === id && skus.includes(item.skuId) && item.quantity >= quantity,
          ) ?? [],
      );
      if (items.length < deal.slots.length)
        return refuse(c, 400, { key: 'dealIncomplete', message: 'Please choose all items of this deal.' });
      const { session, state } = c.var;
      // `addDeal` returns a problem when it can't add the deal, and that becomes a 409.
      const problem = addDeal(shoppingDataOf(session), state.world, deal, items, chosenStore(c));
      return problem ? refuse(c, 409, problem) : sendItemCount(c);
    }),
  );
