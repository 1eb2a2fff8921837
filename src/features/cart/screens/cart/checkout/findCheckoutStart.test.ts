/*
 * Checks which screen a checkout starts with, and which address the order gets, against a test
 * shop. The back end is started once and shared, so each test first resets it to a named
 * situation. The tests then call the app's own API functions and, where something happens outside
 * the app, change the back end's state directly.
 */
import { startTestShop } from '@/core/http/testShop';
import { postAddress } from '@/features/checkout/api/addressApi';
import { getCheckoutSummary } from '@/features/checkout/api/checkoutApi';
import { withWalletAddresses, restoreOwnAddresses } from '@/features/checkout/api/orderAddresses';
import { FulfillmentGroup } from '@/features/fulfillment/state/fulfillmentRecords';
import { getCartItems } from '../../../api/getCartItems';
import { removeItem } from '../../../api/lineApi';
import type { FullCartData } from '../../../state/cartRecords';
import { findCheckoutStart } from './findCheckoutStart';

let shop: Awaited<ReturnType<typeof startTestShop>>;
// Starting the shop is asynchronous, so `shop` is assigned here and must not be read while the
// tests are being declared.
beforeAll(async () => {
  shop = await startTestShop();
});
afterAll(() => shop.backEnd.stop());

// Both cases share one body. The second first starts a checkout with the old address and removes a
// line, so the address changes after an earlier checkout instead of before the first one.
test.each(['at the first checkout', 'after the cart was emptied'])(
  'an order gets the address that was changed on another phone, %s',
  async (when) => {
    await shop.reset('member who only has to pay');
    await shop.signIn('marcus.bell@example.com');
    const { customers } = shop.backEnd.state.world;
    const marcus = customers.find(({ firstName }) => firstName === 'Marcus')!;
    if (when === 'after the cart was emptied') {
      await findCheckoutStart((await getCartItems()) as FullCartData, false);
      // Kept so that the cart can be put back in the back end's state after the removal, without
      // the app sending a request for it.
      const parts = marcus.shoppingData.cart;
      await removeItem(parts[0]!.id, FulfillmentGroup.ONLINEORDER);
      marcus.shoppingData.cart = parts;
    }
    // Only these two fields change. `Object.assign` leaves the rest of the address alone, and
    // `toMatchObject` compares just these two.
    const moved = { address1: '1402 Farnam St', postalCode: '68102' };
    Object.assign(marcus.address!, moved);

    // Read after the address has changed, so the checkout starts from what the back end holds now.
    const cart = (await getCartItems()) as FullCartData;
    expect(await findCheckoutStart(cart, false)).toMatchObject({ screen: 'PaymentScreen' });
    expect((await getCheckoutSummary()).checkoutSummary).toMatchObject({ sth: { shippingAddress: moved } });
  },
);

const ofWallet = {
  firstName: 'Robin',
  lastName: 'van Aalst',
  phoneNumber: '4025550142',
  email: 'robin.vanaalst@example.com',
  address1: '1408 Farnam St',
  address2: '',
  city: 'Omaha',
  state: 'NE',
  postalCode: '68102',
};

test('asks for an address when the order only has that of a wallet', async () => {
  await shop.reset('guest ready to check out');
  const cart = (await getCartItems()) as FullCartData;
  // The customer leaves the cart and comes back before the wallet's address has arrived.
  const walletAddresses = withWalletAddresses(cart, () => postAddress(ofWallet, 'shippingBilling'));
  // `walletAddresses` is awaited only after this call. The restore is therefore requested while
  // the wallet's address may still be on its way, which is the overlap under test.
  await restoreOwnAddresses();
  // Shows that the wallet's address was accepted. Without this check, a failed post could also
  // lead to the address screen and the test would prove nothing.
  expect(await walletAddresses).toMatchObject({ isValid: true });
  const cartAfterwards = (await getCartItems()) as FullCartData;
  expect(await findCheckoutStart(cartAfterwards, false)).toMatchObject({ screen: 'AddressScreen' });
});
