import type { NavigatorScreenParams } from '@react-navigation/native';
import { inTime, PATIENCE_FOR_CHECKS_MS } from '@/core/inTime';
import { fetchUserDetails } from '@/core/session/sessionApi';
import { isUserLoggedSelector } from '@/core/session/userSlice';
import { getState } from '@/core/store/storeAccess';
import type { FullCartData } from '@/features/cart/state/cartRecords';
import { findBOPUSInCart } from '@/features/cart/state/findBOPUSInCart';
import { postAddress, verifyOrderAddress } from '@/features/checkout/api';
import { getOwnAddress } from '@/features/checkout/api/ownAddress';
import { addressIsAvailable } from '@/features/checkout/state/addressIsAvailable';
import type { CheckoutAddress } from '@/features/checkout/state/checkoutRecords';
import type { AddressRouteParams, CheckoutRoutes } from '@/features/checkout/state/checkoutRoutes';
import { sanitizeAddressData } from '@/features/checkout/state/sanitizeAddressData';

/** The step with which a checkout begins. */
export type CheckoutStart = NavigatorScreenParams<CheckoutRoutes>;

const askForAddress = (params: AddressRouteParams): CheckoutStart => ({ screen: 'AddressScreen', params });

/** The order's first address is for the parcel and the bill. */
export const postShippingAddress = (address: CheckoutAddress, { billingAddress }: FullCartData) =>
  postAddress(address, addressIsAvailable(billingAddress) ? 'shipping' : 'shippingBilling');

/** Nothing when there is such an address, else what to ask the customer. */
export async function findAddressProblem(
  initialAddress: CheckoutAddress,
): Promise<AddressRouteParams | undefined> {
  const addressVerificationInfo = await verifyOrderAddress(initialAddress);
  const { addressFound, suggestedShippingAddress } = addressVerificationInfo;
  return addressFound && !suggestedShippingAddress ? undefined : { initialAddress, addressVerificationInfo };
}

/** Checks the address that the order will go to. That changes nothing, so it needn't wait until the cart is checked. */
export async function checkKnownAddress(cart: FullCartData): Promise<AddressRouteParams | undefined> {
  const isOnlyBOPUS = findBOPUSInCart(cart);
  const ofOrder = isOnlyBOPUS ? cart.billingAddress : cart.sthShippingAddress;
  const isGiven = addressIsAvailable(ofOrder);
  // The customer may have moved since, and have said so on another phone or the web site.
  if (!isGiven && isUserLoggedSelector(getState()))
    await inTime(fetchUserDetails(), undefined, PATIENCE_FOR_CHECKS_MS).catch(() => {});
  const address = ofOrder && isGiven ? sanitizeAddressData(ofOrder) : getOwnAddress();
  return isOnlyBOPUS || !addressIsAvailable(address) ? undefined : findAddressProblem(address);
}

/** Nobody types an address that the shop knows: that of the order, or the customer's own. */
export async function findCheckoutStart(
  cart: FullCartData,
  isRestricted: boolean,
  addressCheck = checkKnownAddress(cart),
): Promise<CheckoutStart> {
  const isOnlyBOPUS = findBOPUSInCart(cart);
  const payment: CheckoutStart = { screen: 'PaymentScreen', params: { isOnlyBOPUS } };
  if (isOnlyBOPUS && addressIsAvailable(cart.billingAddress)) return payment;

  if (!isOnlyBOPUS && cart.sthShippingAddress && addressIsAvailable(cart.sthShippingAddress)) {
    const initialAddress = sanitizeAddressData(cart.sthShippingAddress);
    const problem = isRestricted ? { initialAddress } : await addressCheck;
    return problem ? askForAddress(problem) : payment;
  }

  const problem = await addressCheck;
  const home = getOwnAddress();
  if (!addressIsAvailable(home)) return askForAddress({ isOnlyBOPUS });
  if (problem) return askForAddress(problem);
  const saveAddressResponse = isOnlyBOPUS
    ? await postAddress(home, 'billing')
    : await postShippingAddress(home, cart);
  if (saveAddressResponse.isValid) return payment;
  return askForAddress({ isOnlyBOPUS, initialAddress: home, saveAddressResponse });
}
