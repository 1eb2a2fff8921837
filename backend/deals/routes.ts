import { Hono, type Context } from 'hono';
import { z } from 'zod';
import { addLines, takeOut } from '../cart/changeCart';
import { checkoutOf } from '../cart/checkout';
import { heldBundles } from '../cart/discounts';
import { newItem, sendCount, toAddition } from '../cart/items';
import { chosenStore, chosenVehicle } from '../server/chosen';
import type { RetailerEnv } from '../server/context';
import { refuse } from '../server/refuse';
import { belongingsOf } from '../server/sessions';
import { findProduct } from '../world/catalogue/products';
import { toDeliveryType } from '../world/deliveryTypes';
import { sum } from '../world/money';
import type { Deal } from '../world/types';
import { dealsFor, dealTypes, isAvailable, toDealReply, toDetailsReply, toSkuReply } from './dealReplies';

const deals = '/ecomm/b2c/browse/v3/skus/:sku/deals';

type Answer = Response | Promise<Response>;

const forDeal =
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

/** Parts that cost less together. */
export const dealRoutes = new Hono<RetailerEnv>()
  .get(deals, (c) => {
    const product = findProduct(c.req.param('sku'));
    const shopper = { vehicle: chosenVehicle(c), store: chosenStore(c) };
    const found = product ? dealsFor(product, c.var.state.world, shopper) : [];
    return c.json({ deals: Object.fromEntries(found.map((deal) => [deal.id, toDealReply(deal)])) });
  })

  // Without a vehicle or a store its part of the address is empty.
  .get(
    `${deals}/:deal/fulfillment-options/vehicles/:vehicle{[0-9]*}/stores/:store{[0-9]*}`,
    forDeal((c, deal) => {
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
    forDeal((c, deal) => c.json(toDetailsReply(deal, requestOf(c), c.req.param('sku')!))),
  )

  .get(
    `${deals}/:deal/constraint-skus/:skus/fulfillment-option/:type`,
    forDeal((c, deal) => {
      const skus = decodeURIComponent(c.req.param('skus')!).split(',').filter(findProduct);
      return c.json({
        skus: Object.fromEntries(skus.map((sku) => [sku, toSkuReply(deal, sku, c.var.origins)])),
      });
    }),
  )

  .post(
    '/ecomm/b2c/order/v4/skus/:sku/deals/:deal',
    forDeal(async (c, deal) => {
      const { itemsList } = bundle.parse(await c.req.json());
      const belongings = belongingsOf(c.var.session);
      const { world } = c.var.state;
      const chosen = deal.slots.map((slot) =>
        itemsList.find(
          (item) =>
            item.constraintId === slot.id && slot.skus.includes(item.skuId) && item.quantity >= slot.quantity,
        ),
      );
      const items = chosen.flatMap((item) => item ?? []);
      if (items.length < deal.slots.length)
        return refuse(c, 400, { key: 'dealIncomplete', message: 'Please choose all items of this deal.' });
      // Two cars may need the same cleaner: the one in the cart belongs to the deal of the first.
      const taken = heldBundles(belongings).flatMap(({ dealId, parts }) => (dealId === deal.id ? [] : parts));
      const countTaken = (sku: string) => sum(taken.map((part) => (part.sku === sku ? part.quantity : 0)));
      const additions = items
        .map(toAddition)
        .map((addition) => ({ ...addition, quantity: addition.quantity + countTaken(addition.sku) }));
      const obstacle = addLines(belongings, world, additions, chosenStore(c));
      if (obstacle) return refuse(c, 409, obstacle);

      const { bundles } = checkoutOf(belongings, world);
      const parts = items.map(({ skuId }, index) => ({ sku: skuId, quantity: deal.slots[index]!.quantity }));
      // The same deal once more, perhaps with other parts, takes the place of the first. What was swapped goes: it would
      // stay at its full price. Of the first some parts may have been removed by now.
      const same = bundles.find(({ dealId }) => dealId === deal.id);
      for (const { sku, quantity } of same?.parts ?? []) {
        const inCart = belongings.cart.find((line) => line.sku === sku)?.quantity ?? 0;
        const ownPieces = Math.min(quantity, inCart - countTaken(sku));
        if (ownPieces > 0 && !parts.some((part) => part.sku === sku)) takeOut(belongings, sku, ownPieces);
      }
      if (same) same.parts = parts;
      else bundles.push({ dealId: deal.id, parts });
      return sendCount(c);
    }),
  );
