import { lineVehicle, productInfo } from '../cart/orderDetails';
import { requireCustomer } from '../server/requireCustomer';
import type { Origins } from '../server/origins';
import { findProduct } from '../world/catalogue/products';
import { toLocalTime } from '../world/days';
import type { GarageVehicle, Order, OrderLine } from '../world/types';
import { findVehicle } from '../world/vehicles/vehicles';

const LIFETIME = 999;

/** Writes a day as "3/5/2027". */
const formatDay = (day: string) => {
  const [year, month, dayOfMonth] = day.split('-').map(Number);
  return `${month}/${dayOfMonth}/${year}`;
};

const addMonths = (day: string, months: number) => {
  const date = new Date(`${day}T00:00:00Z`);
  date.setUTCMonth(date.getUTCMonth() + months);
  return date.toISOString().slice(0, 10);
};

const toWarranty = (order: Order, line: OrderLine, garage: GarageVehicle[], origins: Origins) => {
  const { warrantyMonths } = findProduct(line.sku)!;
  const info = productInfo(line.sku, origins);
  const isLifetime = warrantyMonths === LIFETIME;
  const { day } = toLocalTime(order.date);
  const lastDay = isLifetime ? '9999-12-31' : addMonths(day, warrantyMonths);
  const isOver = lastDay < toLocalTime(new Date()).day;
  const vehicle = findVehicle(line.catalogVehicleId);
  const { vehicleDisplayName, vehicleFit } = lineVehicle(line, garage);
  return {
    warrantyRegistrationId: `W${line.id}`,
    warrantyCustomerId: order.profileId,
    sequenceId: line.id,
    status: order.kind === 'return' ? 'CANCELLED' : isOver ? 'EXPIRED' : 'ACTIVE',
    warrantyTerms: {
      duration: `P${warrantyMonths}M`,
      expirationTimestamp: `${formatDay(lastDay)} 11:59:59 PM`,
      warrantyType: isLifetime ? 'LIFETIME' : 'REGULAR',
    },
    purchasedItem: {
      itemId: info.skuId,
      itemName: info.skuDisplayName,
      itemDescription: `${info.skuDisplayName} ${findProduct(line.sku)!.shelf.name}`,
      partNumber: info.partNumber,
      itemImage: info.imageUrl,
    },
    customerVehicle: {
      vehicleName: vehicleDisplayName,
      // With these, the app says that the part fits the vehicle.
      vehicleAttributes:
        vehicle && vehicleFit
          ? { year: String(vehicle.year), make: vehicle.make, model: vehicle.model, engine: vehicle.engine }
          : undefined,
    },
    purchaseTransactionTimestamp: `${formatDay(day)} 10:12:00 AM`,
    purchaseStoreId: order.storeNumber?.padStart(6, '0'),
    purchaseStoreTransactionId: order.transactionNumber,
  };
};

const receivedStatuses = ['IN_STORE_PICKED', 'COMPLETE', 'DELIVERED', 'RETURN'];

/** The warranty starts when the customer has the part. */
export const sendWarranties = requireCustomer((c, { profileId, shoppingData }) => {
  const orders = c.var.state.world.orders.filter((order) => order.profileId === profileId);
  const warranties = orders.toReversed().flatMap((order) =>
    order.shipments
      .filter(({ status }) => receivedStatuses.includes(status))
      .flatMap(({ lines }) => lines)
      .filter(({ sku }) => findProduct(sku)!.warrantyMonths > 0)
      .map((line) => toWarranty(order, line, shoppingData.garage, c.var.origins)),
  );
  return c.json({ warranties });
});
