import { createWorld } from './createWorld';
import { situations, type Visitor } from './situations';
import { findVehicle, vehicles } from './vehicles/vehicles';
import { checkDigit, createVin, decodeVin } from './vehicles/vin';

const world = createWorld(new Date());

test('every vehicle has an id of its own, and its VIN leads back to it', () => {
  expect(new Set(vehicles.map(({ catalogVehicleId }) => catalogVehicleId)).size).toBe(vehicles.length);
  expect(checkDigit('1M8GDM9AXKP042788')).toBe('X'); // a real one
  const lost = vehicles.filter((vehicle) => {
    const matches = decodeVin(createVin(vehicle, 4711));
    return (
      vehicle.engine &&
      !(
        matches.includes(vehicle) &&
        matches.every(({ year, generation }) => year === vehicle.year && generation === vehicle.generation)
      )
    );
  });
  expect(lost).toEqual([]);
});

test('what people have chosen exists', () => {
  const visitors: Visitor[] = Object.values(situations).map(({ visitor }) => visitor(world));
  const belongings = [...world.customers, ...visitors].flatMap((one) => one.belongings ?? []);
  const garages = belongings.flatMap(({ garage }) => garage);
  expect(garages.length).toBeGreaterThan(3);

  const strange = garages.filter(({ catalogVehicleId, subModel, vin }) => {
    const vehicle = findVehicle(catalogVehicleId);
    const isKnown = vehicle && (!subModel || vehicle.generation.subModels.includes(subModel));
    return !isKnown || (vin && !decodeVin(vin).includes(vehicle));
  });
  expect(strange).toEqual([]);

  const lost = belongings.filter(
    ({ garage, preferredVehicleId, storeNumber }) =>
      (preferredVehicleId && !garage.some((own) => own.vehicleId === preferredVehicleId)) ||
      (storeNumber && !world.stores.some((store) => store.storeNumber === storeNumber)),
  );
  expect(lost).toEqual([]);
});
