/*
 * Runs the sync of delivery methods against the test shop's back end. The same cart is verified
 * before and after the sync, so the test shows that the sync alone turns a rejected order into an
 * accepted one.
 */
import { startTestShop } from '@/core/http/testShop';
import { allProducts } from '../../../../../../backend/world/catalogue/products';
import { stockNextDay, stockOnline } from '../../../../../../backend/world/catalogue/stock';
import { getCartItems } from '../../../api/getCartItems';
import { verifyCartOrder } from '../../../api/verifyCartOrder';
import { syncDeliveryMethods } from './syncDeliveryMethods';

let shop: Awaited<ReturnType<typeof startTestShop>>;
beforeAll(async () => {
  shop = await startTestShop();
});
afterAll(() => shop.backEnd.stop());

test('a line that has become too large for next day is changed to home delivery, as the cart shows it', async () => {
  await shop.reset('guest with a vehicle and a store');
  const part = allProducts().find((one) => stockNextDay(one) > 0 && stockOnline(one) > 20)!;
  // With a next-day stock of 5, the line asks for 6: too many for next day, but within the online
  // stock of more than 20.
  shop.backEnd.state.visitor.shoppingData!.cart.push({
    id: '1',
    sku: part.sku,
    quantity: stockNextDay(part) + 1,
    fulfillmentTypeId: 107,
  });

  // The sync takes its lines from the store, so the cart has to be read first.
  await getCartItems();
  expect(await verifyCartOrder()).toMatchObject({ hasErrors: true });
  await syncDeliveryMethods();
  expect(await verifyCartOrder()).toMatchObject({ hasErrors: false });
});
