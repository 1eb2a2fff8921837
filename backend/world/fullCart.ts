/*
 * Picks products from the world by shelf, stock and vehicle fit, puts four lines with them in the
 * cart, and then replaces the saved list. Both arguments are changed in place, and nothing is
 * returned. A second call would add four more cart lines, but only overwrite the saved list.
 */
import { findShelf } from './catalogue/categories';
import { fitmentOf } from './catalogue/fitment';
import { stockAt, stockNextDay, stockOnline } from './catalogue/stock';
import { deliveryTypes, type DeliveryType } from './deliveryTypes';
import type { ShoppingData, Product, World } from './types';
import { findVehicle } from './vehicles/vehicles';

/** Fills the cart and the saved list with parts for the first two vehicles of the garage. */
export const fillCart = (shoppingData: ShoppingData, world: World) => {
  const { garage, storeNumber = '' } = shoppingData;
  const [first, second] = garage.map(({ catalogVehicleId }) => catalogVehicleId);

  // Takes the first match in catalogue order. A product without `fits` passes for any vehicle, so
  // the washer fluid needs no vehicle ID. A match has to exist, because `add` reads `sku` from the
  // result at once.
  const find = (
    shelfName: string,
    catalogVehicleId?: string,
    has: (product: Product) => boolean = () => true,
  ) =>
    world.products.find(
      (product) =>
        product.shelf === findShelf(shelfName) &&
        has(product) &&
        (!product.fits || fitmentOf(product, findVehicle(catalogVehicleId)) === 'fits'),
    )!;
  // The world's counter moves on with each line, so the four IDs differ.
  const add = (type: DeliveryType, quantity: number, { sku }: Product, catalogVehicleId?: string) =>
    shoppingData.cart.push({
      id: String(world.nextId++),
      sku,
      quantity,
      fulfillmentTypeId: type,
      catalogVehicleId,
    });
  const atStore = (product: Product) => stockAt(product, storeNumber) > 0;

  add(deliveryTypes.pickup, 1, find('Batteries', first, atStore), first);
  // Out of stock, so that the checkout has a problem to report.
  add(
    deliveryTypes.pickup,
    1,
    find('Brake Pads', first, (product) => !atStore(product)),
    first,
  );
  // Two are ordered and more than two must be online, so the stock covers this line.
  add(
    deliveryTypes.home,
    2,
    find('Brake Rotors', second, (product) => stockOnline(product) > 2),
    second,
  );
  add(
    deliveryTypes.nextDay,
    3,
    find('Washer Fluid', undefined, (product) => stockNextDay(product) > 3),
  );

  // One more than fits on a page of the list.
  shoppingData.savedItems = world.products
    .filter((product) => fitmentOf(product, findVehicle(first)) === 'fits' && product.position !== 'Rear')
    .filter((product, index, all) => all.findIndex(({ shelf }) => shelf === product.shelf) === index)
    .slice(0, 13)
    .map(({ sku }) => ({ sku, catalogVehicleId: first }));
};
