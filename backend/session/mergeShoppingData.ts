import { MAX_QUANTITY } from '../cart/changeCart';
import { checkoutOf } from '../cart/checkout';
import type { ShoppingData, World } from '../world/types';

/** The cart costs the same after the sign-in: deals, promo codes and gift cards are kept. Addresses aren't. */
const mergeDiscounts = (guest: ShoppingData, customer: ShoppingData, world: World) => {
  if (!guest.checkout) return;
  const { bundles, promoCodes, giftCards } = guest.checkout;
  const checkout = checkoutOf(customer, world);
  checkout.bundles.push(...bundles);
  // Only one promo code can be used at a time.
  if (promoCodes.length > 0) checkout.promoCodes = promoCodes;
  if (giftCards.length > 0) checkout.giftCards = giftCards;
};

/** Adds a guest's store, vehicles and cart to the customer's, at the sign-in. */
export const mergeShoppingData = (guest: ShoppingData, customer: ShoppingData, world: World) => {
  customer.storeNumber = guest.storeNumber ?? customer.storeNumber;

  for (const vehicle of guest.garage) {
    const existing = customer.garage.find((one) => one.catalogVehicleId === vehicle.catalogVehicleId);
    if (!existing) customer.garage.push(vehicle);
    if (guest.preferredVehicleId === vehicle.vehicleId)
      customer.preferredVehicleId = (existing ?? vehicle).vehicleId;
  }

  for (const line of guest.cart) {
    const existing = customer.cart.find((one) => one.sku === line.sku);
    if (existing) {
      const quantity = Math.min(existing.quantity + line.quantity, MAX_QUANTITY);
      const catalogVehicleId = existing.catalogVehicleId ?? line.catalogVehicleId;
      Object.assign(existing, line, { id: existing.id, quantity, catalogVehicleId });
    } else customer.cart.push(line);
  }
  mergeDiscounts(guest, customer, world);
};
