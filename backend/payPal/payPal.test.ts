import { start } from '../start';
import { createTestClient } from '../testClient';

let backEnd: Awaited<ReturnType<typeof start>>;
beforeAll(async () => {
  backEnd = await start(0);
});
afterAll(() => backEnd.stop());

const post = async (url: string, body: string) =>
  fetch(url, { method: 'POST', body, headers: { 'Content-Type': 'application/x-www-form-urlencoded' } });

test.each([
  ['approved', false],
  ['canceled', true],
  [undefined, true],
])('after the answer %s on PayPal’s page, the payment is canceled: %s', async (answer, canceled) => {
  backEnd.situation('member with a full cart');
  const { call } = createTestClient(backEnd.url);
  const { body: lookup } = await call('POST', '/ecomm/b2c/v1/order/paypal/lookup', {});
  const { requestUrl } = await (await post(lookup.acsURL, `MD=&PaReq=${lookup.payload}`)).json();
  expect((await fetch(backEnd.origins.payPal + requestUrl)).status).toBe(200);
  if (answer) await post(`${backEnd.origins.payPal}/answer`, `payload=${lookup.payload}&answer=${answer}`);
  const { orderId, payload } = lookup;
  expect(
    (
      await call('POST', '/ecomm/b2c/v1/order/paypal/authenticate', {
        orderId,
        payload,
        isCheckoutPageCall: true,
      })
    ).body,
  ).toEqual({
    canceled,
    errorCode: '0',
  });
});
