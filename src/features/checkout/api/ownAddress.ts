import { customerAddressInfo, customerInfoSelector } from '@/core/session/userSlice';
import { watchSession } from '@/core/session/watchSession';
import { getState } from '@/core/store/storeAccess';
import { takeTurns } from '@/core/takeTurns';
import { getCartItems } from '@/features/cart/api/cartApi';
import type { FullCartData } from '@/features/cart/state/cartRecords';
import { addressIsAvailable } from '../state/addressIsAvailable';
import type { CheckoutAddress } from '../state/checkoutRecords';
import { followCustomer } from '../state/followCustomer';
import { sanitizeAddressData, toOwnAddress } from '../state/sanitizeAddressData';
import { type OrderAddresses, type WalletVisit, walletVisit } from '../state/walletVisit';
import { postAddress } from './addressApi';

/** The customer's own address, as an order takes it. */
export const getOwnAddress = (): CheckoutAddress =>
  toOwnAddress(customerAddressInfo(getState()), customerInfoSelector(getState()));

const isSame = (one: CheckoutAddress, other: CheckoutAddress) =>
  JSON.stringify(one) === JSON.stringify(other);

type AddressedOrder = Pick<FullCartData, 'sthShippingAddress' | 'billingAddress'>;

const getAddresses = (cart: AddressedOrder): OrderAddresses => ({
  shipping: sanitizeAddressData(cart.sthShippingAddress ?? {}),
  billing: sanitizeAddressData(cart.billingAddress ?? {}),
});

const inTurn = takeTurns();

/** Gives the open order other addresses than it has. Resolves to whether none of that has failed. */
async function changeAddresses(
  change: (address: CheckoutAddress, actionType: 'shipping' | 'billing') => CheckoutAddress,
): Promise<boolean> {
  const session = watchSession();
  const cart = await getCartItems();
  if (cart && 'failed' in cart) return false;
  // Without a part there is no order yet.
  if (!cart || cart.count === 0) return true;
  const addresses = getAddresses(cart);
  let isChanged = false;
  let hasWorked = true;
  for (const actionType of ['shipping', 'billing'] as const) {
    const given = addresses[actionType];
    const wanted = change(given, actionType);
    if (!addressIsAvailable(wanted) || isSame(given, wanted) || session.isOver()) continue;
    const { isValid } = await postAddress(wanted, actionType);
    hasWorked &&= isValid;
    isChanged = true;
  }
  if (isChanged && !session.isOver()) await getCartItems();
  return hasWorked;
}

/**
 * The open order keeps the address that it got at the first look at the checkout. Once the customer has changed their
 * profile, it would still go to where they lived `before`, and its e-mail to an address that they have given up.
 */
export async function takeOrderAlong(before: CheckoutAddress): Promise<void> {
  const now = getOwnAddress();
  if (isSame(before, now)) return;
  // The cart shows no address that it has no part for, though the order keeps it for the next one.
  await inTurn(() =>
    changeAddresses((given) => (addressIsAvailable(given) ? followCustomer(given, before, now) : now)),
  );
}

/** What the order had before a wallet gave it this address. One that was typed since stays. */
const takeBack = (
  given: CheckoutAddress,
  actionType: 'shipping' | 'billing',
  visit?: WalletVisit,
): CheckoutAddress => {
  const isOfWallet = visit && (!visit.ofWallet || isSame(given, visit.ofWallet[actionType]));
  return isOfWallet ? visit.before[actionType] : given;
};

/** Where an order goes without the wallet, or its bill. */
function goWithoutWallet(...address: Parameters<typeof takeBack>): CheckoutAddress {
  const former = takeBack(...address);
  // There may have been none yet. Nor does the cart show where parcels to come would go.
  return addressIsAvailable(former) ? former : getOwnAddress();
}

/** Where the bill goes once something else pays than the wallet that was chosen in the cart. */
export const getBillWithoutWallet = (bill: CheckoutAddress): Promise<CheckoutAddress> =>
  inTurn(async () => goWithoutWallet(sanitizeAddressData(bill), 'billing', await walletVisit.recall()));

/** A wallet has given the order addresses. If nobody knows which, the cart shows them. */
export const enterWallet = (orderBefore: AddressedOrder, orderNow?: AddressedOrder): Promise<void> =>
  inTurn(async () => {
    const { shipping, billing } = getAddresses(orderBefore);
    // When a wallet is asked again, the order had its addresses already.
    const earlier = await walletVisit.recall();
    const before = {
      shipping: takeBack(shipping, 'shipping', earlier),
      billing: takeBack(billing, 'billing', earlier),
    };
    await walletVisit.keep({ before });
    const order = orderNow ?? (await getCartItems());
    if (order && !('failed' in order)) await walletVisit.keep({ before, ofWallet: getAddresses(order) });
  });

/**
 * A wallet's addresses are only for what the wallet pays. Whoever hasn't ordered with it goes on with those that the order
 * had before, or else with their own. What they have typed since stays.
 */
export const leaveWallet = (): Promise<void> =>
  inTurn(async () => {
    const visit = await walletVisit.recall();
    if (!visit) return;
    // Once the order is placed, nothing is left to be sent.
    const isDone =
      getState().cart.cartCount === 0 ||
      (await changeAddresses((given, actionType) => goWithoutWallet(given, actionType, visit)));
    // What has failed is tried again before the next checkout.
    if (isDone) await walletVisit.forget();
  });
