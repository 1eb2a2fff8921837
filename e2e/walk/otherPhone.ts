import { issueToken } from '../../backend/cardProcessor/cards';
import { createTestClient } from '../../backend/testClient';
import { availableQuantity } from '../../backend/catalogue/fulfillmentOptions';
import { deliveryTypes } from '../../backend/world/deliveryTypes';
import type { Belongings } from '../../backend/world/types';
import type { Shop } from '../shop';
import type { Draw } from './steps';

/** The same customer on another phone, which calls the back end as the app does. */
export function createOtherPhone({ backEnd }: Shop, belongings: Belongings) {
  const { call } = createTestClient(backEnd.url);
  const { state } = backEnd;
  const line = (draw: Draw) => (belongings.cart.length > 0 ? draw('line', belongings.cart) : undefined);
  /** What it has bought. */
  const orderIds = new Set<string>();

  const acts = {
    'adds a part': (draw: Draw) => {
      const type = draw('type', [deliveryTypes.pickup, deliveryTypes.home, deliveryTypes.sameDay]);
      const store = state.world.stores.find(({ storeNumber }) => storeNumber === belongings.storeNumber);
      const universal = state.world.products.filter(
        (one) => !one.fits && availableQuantity(one, store, type) > 0,
      );
      const { sku } = draw('part', universal);
      return call('POST', '/ecomm/b2c/order/v4/item', { skuId: sku, quantity: 1, fulfillmentTypeId: type });
    },
    'changes a line': (draw: Draw) => {
      const { sku, quantity = 0, fulfillmentTypeId } = line(draw) ?? {};
      const change = {
        skuId: sku ?? '',
        quantity: draw('quantity', [quantity + 1, quantity + 2, Math.max(0, quantity - 1), 0]),
        fulfillmentTypeId: draw('type', [
          fulfillmentTypeId,
          fulfillmentTypeId,
          ...Object.values(deliveryTypes),
        ]),
      };
      return call('PATCH', '/ecomm/b2c/order/v4/item', change);
    },
    'chooses a store': (draw: Draw) =>
      call('POST', '/ecomm/b2c/v1/store/preferredStore', {
        storeNumber: draw('store', ['2107', '2115', '2127']),
      }),
    'chooses a vehicle': async (draw: Draw) => {
      belongings.preferredVehicleId = draw('vehicle', belongings.garage).vehicleId;
    },
    'chooses a promo code': (draw: Draw) =>
      call('POST', '/ecomm/b2c/v1/coupons/claimCoupon', { promotionId: draw('code', ['SAVE15', 'TAKE20']) }),
    'has it sent elsewhere': (draw: Draw) =>
      call('PATCH', '/ecomm/b2c/v1/order/address', {
        ...belongings.checkout?.billingAddress,
        actionType: 'shipping',
        address1: draw('street', ['1402 Farnam St', '1408 Farnam St']),
        postalCode: '68102',
      }),
    'buys it all': async () => {
      const { body } = await call('POST', '/ecomm/b2c/order/v3/commit', {
        paymentType: 'CREDITCARD',
        paymentMethod: 'VISA',
        paymentRefToken: issueToken(state, { lastDigits: '4444' }),
      });
      for (const { orderId } of (body?.orders ?? []) as { orderId: string }[]) orderIds.add(orderId);
      return body;
    },
  };

  return {
    orderIds,
    async act(draw: Draw) {
      const names = Object.keys(acts) as (keyof typeof acts)[];
      const name = draw<keyof typeof acts>('act', [...names, 'adds a part', 'adds a part', 'changes a line']);
      await acts[name](draw);
      return name;
    },
  };
}
