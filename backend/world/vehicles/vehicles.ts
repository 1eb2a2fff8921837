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

/** Every year, make, model and engine; where there are several engines, also the model with none chosen. */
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

/** A vehicle whose engine is open stands for all that it could be. */
export const possibleVehicles = (vehicle: Vehicle): Vehicle[] =>
  vehicle.engine
    ? [vehicle]
    : vehicle.generation.engines.map((_, index) =>
        findVehicle(vehicle.catalogVehicleId.replace(/0$/, String(index + 1)))!,
      );

/** The same with its engine left open. */
export const withoutEngine = (vehicle: Vehicle) =>
  findVehicle(vehicle.catalogVehicleId.replace(/\d$/, '0')) ?? vehicle;
