import { customerAddressInfo, customerInfoSelector } from '@/core/session/userSlice';
import { watchSession } from '@/core/session/watchSession';
import { getState } from '@/core/store/storeAccess';
import { getCartItems } from '@/features/cart/api/cartApi';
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

/**
 * The open order keeps the address that it got at the first look at the checkout. Once the customer has changed their
 * profile, it would still go to where they lived `before`, and its e-mail to an address that they have given up.
 */
export async function takeOrderAlong(before: AddressValues): Promise<void> {
  const now = getOwnAddress();
  const isSame = (one: AddressValues, other: AddressValues) => JSON.stringify(one) === JSON.stringify(other);
  if (isSame(before, now)) return;
  const session = watchSession();
  const cart = await getCartItems();
  if (cart && 'failed' in cart) return;
  const addresses = [
    ['shipping', cart?.sthShippingAddress],
    ['billing', cart?.billingAddress],
  ] as const;
  for (const [actionType, address] of addresses) {
    const given = sanitizeAddressData(address ?? {});
    // The cart shows no address that it has no part for, though the order keeps it for the next one.
    const followed = addressIsAvailable(given) ? followCustomer(given, before, now) : now;
    if (addressIsAvailable(followed) && !isSame(given, followed) && !session.isOver())
      await postAddress(followed, actionType);
  }
  if (!session.isOver()) await getCartItems();
}
