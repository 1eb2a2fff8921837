/*
 * Checks that the sample data agrees with itself: vehicle ids with VINs, customers' choices with
 * the catalogue, and parts with the cars they should fit. The tests that need stores, customers or
 * products read one shared world, so none of them may change it. Many checks collect the offenders
 * in a list and expect it to be empty, so that a failure shows which entries are wrong.
 */
import { builtInAddresses } from './catalogue/builtInAddresses';
import { findCategory, shelves } from './catalogue/categories';
import { fitmentOf } from './catalogue/fitment';
import { findByUpc, upcOf } from './catalogue/products';
import { createWorld } from './createWorld';
import { situations, type Visitor } from './situations';
import type { ShoppingData, Vehicle } from './types';
import { typeOf } from './vehicles/catalogueIds';
import { findVehicle, vehicles } from './vehicles/vehicles';
import { checkDigit, createVin, decodeVin } from './vehicles/vin';

const world = createWorld(new Date());

test('every vehicle has a unique id, and its VIN is decoded to the same vehicle', () => {
  // Two entries with the same id would make the set smaller, for example if two generations of a
  // model shared a year.
  expect(new Set(vehicles.map(({ catalogVehicleId }) => catalogVehicleId)).size).toBe(vehicles.length);
  // The weighted sum is 351, which leaves 10 when divided by 11. This covers the one remainder
  // that is written as a letter.
  expect(checkDigit('1M8GDM9AXKP042788')).toBe('X'); // a real VIN
  const lost = vehicles.filter((vehicle) => {
    // The index behind `decodeVin` is built with serial number 0, so another number here shows
    // that neither the serial number nor the check digit affects the match.
    const matches = decodeVin(createVin(vehicle, 4711));
    // Entries without an engine are left out because the index skips them. Several matches are
    // fine if they differ only in the engine: a 2013 Jetta has three 2.0L engines with the same
    // VIN. `includes` is needed too, because `every` is true for an empty list.
    return (
      vehicle.engine &&
      !(
        matches.includes(vehicle) &&
        matches.every(({ year, generation }) => year === vehicle.year && generation === vehicle.generation)
      )
    );
  });
  expect(lost).toEqual([]);
  // Lower case and a final letter O instead of a zero must not matter.
  expect(decodeVin('1ftbxbfv7fk21675o')).toEqual(decodeVin('1FTBXBFV7FK216750'));
  // Without this line, two empty results would also count as equal. The F in tenth place means
  // 1985 or 2015, and the F in seventh place decides for 2015.
  expect(decodeVin('1FTBXBFV7FK216750')).not.toEqual([]);
});

test('all vehicles, stores and parts that sample customers have chosen exist', () => {
  const visitors: Visitor[] = Object.values(situations).map(({ visitor }) => visitor(world));
  const shoppingData = [...world.customers, ...visitors].flatMap((one) => one.shoppingData ?? []);
  const garages = shoppingData.flatMap(({ garage }) => garage);
  // With no garages, the checks below would pass without testing anything.
  expect(garages.length).toBeGreaterThan(3);

  // The sub-model and the VIN are optional. A garage entry with a VIN must name a vehicle with an
  // engine, because `decodeVin` returns no others.
  const strange = garages.filter(({ catalogVehicleId, subModel, vin }) => {
    const vehicle = findVehicle(catalogVehicleId);
    const isKnown = vehicle && (!subModel || vehicle.generation.subModels.includes(subModel));
    return !isKnown || (vin && !decodeVin(vin).includes(vehicle));
  });
  expect(strange).toEqual([]);

  const [{ cart, savedItems }] = shoppingData.filter((one) => one.savedItems.length > 0) as [ShoppingData];
  // Exact numbers, so a single item more or less is noticed.
  expect([cart.length, savedItems.length]).toEqual([4, 13]);

  // The preferred vehicle must be in the same customer's garage and is found by `vehicleId`, not
  // by its catalogue id. Both choices may be missing.
  const lost = shoppingData.filter(
    ({ garage, preferredVehicleId, storeNumber }) =>
      (preferredVehicleId && !garage.some((own) => own.vehicleId === preferredVehicleId)) ||
      (storeNumber && !world.stores.some((store) => store.storeNumber === storeNumber)),
  );
  expect(lost).toEqual([]);
});

test('there are wear parts for every car, and no part fits all cars', () => {
  // Only cars with a known engine can get a plain "fits" for parts that depend on the engine.
  const cars = vehicles.filter(
    ({ engine, generation }) => engine && typeOf(generation.body) === 'Car & Truck',
  );
  const needed = ['Brake Pads', 'Batteries', 'Wiper Blades', 'Headlight Bulbs', 'Cabin Air Filters'];
  // `needsOf` gives electric cars no series, engine or oil, so these shelves are expected only for
  // the others.
  const withEngine = ['Motor Oil', 'Oil Filters', 'Alternators', 'Engine Air Filters'];
  const finds = (car: Vehicle, name: string) =>
    world.products.some((product) => product.shelf.name === name && fitmentOf(product, car) === 'fits');

  // Each search may go through all products, so only the cars at index 0, 97, 194 and so on are
  // tested.
  for (const car of cars.filter((_, index) => index % 97 === 0)) {
    const names = car.engine === 'Electric' ? needed : [...needed, ...withEngine];
    const missing = names.filter((name) => !finds(car, name));
    // The id is on both sides only so that a failure names the car.
    expect({ car: car.catalogVehicleId, missing }).toEqual({ car: car.catalogVehicleId, missing: [] });
    // Spark plugs must also be absent where they make no sense: "2.0L 4 cyl Turbo" expects true,
    // "2.0L 4 cyl Turbo Diesel" false.
    expect([car.engine, finds(car, 'Spark Plugs')]).toEqual([
      car.engine,
      !/Electric|Diesel/.test(car.engine),
    ]);
  }
  // Products without `fits` aren't tied to a vehicle, so they are left out. `every` stops at the
  // first car that doesn't fit, which keeps the search through all cars short.
  const fitsAll = world.products.filter(
    (product) => product.fits && cars.every((car) => fitmentOf(product, car) === 'fits'),
  );
  expect(fitsAll).toEqual([]);
});

test('without a known engine, a part for one engine needs more information', () => {
  // The last digit is the engine's position in its row, and 0 stands for no engine chosen.
  const [open, two, turbo] = ['3301190', '3301191', '3301192'].map(findVehicle); // 2019 Honda Civic
  // The shelf is compared first, so `fits` is read only for spark plugs. The value is the maker
  // and the whole engine text, as `engineNeeds` writes it.
  const plug = world.products.find(
    ({ shelf, fits }) => shelf.name === 'Spark Plugs' && fits!.value === 'Honda 2.0L 4 cyl',
  )!;
  expect([open, two, turbo, undefined].map((vehicle) => fitmentOf(plug, vehicle))).toEqual([
    'needs an engine',
    'fits',
    'does not fit',
    'needs a vehicle',
  ]);
});

test('all category addresses that are built into the app exist', () => {
  expect(Object.keys(builtInAddresses).filter((address) => !findCategory(address))).toEqual([]);
});

test('every product is unique and has a price, and every shelf has products', () => {
  const { products } = world;
  expect(new Set(products.map(({ sku }) => sku)).size).toBe(products.length);
  // Titles must be unique only among products without `fits`; the others may share one.
  const forAnyCar = products.filter(({ fits }) => !fits).map(({ title }) => title);
  expect(new Set(forAnyCar).size).toBe(forAnyCar.length);
  for (const product of [products[0]!, products.at(-1)!]) expect(findByUpc(upcOf(product))).toBe(product);
  expect(shelves.filter((shelf) => !products.some((product) => product.shelf === shelf))).toEqual([]);
  // A missing sale price counts as 0 and passes. One equal to the price is reported, because it
  // would be no reduction.
  expect(products.filter(({ price, salePrice }) => price < 1 || (salePrice ?? 0) >= price)).toEqual([]);
});
