import { customerAddressInfo, customerInfoSelector } from '@/core/session/userSlice';
import { watchSession } from '@/core/session/watchSession';
import { getState } from '@/core/store/storeAccess';
import { getCartItems } from '@/features/cart/api/cartApi';
import type { FullCartData } from '@/features/cart/state/cartRecords';
import { addressIsAvailable } from '../state/addressIsAvailable';
import { followCustomer } from '../state/followCustomer';
import { type AddressValues, sanitizeAddressData } from '../state/sanitizeAddressData';
import { postAddress } from './checkoutApi';

/** The customer's own address, as an order takes it. */
export function getOwnAddress(): AddressValues {
  const home = customerAddressInfo(getState());
  const { firstName, lastName, phoneNumber, email } = customerInfoSelector(getState());
  return sanitizeAddressData({
    ...home,
    firstName: home.firstName || firstName,
    lastName: home.lastName || lastName,
    phoneNumber: home.phoneNumber || phoneNumber,
    email,
  });
}

const isSame = (one: AddressValues, other: AddressValues) => JSON.stringify(one) === JSON.stringify(other);

const getAddresses = (cart: FullCartData) => ({
  shipping: sanitizeAddressData(cart.sthShippingAddress ?? {}),
  billing: sanitizeAddressData(cart.billingAddress ?? {}),
});

/** Gives the open order other addresses than it has. */
async function changeAddresses(
  change: (address: AddressValues, actionType: 'shipping' | 'billing') => AddressValues,
): Promise<void> {
  const session = watchSession();
  const cart = await getCartItems();
  // Without a part there is no order yet.
  if (!cart || 'failed' in cart || cart.count === 0) return;
  const addresses = getAddresses(cart);
  for (const actionType of ['shipping', 'billing'] as const) {
    const given = addresses[actionType];
    const wanted = change(given, actionType);
    if (addressIsAvailable(wanted) && !isSame(given, wanted) && !session.isOver())
      await postAddress(wanted, actionType);
  }
  if (!session.isOver()) await getCartItems();
}

/**
 * The open order keeps the address that it got at the first look at the checkout. Once the customer has changed their
 * profile, it would still go to where they lived `before`, and its e-mail to an address that they have given up.
 */
export async function takeOrderAlong(before: AddressValues): Promise<void> {
  const now = getOwnAddress();
  if (isSame(before, now)) return;
  // The cart shows no address that it has no part for, though the order keeps it for the next one.
  await changeAddresses((given) => (addressIsAvailable(given) ? followCustomer(given, before, now) : now));
}

/**
 * A wallet's addresses are only for what the wallet pays. Whoever hasn't ordered with it goes on with those that the cart
 * had `before`, or else with their own. What they have typed since `paying`, as the cart was then, stays.
 */
export async function leaveWallet(
  before: FullCartData,
  paying: ReturnType<typeof getCartItems>,
): Promise<void> {
  const former = getAddresses(before);
  const cart = await paying;
  if (!cart || 'failed' in cart) return;
  const ofWallet = getAddresses(cart);
  await changeAddresses((given, actionType) => {
    if (!addressIsAvailable(given) || !isSame(given, ofWallet[actionType])) return given;
    return addressIsAvailable(former[actionType]) ? former[actionType] : getOwnAddress();
  });
}
