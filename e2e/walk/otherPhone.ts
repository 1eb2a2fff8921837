/*
 * Plays a second device of the same customer by sending requests straight to the back end. Each
 * call of act picks one action at random, waits for it and returns its name for the log. All
 * choices go through the caller's choose function, so the seed of the walk decides them. The
 * shopping data is the object passed in, read anew for each action, so choices follow changes made
 * meanwhile.
 */
import { issueToken } from '../../backend/cardProcessor/cards';
import { createTestClient } from '../../backend/testClient';
import { availableQuantity } from '../../backend/catalogue/fulfillmentOptions';
import { deliveryTypes } from '../../backend/world/deliveryTypes';
import type { ShoppingData } from '../../backend/world/types';
import type { Shop } from '../shop';
import type { Choose } from './steps';

/** The customer's second phone. It only sends the requests of the app, without the app itself. */
export function createOtherPhone({ backEnd }: Shop, shoppingData: ShoppingData) {
  const { call } = createTestClient(backEnd.url);
  const { state } = backEnd;
  const chooseLine = (choose: Choose) =>
    shoppingData.cart.length > 0 ? choose('line', shoppingData.cart) : undefined;
  /** The orders that this phone has placed. */
  const orderIds = new Set<string>();

  const actions = {
    'adds a part': (choose: Choose) => {
      // The walk derives each choice from its seed, the step and this label, so renaming a label
      // changes what a given seed does.
      const type = choose('type', [deliveryTypes.pickup, deliveryTypes.home, deliveryTypes.sameDay]);
      const store = state.world.stores.find(({ storeNumber }) => storeNumber === shoppingData.storeNumber);
      // Only parts that fit without a vehicle and are available for the chosen type at the current
      // store qualify.
      const universal = state.world.products.filter(
        (product) => !product.fits && availableQuantity(product, store, type) > 0,
      );
      const { sku } = choose('part', universal);
      return call('POST', '/ecomm/b2c/order/v4/item', { skuId: sku, quantity: 1, fulfillmentTypeId: type });
    },
    'changes a line': (choose: Choose) => {
      const { sku, quantity = 0, fulfillmentTypeId } = chooseLine(choose) ?? {};
      // A quantity of 3 offers 4, 5, 2 and 0, and a quantity of 1 offers 2, 3, 0 and 0. An empty
      // cart still sends a request, with an empty SKU. The current type is listed twice more, so
      // that it often stays the same.
      const change = {
        skuId: sku ?? '',
        quantity: choose('quantity', [quantity + 1, quantity + 2, Math.max(0, quantity - 1), 0]),
        fulfillmentTypeId: choose('type', [
          fulfillmentTypeId,
          fulfillmentTypeId,
          ...Object.values(deliveryTypes),
        ]),
      };
      return call('PATCH', '/ecomm/b2c/order/v4/item', change);
    },
    'chooses a store': (choose: Choose) =>
      call('POST', '/ecomm/b2c/v1/store/preferredStore', {
        storeNumber: choose('store', ['2107', '2115', '2127']),
      }),
    'chooses a vehicle': async (choose: Choose) => {
      // Writes to the shared data directly instead of sending a request.
      shoppingData.preferredVehicleId = choose('vehicle', shoppingData.garage).vehicleId;
    },
    'chooses a promo code': (choose: Choose) =>
      call('POST', '/ecomm/b2c/v1/coupons/claimCoupon', {
        promotionId: choose('code', ['SAVE15', 'TAKE20']),
      }),
    'changes the delivery address': (choose: Choose) =>
      call('PATCH', '/ecomm/b2c/v1/order/address', {
        ...shoppingData.checkout?.billingAddress,
        actionType: 'shipping',
        address1: choose('street', ['1402 Farnam St', '1408 Farnam St']),
        postalCode: '68102',
      }),
    'buys the cart': async () => {
      const { body } = await call('POST', '/ecomm/b2c/order/v3/commit', {
        paymentType: 'CREDITCARD',
        paymentMethod: 'VISA',
        paymentRefToken: issueToken(state, { lastDigits: '4444' }),
      });
      // An answer without orders adds no ids. The order checker holds this same set, so it must be
      // extended in place, not replaced.
      for (const { orderId } of (body?.orders ?? []) as { orderId: string }[]) orderIds.add(orderId);
      return body;
    },
  };

  return {
    orderIds,
    async act(choose: Choose) {
      const names = Object.keys(actions) as (keyof typeof actions)[];
      // The seven actions plus three repeats make ten entries: adding a part has three of them,
      // changing a line two.
      const name = choose<keyof typeof actions>('action', [
        ...names,
        'adds a part',
        'adds a part',
        'changes a line',
      ]);
      await actions[name](choose);
      return name;
    },
  };
}
