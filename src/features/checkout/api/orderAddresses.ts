import { customerAddressInfo, customerInfoSelector } from '@/core/session/userSlice';
import { guardCustomer } from '@/core/session/guardCustomer';
import { getState } from '@/core/store/storeAccess';
import { createQueue } from '@/core/createQueue';
import { getCartItems } from '@/features/cart/api/getCartItems';
import type { FullCartData } from '@/features/cart/state/cartRecords';
import {
  type AddressActionType,
  addressIsAvailable,
  type CheckoutAddress,
  applyProfileChange,
  isSameAddress,
  sanitizeAddressData,
  toOwnAddress,
} from '../state/addresses';
import type { CheckoutSummary } from '../state/checkoutRecords';
import { type OrderAddresses, ownAddresses } from '../state/ownAddresses';
import { getPendingOrder } from '../state/pendingOrder';
import { postAddress } from './addressApi';

/** The address in the customer's profile. */
export const getHomeAddress = (): CheckoutAddress =>
  toOwnAddress(customerAddressInfo(getState()), customerInfoSelector(getState()));

const isSame = (a: CheckoutAddress, b: CheckoutAddress) => JSON.stringify(a) === JSON.stringify(b);

export type OrderWithAddresses = Pick<FullCartData, 'sthShippingAddress' | 'billingAddress'>;

/** The addresses that the open order has now, from the customer or from a wallet. */
export const getAddresses = (order: OrderWithAddresses): OrderAddresses => ({
  shipping: sanitizeAddressData(order.sthShippingAddress ?? {}),
  billing: sanitizeAddressData(order.billingAddress ?? {}),
});

/** The addresses that the customer gave the open order, even while it has those of a wallet. */
export const getOwnAddresses = (order: OrderWithAddresses): OrderAddresses =>
  ownAddresses.getLoaded() ?? getAddresses(order);

/**
 * Shows the customer's own billing address, if known, in place of a wallet's. A wallet's address is only for payments
 * with that wallet.
 */
export function withOwnBillingAddress(order: CheckoutSummary): CheckoutSummary {
  const { billing } = getOwnAddresses({ billingAddress: order.billing });
  const ownBilling = [billing, getHomeAddress()].find(addressIsAvailable);
  return ownBilling && !isSameAddress(ownBilling, sanitizeAddressData(order.billing))
    ? { ...order, billing: ownBilling }
    : order;
}

const enqueue = createQueue();

/**
 * Saves the customer's own addresses, then runs `send`, which gives the order those of a wallet. `restoreOwnAddresses`
 * waits in the same queue, so that no address of the wallet arrives after it.
 */
export const withWalletAddresses = <Result>(
  order: OrderWithAddresses,
  send: () => Promise<Result>,
): Promise<Result> =>
  enqueue(async () => {
    // Addresses that are already saved stay, because the order may still have those of an earlier wallet payment.
    if (!(await ownAddresses.load())) await ownAddresses.save(getAddresses(order));
    return send();
  });

/** Call this when the customer has changed an address, so that `restoreOwnAddresses` doesn't undo it. */
export const updateOwnAddresses = (address: CheckoutAddress, actionType: AddressActionType): Promise<void> =>
  enqueue(async () => {
    const savedAddresses = await ownAddresses.load();
    if (!savedAddresses) return;
    await ownAddresses.save({
      shipping: actionType === 'billing' ? savedAddresses.shipping : address,
      billing: actionType === 'shipping' ? savedAddresses.billing : address,
    });
  });

/** Sends the addresses that differ. Resolves to whether the order has both of them now. */
async function sendAddresses(newAddresses: OrderAddresses, current: OrderAddresses): Promise<boolean> {
  let hasAll = true;
  let isChanged = false;
  for (const actionType of ['shipping', 'billing'] as const) {
    const address = newAddresses[actionType];
    if (addressIsAvailable(address) && isSame(address, current[actionType])) continue;
    const isSaved = addressIsAvailable(address) && (await postAddress(address, actionType)).isValid;
    hasAll &&= isSaved;
    isChanged ||= isSaved;
  }
  if (isChanged) await getCartItems();
  return hasAll;
}

/** The addresses of the open order, which are empty if the cart is. Undefined if the cart can't be read. */
async function readAddresses() {
  const cart = await getCartItems();
  if (cart && 'failed' in cart) return undefined;
  const isEmpty = !cart?.count;
  return { ...getAddresses(isEmpty ? {} : cart), isEmpty };
}

/**
 * Gives the open order the customer's own addresses again, after a wallet has changed them. Also call this after a
 * profile change, with the old address of the profile as `before`. An address that the customer never gave is filled in
 * from the profile. If this fails, the next checkout tries again.
 */
export const restoreOwnAddresses = (before = getHomeAddress()): Promise<void> =>
  enqueue(async () => {
    const home = getHomeAddress();
    const saved = await ownAddresses.load();
    if (!saved && isSame(before, home)) return;
    const customer = guardCustomer();
    const current = await readAddresses();
    if (customer.hasChanged()) return;
    // If the cart is empty, another phone has bought or cleared it, and the saved addresses are outdated. The next
    // order may still have the wallet's addresses, so it gets the one from the profile.
    const addresses = current?.isEmpty ? saved && current : (saved ?? current);
    if (!addresses) return;
    // The cart omits an address that it doesn't need now, but the order keeps it. So a missing one is set, too.
    const update = (address: CheckoutAddress) =>
      addressIsAvailable(address) ? applyProfileChange(address, before, home) : home;
    const updatedAddresses = { shipping: update(addresses.shipping), billing: update(addresses.billing) };
    await ownAddresses.save(updatedAddresses);
    // A pending order keeps the addresses that the customer saw, and is looked up by its billing email.
    if (!current || (await getPendingOrder())) return;
    if ((await sendAddresses(updatedAddresses, current)) && !customer.hasChanged())
      await ownAddresses.clear();
  });

/** Call this when the order is placed. The next order has addresses of its own. */
export const forgetOwnAddresses = (): Promise<void> => enqueue(ownAddresses.clear);
