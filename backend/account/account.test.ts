import type { OrderReply } from '../../src/features/orders/api/wire';
import type { RewardsActivityLineReply } from '../../src/features/rewards/api/wire';
import { start } from '../start';
import { createTestClient } from '../testClient';

let backEnd: Awaited<ReturnType<typeof start>>;
let client: ReturnType<typeof createTestClient>;
beforeAll(async () => void (backEnd = await start(0)));
beforeEach(() => {
  backEnd.situation('member with a vehicle and a store');
  client = createTestClient(backEnd.url);
});
afterAll(() => backEnd.stop());

const currentUser = '/ecomm/b2c/v1/currentUser';
const address = {
  address1: '9 Elm St',
  address2: '',
  city: 'Lincoln',
  postalCode: '68502',
  state: 'NE',
  phoneNumber: '4025550100',
};

test('a profile change is saved, and fields that it leaves out stay as they are', async () => {
  const change = { addresses: [{ items: address }], firstName: 'Mark', receivePromoAndSpecialEvents: false };
  const changed = await client.call('PATCH', currentUser, change);
  expect(changed.body).toMatchObject({
    firstName: 'Mark',
    lastName: 'Bell',
    phone: '4025550100',
    receivePromoAndSpecialEvents: false,
    addresses: { items: [{ city: 'Lincoln' }] },
  });
  expect((await client.call('GET', currentUser)).body).toEqual(changed.body);
});

test('each invalid field has an error of its own, and nothing is changed', async () => {
  const refused = await client.call('PATCH', currentUser, {
    addresses: [{ items: { ...address, phoneNumber: '12' } }],
    email: 'nobody',
    firstName: 'Mark',
  });
  expect(refused.status).toBe(400);
  expect(
    refused.body.errorDetails.map((detail: Record<string, string>) => detail.errorMessageDefault),
  ).toEqual(['Phone Number must be ten digits', 'Please enter a valid Email address.']);
  const taken = { addresses: [{ items: address }], email: 'Dana.Whitfield@example.com' };
  expect((await client.call('PATCH', currentUser, taken)).status).toBe(400);
  expect((await client.call('GET', currentUser)).body.firstName).toBe('Marcus');
});

test('a new password signs out all other phones', async () => {
  const lost = createTestClient(backEnd.url);
  expect((await lost.call('GET', currentUser)).status).toBe(200);
  await client.call('PATCH', currentUser, { addresses: [{ items: address }], password: 'Wrench-99' });
  expect((await lost.call('GET', currentUser)).status).toBe(401);
  expect((await client.call('GET', currentUser)).status).toBe(200);
});

test('a deleted account is gone', async () => {
  const emails = () => backEnd.state.world.customers.map(({ email }) => email);
  expect((await client.call('DELETE', currentUser)).status).toBe(204);
  expect((await client.call('GET', currentUser)).status).toBe(401);
  expect(emails()).not.toContain('marcus.bell@example.com');
  backEnd.situation('member');
  expect(emails()).toContain('marcus.bell@example.com');
});

test('the rewards balance is the sum of the activity, which lists the same purchases as the order history', async () => {
  const account = (await client.call('GET', `${currentUser}/rewards`)).body;
  const all = `${currentUser}/rewards/${account.loyaltyCardNumber}?fromDate=20200101`;
  const lines: RewardsActivityLineReply[] = (await client.call('GET', all)).body.rewardsActivityLineItems;
  const rewards = lines.reduce((sum, { rewardActivity = 0 }) => sum + rewardActivity, 0);
  expect(account).toMatchObject({ currentNumberOfCredits: '2', rewardBalance: rewards.toFixed(2) });

  const history = `/ecomm/b2c/v2/currentUser/orders?fromDate=20200101`;
  const { orders } = (await client.call('GET', history)).body;
  const purchases = lines.filter(({ orderType }) => orderType !== '-' && !orderType?.includes('Cancelled'));
  expect(
    purchases.map((line) => [
      line.transactionNumber,
      line.transactionDate,
      line.rewardsActivityLineItemDetail,
    ]),
  ).toEqual(
    orders.map((order: OrderReply) => [
      order.orderId,
      order.orderSubmittedDate,
      expect.objectContaining({ qualifyingAmount: order.orderPriceInfo?.totalPrice }),
    ]),
  );
  expect((await fetch(account.speedometerUrl)).status).toBe(200);

  const labels = async (query: string) => {
    const { body } = await client.call('GET', `${currentUser}/rewards/7104820036114528${query}`);
    return body.rewardsActivityLineItems.map(
      (line: Record<string, string>) => `${line.transactionDate!.slice(0, 5)} ${line.orderType}`,
    );
  };
  expect(await labels('?order_type=ONLINEORDER')).toEqual([
    '06/15 Online - Ship to Home',
    '05/25 Online - Ship to Home',
    '04/17 Online - Cancelled Order',
    '04/16 Online - Ship to Home',
  ]);
  expect(await labels('?fromDate=20260101&toDate=20260215')).toEqual(['02/15 In Store Purchase']);
  expect((await client.call('GET', `${currentUser}/rewards/1`)).status).toBe(404);
});
