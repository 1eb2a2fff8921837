/*
 * Runs the order and warranty calls against a test shop that starts once for the file and is reset
 * to the same member, vehicle and store before each test. The tests either change the orders in
 * the back end or set the answer for one path, then check what the API functions make of it.
 */
import { startTestShop } from '@/core/http/testShop';
import { filterOrderStatus } from '../state/orderFilters';
import type { OrderDetails } from '../state/orderRecords';
import { getAllWarranties } from './getAllWarranties';
import {
  cancelOrder,
  cancelShippingGroup,
  getTrackOrderDetails,
  getUserOrderDetails,
  getUserOrders,
  getUserOrdersV3,
} from './ordersApi';

let shop: Awaited<ReturnType<typeof startTestShop>>;
beforeAll(async () => {
  shop = await startTestShop();
});
afterAll(() => shop.backEnd.stop());
beforeEach(() => shop.reset('member with a vehicle and a store'));

/**
 * The type, date and store matter just for in-store purchases. For other orders,
 * `getUserOrderDetails` sends the number alone.
 */
const reload = ({ orderId, orderType, transactionDate, storeNumber }: OrderDetails) =>
  getUserOrderDetails(orderId, orderType, transactionDate, storeNumber);

test('a shipment can be cancelled until it has shipped', async () => {
  const { orders } = await getUserOrdersV3({ orderStatus: 'INPROGRESS' });
  const order = orders.find(({ shipmentGroups }) => shipmentGroups.length === 2)!;
  // Loads the order afresh on each call, because `order` keeps the states it had when the list was
  // read.
  const states = async () =>
    (await reload(order))?.shipmentGroups.map(({ shipmentStatusDescription: state }) => state);

  expect(await cancelShippingGroup(order.orderId, order.shipmentGroups[0]!.shipmentId)).toBe(true);
  expect(await states()).toEqual(['CANCELLED', 'PROCESSING']);
  // The cancelled shipment stays cancelled when the order moves on, as the last check shows.
  shop.backEnd.moveOrder(order.orderId, 'SHIPPED');
  expect(await cancelOrder(order.orderId)).toBe(false);
  expect(await states()).toEqual(['CANCELLED', 'SHIPPED']);
});

test('the order history is filtered by status, purchase type and date', async () => {
  const { orders, profileOrderYearsList: years } = await getUserOrdersV3({ orderStatus: '' });
  expect(years.length).toBeGreaterThan(2);
  const cancelled = await getUserOrdersV3({ orderStatus: 'CANCELLED' });
  // The filter in the app must pick the same orders as the back end. The length check below keeps
  // two empty lists from passing as equal.
  expect(filterOrderStatus(orders, 'CANCELLED')).toEqual(cancelled.orders);
  expect(cancelled.orders).toHaveLength(1);

  const recent = await getUserOrders({});
  expect(recent.orders.length).toBeLessThan(orders.length);
  const { orders: returns } = await getUserOrders({ order_type: 'RETURN' });
  expect(returns.map(({ orderStatusDescription }) => orderStatusDescription)).toEqual(['RETURN']);
});

const guestOrderId = '80200111';
const guestEmail = 'Jordan.Lee@example.com';

test('customers can’t read or cancel the orders of others', async () => {
  expect(await cancelOrder(guestOrderId)).toBe(false);
  // The number is right but the email isn't. That counts as a rejection, so `mayExist` is false.
  // The same number with its own email is found below.
  expect(await getTrackOrderDetails('marcus.bell@example.com', guestOrderId)).toEqual({
    error: true,
    mayExist: false,
  });
  expect(await getTrackOrderDetails(guestEmail, guestOrderId)).toMatchObject({
    orderId: guestOrderId,
  });
});

test.each([{ status: 500 }, { body: {} }])('after %j, the order may still exist', async (answer) => {
  // A 500 fails the request itself. The empty body arrives, but has neither an order number nor a
  // transaction number, so `required` throws in `readOrder`. Neither counts as a rejection, so
  // `mayExist` stays true.
  shop.backEnd.reply({ path: '/ecomm/b2c/v1/order/lookup', ...answer });
  expect(await getTrackOrderDetails(guestEmail, guestOrderId)).toEqual({
    error: true,
    mayExist: true,
  });
});

test('a warranty without an item or status is listed, and one past its last day is expired', async () => {
  // The term ended in 2020, which outweighs the status 'ACTIVE' of the second warranty. The third
  // has no terms and is left out, so three warranties give two results.
  const warrantyTerms = { duration: 'P12M', expirationTimestamp: '1/1/2020 11:59:59 PM' };
  const body = {
    warranties: [
      { warrantyTerms, status: null },
      { warrantyTerms, status: 'ACTIVE' },
      { warrantyTerms: null, status: 'ACTIVE' },
    ],
  };
  shop.backEnd.reply({ path: '/ecomm/b2c/v1/customers/warranties', body });
  expect(await getAllWarranties()).toMatchObject([
    { status: 'EXPIRED', purchasedItem: { itemName: 'Part', partNumber: '' } },
    { status: 'EXPIRED' },
  ]);
});
