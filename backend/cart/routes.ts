/*
 * Answers the cart requests of the shop: adding, changing and removing lines, counting items, and
 * telling how each line can be delivered. The handlers take the cart from the session's shopping
 * data and the store from `chosenStore`, and leave the checks and changes to the cart functions. A
 * refused addition or change gets a 409 with the problem, while a successful one gets the same
 * reply as the mini-cart route.
 */
import { Hono, type Context } from 'hono';
import { z } from 'zod';
import { fulfillmentOptions, optionFor } from '../catalogue/fulfillmentOptions';
import { chosenStore } from '../server/chosen';
import type { RetailerEnv } from '../server/context';
import { refuse } from '../server/refuse';
import { shoppingDataOf } from '../server/sessions';
import { findProduct } from '../world/catalogue/products';
import type { CartLine } from '../world/types';
import { addLines, changeLine, checkAvailability, removeLine } from './changeCart';
import { item, newItem, sendItemCount, toAddition } from './items';
import { orderDetails } from './orderDetails';
import { shipmentsOf } from './shipments';

/**
 * Both POST routes end here, so a single item is handled as a list of one. `addLines` gets the
 * whole list in one call and returns a problem or nothing.
 */
const addItems = (c: Context<RetailerEnv>, items: z.infer<typeof newItem>[]) => {
  const { session, state } = c.var;
  const problem = addLines(shoppingDataOf(session), state.world, items.map(toAddition), chosenStore(c));
  return problem ? refuse(c, 409, problem) : sendItemCount(c);
};

// Also succeeds if the line is already gone, because the request may be a repeated one.
const remove = (c: Context<RetailerEnv>) => {
  // Both DELETE paths declare `:line`, so the parameter is present. Another route that uses this
  // handler must declare it too.
  removeLine(shoppingDataOf(c.var.session), c.req.param('line')!);
  return sendItemCount(c);
};

const lineOptions = ({ id, sku, fulfillmentTypeId }: CartLine, c: Context<RetailerEnv>) => {
  const options = fulfillmentOptions(findProduct(sku)!, chosenStore(c));
  // `selected` below compares object identity, so this has to be an element of `options` and not a
  // copy. If it is undefined, no option is selected.
  const chosen = optionFor(options, fulfillmentTypeId);
  return {
    commerceItemId: id,
    fulfillmentOptions: options.map((option) => ({ ...option, selected: option === chosen })),
    sthFulfillmentTypes: options
      .filter(({ groupTypeId, available }) => groupTypeId === 101 && available)
      .map((option) => option.fulfillmentTypeId)
      .join(','),
  };
};

export const cartRoutes = new Hono<RetailerEnv>()
  .post('/ecomm/b2c/order/v4/item', async (c) => addItems(c, [newItem.parse(await c.req.json())]))

  .post('/ecomm/b2c/order/v4/items', async (c) =>
    addItems(c, z.object({ itemsList: z.array(newItem).min(1) }).parse(await c.req.json()).itemsList),
  )

  .patch('/ecomm/b2c/order/v4/item', async (c) => {
    const change = item.extend({ commerceItemId: z.string().optional() }).parse(await c.req.json());
    const shoppingData = shoppingDataOf(c.var.session);
    // Without a `commerceItemId`, the first line with the SKU is the one that changes.
    const line = shoppingData.cart.find(({ id, sku }) =>
      change.commerceItemId ? id === change.commerceItemId : sku === change.skuId,
    );
    // Quantity 0 asks for removal, so a line that is already gone counts as success, as in
    // `remove`.
    if (!line && change.quantity === 0) return sendItemCount(c);
    if (!line)
      return refuse(c, 404, {
        key: 'error.cart.lineNotFound',
        message: 'This item is no longer in your cart.',
      });
    // A smaller quantity is always accepted, even if the store has run out of the part.
    const wantsMore = change.quantity > line.quantity || change.fulfillmentTypeId !== line.fulfillmentTypeId;
    // If the line has 2, a change to 1 of the same type skips the check, but 3 is checked, and so
    // is 1 with another type. Quantity 0 is never checked.
    const problem =
      change.quantity > 0 &&
      wantsMore &&
      checkAvailability(line.sku, change.quantity, change.fulfillmentTypeId, chosenStore(c));
    if (problem) return refuse(c, 409, problem);
    changeLine(shoppingData, line, change.quantity, change.fulfillmentTypeId);
    return sendItemCount(c);
  })

  .delete('/ecomm/b2c/order/v2/item/:line', remove)
  .delete('/ecomm/b2c/v1/order/item/:line', remove)

  .get('/ecomm/b2c/v1/order/mini-cart', sendItemCount)
  .get('/ecomm/b2c/order/v4/details', (c) => c.json(orderDetails(c)))

  .get('/ecomm/b2c/order/v4/availability', (c) => {
    const shoppingData = shoppingDataOf(c.var.session);
    return c.json({
      lineItemFulfillmentOptions: shoppingData.cart.map((line) => lineOptions(line, c)),
      // A wallet can pay in the cart only if everything is sent together.
      oneFulfillment: shipmentsOf(shoppingData, c.var.state.world).length === 1,
    });
  });
