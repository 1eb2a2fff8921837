/*
 * Lists the delivery options of the cart and changes the method of its shipments. Both routes that
 * list options share one function, which refuses if a part can't go to the state; the state comes
 * from the saved address or from the request. A change is all or nothing: each choice is looked up
 * and checked before the first cart line is written. The answer is then worked out again from the
 * changed lines.
 */
import { Hono, type Context } from 'hono';
import { z } from 'zod';
import { shipmentsOf, shippingMethods, type ShippingMethod } from '../cart/shipments';
import type { RetailerEnv } from '../server/context';
import { refuse } from '../server/refuse';
import { shoppingDataOf } from '../server/sessions';
import { findRestricted } from './addressRoutes';
import { methodsFor, shippingOptions } from './shippingMethods';

/**
 * A method outside the keys of `shippingMethods` fails here, so the later lookup by method finds
 * an entry.
 */
const choices = z.object({
  shipmentMethodSelected: z
    .array(
      z.object({
        orderId: z.string(),
        shippingGroupId: z.string(),
        selectedShippingMethodId: z.enum(Object.keys(shippingMethods) as ShippingMethod[]),
      }),
    )
    .min(1),
});

const sendOptions = (c: Context<RetailerEnv>, state = '') => {
  const restricted = findRestricted(shoppingDataOf(c.var.session), state);
  if (restricted)
    return refuse(c, 409, {
      key: 'error.shipping.restriction',
      message: `${restricted.title} can't be shipped to ${state}.`,
    });
  return c.json(shippingOptions(c));
};

export const deliveryRoutes = new Hono<RetailerEnv>()
  .get('/ecomm/b2c/order/v2/shipment/options', (c) =>
    sendOptions(c, shoppingDataOf(c.var.session).checkout?.shippingAddress?.state),
  )

  .post('/ecomm/b2c/order/v2/shipment-options', async (c) =>
    sendOptions(c, z.object({ state: z.string() }).parse(await c.req.json()).state),
  )

  .patch('/ecomm/b2c/order/v2/shipment', async (c) => {
    const { shipmentMethodSelected } = choices.parse(await c.req.json());
    // All shipments are looked up before the first change, because shipments with the same method are merged.
    const shipments = shipmentsOf(shoppingDataOf(c.var.session), c.var.state.world);
    // A shipment that isn't found gets an empty list of lines, which the next check turns into a
    // refusal of the whole request.
    const changes = shipmentMethodSelected.map(({ shippingGroupId, selectedShippingMethodId: method }) => ({
      method,
      lines: shipments.find(({ id }) => id === shippingGroupId)?.lines ?? [],
    }));
    if (changes.some(({ lines }) => lines.length === 0))
      return refuse(c, 409, {
        key: 'error.shipping.shipmentNotFound',
        message: 'Your order has changed. Please choose your delivery option again.',
      });
    // A method must suit all lines of its shipment. One line that can't go by it is enough to
    // refuse.
    if (!changes.every(({ lines, method }) => methodsFor(c, lines).includes(method)))
      return refuse(c, 409, {
        key: 'error.shipping.methodNotAvailable',
        message: 'This delivery option is no longer available. Please choose another one.',
      });
    // The type is written to the line objects inside the shipments. They must be the cart's own
    // objects, because a change to copies would never reach the cart.
    for (const { lines, method } of changes)
      for (const line of lines) line.fulfillmentTypeId = shippingMethods[method].type;
    return c.json(shippingOptions(c));
  });
