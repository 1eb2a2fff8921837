import type { NavigatorScreenParams } from '@react-navigation/native';
import { withTimeout, CHECK_TIMEOUT_MS } from '@/core/withTimeout';
import { fetchUserDetails } from '@/core/session/sessionApi';
import { isUserLoggedSelector } from '@/core/session/userSlice';
import { getState } from '@/core/store/storeAccess';
import { postAddress, verifyOrderAddress } from '@/features/checkout/api/addressApi';
import { getAddresses, getHomeAddress, getOwnAddresses } from '@/features/checkout/api/orderAddresses';
import { addressIsAvailable, type CheckoutAddress, isSameAddress } from '@/features/checkout/state/addresses';
import type { AddressRouteParams, CheckoutRoutes } from '@/features/checkout/state/checkoutRoutes';
import type { OrderAddresses } from '@/features/checkout/state/ownAddresses';
import type { FullCartData } from '../../../state/cartRecords';
import { findBOPUSInCart } from '../../../state/findBOPUSInCart';

/** The first screen of a checkout. */
export type CheckoutStart = NavigatorScreenParams<CheckoutRoutes>;

/**
 * Gives the order the addresses of a wallet, and resolves to the first screen of the checkout. Resolves to undefined
 * after an alert.
 */
export type SetWalletAddresses = () => Promise<CheckoutStart | void>;

const askForAddress = (params: AddressRouteParams): CheckoutStart => ({ screen: 'AddressScreen', params });

/** The first address of an order is for both shipping and billing. */
export const getShippingAction = ({ billingAddress }: FullCartData) =>
  addressIsAvailable(billingAddress) ? 'shipping' : 'shippingBilling';

export const postShippingAddress = (address: CheckoutAddress, cart: FullCartData) =>
  postAddress(address, getShippingAction(cart));

/** Resolves to undefined for a valid address, else to the parameters of the address screen. */
export async function findAddressProblem(
  initialAddress: CheckoutAddress,
): Promise<AddressRouteParams | undefined> {
  const addressVerificationInfo = await verifyOrderAddress(initialAddress);
  const { addressFound, suggestedShippingAddress } = addressVerificationInfo;
  return addressFound && !suggestedShippingAddress ? undefined : { initialAddress, addressVerificationInfo };
}

/** The address to check: for shipping or, when everything is picked up, for billing. */
const pickAddress = (cart: FullCartData, { shipping, billing }: OrderAddresses) =>
  [findBOPUSInCart(cart) ? billing : shipping].find(addressIsAvailable);

/** The address that the customer has given the order, not that of a wallet. */
const getOrderAddress = (cart: FullCartData): CheckoutAddress | undefined =>
  pickAddress(cart, getOwnAddresses(cart));

/** Checks the address that the order will get. This changes nothing, so it can run while the cart is being verified. */
export async function checkKnownAddress(cart: FullCartData): Promise<AddressRouteParams | undefined> {
  const check = async (address: CheckoutAddress) =>
    findBOPUSInCart(cart) || !addressIsAvailable(address) ? undefined : findAddressProblem(address);
  const orderAddress = getOrderAddress(cart);
  const address = orderAddress ?? getHomeAddress();
  const problem = check(address);
  if (orderAddress || !isUserLoggedSelector(getState())) return problem;
  // The customer may have changed the address on another phone or on the web site.
  await withTimeout(fetchUserDetails(), { timeoutMs: CHECK_TIMEOUT_MS }).catch(() => {});
  const home = getHomeAddress();
  return isSameAddress(home, address) ? problem : check(home);
}

/** Skips the address screen if an address is known: that of the order or, without one, that of the customer. */
export async function findCheckoutStart(
  cart: FullCartData,
  isRestricted: boolean,
  addressCheck = checkKnownAddress(cart),
): Promise<CheckoutStart> {
  const isOnlyBOPUS = findBOPUSInCart(cart);
  const payment: CheckoutStart = { screen: 'PaymentScreen', params: { isOnlyBOPUS } };
  const orderAddress = getOrderAddress(cart);
  if (orderAddress && isRestricted && !isOnlyBOPUS) return askForAddress({ initialAddress: orderAddress });

  const problem = await addressCheck;
  if (problem) return askForAddress(problem);
  const address = orderAddress ?? getHomeAddress();
  if (!addressIsAvailable(address)) return askForAddress({ isOnlyBOPUS });
  if (isSameAddress(address, pickAddress(cart, getAddresses(cart)) ?? {})) return payment;

  const saveAddressResponse = isOnlyBOPUS
    ? await postAddress(address, 'billing')
    : await postShippingAddress(address, cart);
  if (saveAddressResponse.isValid) return payment;
  return askForAddress({ isOnlyBOPUS, initialAddress: address, saveAddressResponse });
}
