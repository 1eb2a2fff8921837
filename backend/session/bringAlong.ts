import { mostOfOne } from '../cart/changeCart';
import type { Belongings } from '../world/types';

/** What a guest has chosen stays chosen when they sign in. */
export const bringAlong = (guest: Belongings, customer: Belongings) => {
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
};
