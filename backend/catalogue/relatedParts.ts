import type { Origins } from '../server/origins';
import { shelves } from '../world/catalogue/categories';
import { isSamePosition, isSureToFit } from '../world/catalogue/fitment';
import { stockOnline } from '../world/catalogue/stock';
import type { Product, Vehicle, World } from '../world/types';
import { productPictures } from './pictureAddresses';

/** What else a job needs, by the names of the shelves. */
const jobs: Record<string, string[]> = {
  'Brake Pads': ['Brake Rotors', 'Brake & Parts Cleaner', 'Brake Fluid'],
  'Brake Rotors': ['Brake Pads', 'Brake & Parts Cleaner', 'Torque Wrenches'],
  'Brake Calipers': ['Brake Fluid', 'Brake Pads', 'Brake & Parts Cleaner'],
  Alternators: ['Serpentine Belts', 'Batteries', 'Socket Sets'],
  Starters: ['Batteries', 'Socket Sets', 'Penetrating Oil'],
  'Motor Oil': ['Oil Filters', 'Engine Air Filters', 'Fuel System Cleaner'],
  'Oil Filters': ['Motor Oil', 'Engine Air Filters'],
  'Engine Air Filters': ['Cabin Air Filters', 'Motor Oil'],
  'Spark Plugs': ['Ignition Coils', 'Engine Air Filters', 'Socket Sets'],
  'Ignition Coils': ['Spark Plugs', 'Socket Sets'],
  Radiators: ['Antifreeze & Coolant', 'Thermostats', 'Water Pumps'],
  'Water Pumps': ['Antifreeze & Coolant', 'Serpentine Belts', 'Thermostats'],
  Thermostats: ['Antifreeze & Coolant', 'Radiators'],
  'Struts & Shocks': ['Penetrating Oil', 'Torque Wrenches'],
  'Wheel Hubs': ['Torque Wrenches', 'Penetrating Oil'],
  'Wiper Blades': ['Washer Fluid', 'Headlight Bulbs'],
  'Trailer Hitches': ['Ball Mounts', 'Tow Straps'],
  'Car Wax': ['Car Wash Soap'],
  'Car Wash Soap': ['Car Wax'],
};

/**
 * Finds the part type, by its own id or by a product's id or part number. A part type alone doesn't tell front from
 * rear, so parts for only one of them are then left out.
 */
const findPart = ({ products }: World, id: string) => {
  const shelf = shelves.find((one) => one.id === id);
  if (shelf) return { name: shelf.name, isForPosition: (position?: string) => !position };
  const product = products.find(({ productId, partNumber }) => productId === id || partNumber === id);
  return {
    name: product?.shelf.name,
    isForPosition: (position?: string) => isSamePosition(position, product?.position),
  };
};

/**
 * The other parts for the same job. They must surely fit this vehicle and position, as they can be added to the cart
 * with one tap.
 */
export const relatedParts = (world: World, id: string, vehicle: Vehicle): Product[] => {
  const { name = '', isForPosition } = findPart(world, id);
  return (jobs[name] ?? []).flatMap(
    (shelfName) =>
      world.products.find(
        (product) =>
          product.shelf.name === shelfName &&
          isForPosition(product.position) &&
          stockOnline(product) > 0 &&
          isSureToFit(product, vehicle),
      ) ?? [],
  );
};

export const toRelatedPart = (product: Product, origins: Origins) => ({
  skuId: product.sku,
  productId: product.productId,
  productName: product.title,
  productImageUrl: productPictures(product, origins)[0],
  seoUrl: product.path,
  originalPartTypeId: product.shelf.id,
});
