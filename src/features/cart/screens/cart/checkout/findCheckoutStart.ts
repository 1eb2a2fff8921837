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

/** The step with which a checkout begins. */
export type CheckoutStart = NavigatorScreenParams<CheckoutRoutes>;

/** Gives the order the addresses of a wallet that has approved it. If no step follows, the customer knows why. */
export type SetWalletAddresses = () => Promise<CheckoutStart | void>;

const askForAddress = (params: AddressRouteParams): CheckoutStart => ({ screen: 'AddressScreen', params });

/** The order's first address is for the parcel and the bill. */
export const getShippingAction = ({ billingAddress }: FullCartData) =>
  addressIsAvailable(billingAddress) ? 'shipping' : 'shippingBilling';

export const postShippingAddress = (address: CheckoutAddress, cart: FullCartData) =>
  postAddress(address, getShippingAction(cart));

/** Nothing when there is such an address, else what to ask the customer. */
export async function findAddressProblem(
  initialAddress: CheckoutAddress,
): Promise<AddressRouteParams | undefined> {
  const addressVerificationInfo = await verifyOrderAddress(initialAddress);
  const { addressFound, suggestedShippingAddress } = addressVerificationInfo;
  return addressFound && !suggestedShippingAddress ? undefined : { initialAddress, addressVerificationInfo };
}

/** The address that counts: the parcel's or, when all of it is picked up, the bill's. */
const pickAddress = (cart: FullCartData, { shipping, billing }: OrderAddresses) =>
  [findBOPUSInCart(cart) ? billing : shipping].find(addressIsAvailable);

/** The one that the customer has given the order. */
const getOrderAddress = (cart: FullCartData): CheckoutAddress | undefined =>
  pickAddress(cart, getOwnAddresses(cart));

/** Checks the address that the order will go to. That changes nothing, so it needn't wait until the cart is checked. */
export async function checkKnownAddress(cart: FullCartData): Promise<AddressRouteParams | undefined> {
  const check = async (address: CheckoutAddress) =>
    findBOPUSInCart(cart) || !addressIsAvailable(address) ? undefined : findAddressProblem(address);
  const ofOrder = getOrderAddress(cart);
  const known = ofOrder ?? getHomeAddress();
  const problem = check(known);
  if (ofOrder || !isUserLoggedSelector(getState())) return problem;
  // The customer may have moved since, and have said so on another phone or the web site.
  await withTimeout(fetchUserDetails(), { timeoutMs: CHECK_TIMEOUT_MS }).catch(() => {});
  const home = getHomeAddress();
  return isSameAddress(home, known) ? problem : check(home);
}

/** Nobody types an address that the shop knows: that of the order, or the customer's own. */
export async function findCheckoutStart(
  cart: FullCartData,
  isRestricted: boolean,
  addressCheck = checkKnownAddress(cart),
): Promise<CheckoutStart> {
  const isOnlyBOPUS = findBOPUSInCart(cart);
  const payment: CheckoutStart = { screen: 'PaymentScreen', params: { isOnlyBOPUS } };
  const ofOrder = getOrderAddress(cart);
  if (ofOrder && isRestricted && !isOnlyBOPUS) return askForAddress({ initialAddress: ofOrder });

  const problem = await addressCheck;
  if (problem) return askForAddress(problem);
  const address = ofOrder ?? getHomeAddress();
  if (!addressIsAvailable(address)) return askForAddress({ isOnlyBOPUS });
  if (isSameAddress(address, pickAddress(cart, getAddresses(cart)) ?? {})) return payment;

  const saveAddressResponse = isOnlyBOPUS
    ? await postAddress(address, 'billing')
    : await postShippingAddress(address, cart);
  if (saveAddressResponse.isValid) return payment;
  return askForAddress({ isOnlyBOPUS, initialAddress: address, saveAddressResponse });
}
