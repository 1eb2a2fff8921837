import { settle, startTestShop } from '@/core/http/testShop';
import { changeProfile } from '@/core/session/accountThunks';
import { store } from '@/core/store/store';
import { updateCartObject } from '@/features/cart/state/cartSlice';
import { getCheckoutSummary } from './checkoutApi';
import { postAddress } from './addressApi';
import { getHomeAddress, withWalletAddresses, restoreOwnAddresses } from './orderAddresses';
import { addAttempt, removeAttempt } from '../state/pendingOrder';

let shop: Awaited<ReturnType<typeof startTestShop>>;
beforeAll(async () => {
  shop = await startTestShop();
});
afterAll(() => shop.backEnd.stop());

test('a profile change updates the addresses of the open order, but not an address typed for this order', async () => {
  await shop.reset('member who only has to pay');
  await shop.signIn('marcus.bell@example.com');
  const change = async (profile: Parameters<typeof changeProfile>[0]) => {
    const before = getHomeAddress();
    await settle(store.dispatch(changeProfile(profile)));
    await restoreOwnAddresses(before);
    return (await getCheckoutSummary()).checkoutSummary;
  };
  await postAddress(getHomeAddress(), 'shippingBilling');

  const moved = { address1: '1402 Farnam St', postalCode: '68102' };
  expect(await change({ address: moved })).toMatchObject({ sth: { shippingAddress: moved }, billing: moved });

  const friend = { ...getHomeAddress(), firstName: 'Ann', address1: '1410 Farnam St' };
  await postAddress(friend, 'shipping');
  store.dispatch(updateCartObject({ cartCount: 0 })); // as if another phone had filled the cart since
  const info = { phoneNumber: '4025550111', email: 'marcus@example.com' };
  expect(await change({ info, address: { address1: '1816 N 49th Ave', postalCode: '68104' } })).toMatchObject(
    {
      sth: { shippingAddress: { firstName: 'Ann', address1: '1410 Farnam St', phoneNumber: '4025550111' } },
      billing: { ...info, address1: '1816 N 49th Ave' },
    },
  );
});

test('the customer’s addresses replace those of a wallet again, even if the first try fails', async () => {
  await shop.reset('member who only has to pay');
  await shop.signIn('marcus.bell@example.com');
  const home = getHomeAddress();
  await withWalletAddresses({ sthShippingAddress: home, billingAddress: home }, () =>
    postAddress({ ...home, address1: '1408 Farnam St' }, 'shippingBilling'),
  );
  shop.backEnd.reply({ path: '/ecomm/b2c/order/v4/details', status: 500 });
  await settle(restoreOwnAddresses());
  shop.backEnd.clearReplies();
  await settle(restoreOwnAddresses());
  const homeStreet = { address1: home.address1 };
  const { checkoutSummary } = await getCheckoutSummary();
  expect(checkoutSummary).toMatchObject({ sth: { shippingAddress: homeStreet }, billing: homeStreet });
});

test('a wallet that answers after another phone has bought the cart doesn’t change the next order’s addresses', async () => {
  await shop.reset('member who only has to pay');
  await shop.signIn('marcus.bell@example.com');
  const home = getHomeAddress();
  const marcus = shop.backEnd.state.world.customers.find(({ firstName }) => firstName === 'Marcus')!;
  const parts = marcus.shoppingData.cart;
  marcus.shoppingData.cart = [];
  await withWalletAddresses({ sthShippingAddress: home, billingAddress: home }, () =>
    postAddress({ ...home, address1: '1408 Farnam St' }, 'shippingBilling'),
  );
  await restoreOwnAddresses();
  marcus.shoppingData.cart = parts;
  const homeStreet = { address1: home.address1 };
  const { checkoutSummary } = await getCheckoutSummary();
  expect(checkoutSummary).toMatchObject({ sth: { shippingAddress: homeStreet }, billing: homeStreet });
});

test('a pending order keeps the addresses that the customer saw', async () => {
  await shop.reset('member who only has to pay');
  await shop.signIn('marcus.bell@example.com');
  const home = getHomeAddress();
  const wallets = { address1: '1408 Farnam St' };
  await withWalletAddresses({ sthShippingAddress: home, billingAddress: home }, () =>
    postAddress({ ...home, ...wallets }, 'shippingBilling'),
  );
  const getAddressed = async () => (await getCheckoutSummary()).checkoutSummary!;
  const press = await addAttempt(await getAddressed());
  await settle(restoreOwnAddresses());
  expect(await getAddressed()).toMatchObject({ sth: { shippingAddress: wallets }, billing: wallets });
  await removeAttempt(press);
  await settle(restoreOwnAddresses());
  const homeStreet = { address1: home.address1 };
  expect(await getAddressed()).toMatchObject({ sth: { shippingAddress: homeStreet }, billing: homeStreet });
});
