import { seededRandom, seededNumber, seededChoice } from '../seededRandom';
import type { Vehicle } from '../types';
import { findVehicle, vehicles } from './vehicles';
import { createVin, decodeVin } from './vin';

/** Plates for trying the app and for tests. */
const knownPlates: Record<string, string | null> = {
  'NE XKR418': '3301191', // 2019 Honda Civic
  'NE TRK205': '1601154', // 2015 Ford F-150
  'IA HBM772': '3201181', // 2018 Toyota Camry, hybrid or not
  'NE JPW931': '1803121', // 2012 Jeep Wrangler
  'NE JET313': '5701131', // 2013 Volkswagen Jetta with one of three engines
  'NE GONE01': null,
};

let commonCars: Vehicle[] | undefined;

/** Any other plate also belongs to a car, always to the same one. About one in eight belongs to none. */
const pickCar = (key: string) => {
  if (seededRandom(`${key} given out`) < 0.12) return undefined;
  commonCars ??= vehicles.filter(
    ({ year, engine, generation }) => year > 2000 && engine && generation.model.popular,
  );
  return seededChoice(key, commonCars);
};

/** The vehicles that a plate can belong to. The plate gives the VIN, which may match several vehicles. */
export const findByPlate = (plate: string, state: string): Vehicle[] => {
  if (!plate) return [];
  const key = `${state} ${plate}`.toUpperCase();
  const car = key in knownPlates ? findVehicle(knownPlates[key] ?? '') : pickCar(key);
  return car ? decodeVin(createVin(car, seededNumber(key, 1, 999_999))) : [];
};
