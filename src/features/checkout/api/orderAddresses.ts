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

/** The customer's own address, as an order takes it. */
export const getHomeAddress = (): CheckoutAddress =>
  toOwnAddress(customerAddressInfo(getState()), customerInfoSelector(getState()));

const isSame = (one: CheckoutAddress, other: CheckoutAddress) =>
  JSON.stringify(one) === JSON.stringify(other);

export type OrderWithAddresses = Pick<FullCartData, 'sthShippingAddress' | 'billingAddress'>;

/** What the open order has, whoever gave it. */
export const getAddresses = (order: OrderWithAddresses): OrderAddresses => ({
  shipping: sanitizeAddressData(order.sthShippingAddress ?? {}),
  billing: sanitizeAddressData(order.billingAddress ?? {}),
});

/** What the customer has given the open order, though it may have a wallet's addresses. */
export const getOwnAddresses = (order: OrderWithAddresses): OrderAddresses =>
  ownAddresses.peek() ?? getAddresses(order);

/** The order with the bill of its customer, if anybody knows that. A wallet's is only for what the wallet pays. */
export function withOwnBillingAddress(order: CheckoutSummary): CheckoutSummary {
  const { billing } = getOwnAddresses({ billingAddress: order.billing });
  const own = [billing, getHomeAddress()].find(addressIsAvailable);
  return own && !isSameAddress(own, sanitizeAddressData(order.billing)) ? { ...order, billing: own } : order;
}

const enqueue = createQueue();

/**
 * In here a wallet gives the order its addresses, which are only for what the wallet pays. Whoever goes on otherwise
 * meanwhile waits until all of them have arrived: none may come after the order has its own again.
 */
export const withWalletAddresses = <Result>(
  order: OrderWithAddresses,
  give: () => Promise<Result>,
): Promise<Result> =>
  enqueue(async () => {
    // When a wallet is asked again, the order may still have those of the last one.
    if (!(await ownAddresses.recall())) await ownAddresses.keep(getAddresses(order));
    return give();
  });

/** To be called when the customer has given the order an address themselves. */
export const updateOwnAddresses = (address: CheckoutAddress, actionType: AddressActionType): Promise<void> =>
  enqueue(async () => {
    const own = await ownAddresses.recall();
    if (!own) return;
    await ownAddresses.keep({
      shipping: actionType === 'billing' ? own.shipping : address,
      billing: actionType === 'shipping' ? own.billing : address,
    });
  });

/** Resolves to whether the order has all of them now. */
async function sendAddresses(wanted: OrderAddresses, given: OrderAddresses): Promise<boolean> {
  let hasAll = true;
  let isChanged = false;
  for (const actionType of ['shipping', 'billing'] as const) {
    const address = wanted[actionType];
    if (addressIsAvailable(address) && isSame(address, given[actionType])) continue;
    const isGiven = addressIsAvailable(address) && (await postAddress(address, actionType)).isValid;
    hasAll &&= isGiven;
    isChanged ||= isGiven;
  }
  if (isChanged) await getCartItems();
  return hasAll;
}

/** Those of the open order as it is now, which shows none while it is empty. Nothing if that can't be read. */
async function readAddresses() {
  const cart = await getCartItems();
  if (cart && 'failed' in cart) return undefined;
  const isEmpty = !cart?.count;
  return { ...getAddresses(isEmpty ? {} : cart), isEmpty };
}

/**
 * Gives the open order its customer's own addresses: those that they have given it, or else where they live. A wallet may
 * have given it others, and it would go to where they lived `before` they changed their profile. What has failed is tried
 * again before the next checkout.
 */
export const restoreOwnAddresses = (before = getHomeAddress()): Promise<void> =>
  enqueue(async () => {
    const home = getHomeAddress();
    const kept = await ownAddresses.recall();
    if (!kept && isSame(before, home)) return;
    const customer = guardCustomer();
    const given = await readAddresses();
    if (customer.hasChanged()) return;
    // Another phone has bought the cart, or emptied it, and the next order may have got the wallet's addresses.
    const known = given?.isEmpty ? kept && given : (kept ?? given);
    if (!known) return;
    // The cart shows no address that it has no part for, though the order keeps it for the next one.
    const follow = (address: CheckoutAddress) =>
      addressIsAvailable(address) ? applyProfileChange(address, before, home) : home;
    const own = { shipping: follow(known.shipping), billing: follow(known.billing) };
    await ownAddresses.keep(own);
    // One that may be on its way goes where its customer has seen, and is looked up by the e-mail of its bill.
    if (!given || (await getPendingOrder())) return;
    if ((await sendAddresses(own, given)) && !customer.hasChanged()) await ownAddresses.forget();
  });

/** To be called once the order is placed: the next one goes where its own customer says. */
export const forgetOwnAddresses = (): Promise<void> => enqueue(ownAddresses.forget);
