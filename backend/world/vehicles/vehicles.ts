import type { Vehicle } from '../types';
import { americanMakes } from './americanMakes';
import { asianMakes } from './asianMakes';
import { europeanMakes } from './europeanMakes';
import { readMakeTable } from './makeTable';
import { powersportMakes } from './powersportMakes';

export const generations = Object.entries({
  ...americanMakes,
  ...asianMakes,
  ...europeanMakes,
  ...powersportMakes,
}).flatMap(([name, table]) => readMakeTable(name, table));

/** Every year, make, model and engine. Models with several engines also have an entry without an engine. */
export const vehicles: readonly Vehicle[] = generations.flatMap((generation) => {
  const { model, from, to, engines } = generation;
  const engineChoices = engines.length > 1 ? ['', ...engines] : engines;
  return Array.from({ length: to - from + 1 }, (_, index) => from + index).flatMap((year) =>
    engineChoices.map((engine) => ({
      catalogVehicleId: `${model.modelId}${String(year).slice(2)}${engine ? engines.indexOf(engine) + 1 : 0}`,
      year,
      make: model.make.name,
      model: model.displayName ?? model.name,
      engine,
      generation,
    })),
  );
});

const byId = new Map(vehicles.map((vehicle) => [vehicle.catalogVehicleId, vehicle]));

export const findVehicle = (catalogVehicleId = '') => byId.get(catalogVehicleId);

/** All vehicles that a vehicle without a known engine can be. */
export const possibleVehicles = (vehicle: Vehicle): Vehicle[] =>
  vehicle.engine
    ? [vehicle]
    : vehicle.generation.engines.map((_, index) =>
        findVehicle(vehicle.catalogVehicleId.replace(/0$/, String(index + 1)))!,
      );

/** The same vehicle without its engine. */
export const withoutEngine = (vehicle: Vehicle) =>
  findVehicle(vehicle.catalogVehicleId.replace(/\d$/, '0')) ?? vehicle;
