import { startShop } from '@/core/http/testShop';
import { getCartItems } from '@/features/cart/api/cartApi';
import type { FullCartData } from '@/features/cart/state/cartRecords';
import { getCheckoutSummary } from '@/features/checkout/api';
import { findCheckoutStart } from './findCheckoutStart';

let shop: Awaited<ReturnType<typeof startShop>>;
beforeAll(async () => {
  shop = await startShop();
});
afterAll(() => shop.backEnd.stop());

test('an order goes to where its customer lives by now, though another phone was told', async () => {
  await shop.reset('member who only has to pay');
  await shop.signIn('marcus.bell@example.com');
  const { customers } = shop.backEnd.state.world;
  const moved = { address1: '1402 Farnam St', postalCode: '68102' };
  Object.assign(customers.find(({ firstName }) => firstName === 'Marcus')!.address!, moved);

  const cart = (await getCartItems()) as FullCartData;
  expect(await findCheckoutStart(cart, false)).toMatchObject({ screen: 'PaymentScreen' });
  expect((await getCheckoutSummary()).checkoutSummary).toMatchObject({ sth: { shippingAddress: moved } });
});
