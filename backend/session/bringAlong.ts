import { mostOfOne } from '../cart/changeCart';
import { checkoutOf } from '../cart/checkout';
import type { Belongings, World } from '../world/types';

/** The cart costs what it did: deals, promo codes and gift cards come along, addresses don't. */
const bringSavings = (guest: Belongings, customer: Belongings, world: World) => {
  if (!guest.checkout) return;
  const { bundles, promoCodes, giftCards } = guest.checkout;
  const checkout = checkoutOf(customer, world);
  checkout.bundles.push(...bundles);
  // No two codes go together.
  if (promoCodes.length > 0) checkout.promoCodes = promoCodes;
  if (giftCards.length > 0) checkout.giftCards = giftCards;
};

/** What a guest has chosen stays chosen when they sign in. */
export const bringAlong = (guest: Belongings, customer: Belongings, world: World) => {
  customer.storeNumber = guest.storeNumber ?? customer.storeNumber;

  for (const vehicle of guest.garage) {
    const same = customer.garage.find((own) => own.catalogVehicleId === vehicle.catalogVehicleId);
    if (!same) customer.garage.push(vehicle);
    if (guest.preferredVehicleId === vehicle.vehicleId)
      customer.preferredVehicleId = (same ?? vehicle).vehicleId;
  }

  for (const line of guest.cart) {
    const same = customer.cart.find((own) => own.sku === line.sku);
    if (same) {
      const quantity = Math.min(same.quantity + line.quantity, mostOfOne);
      const catalogVehicleId = same.catalogVehicleId ?? line.catalogVehicleId;
      Object.assign(same, line, { id: same.id, quantity, catalogVehicleId });
    } else customer.cart.push(line);
  }
  bringSavings(guest, customer, world);
};
