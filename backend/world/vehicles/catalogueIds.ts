import type { Vehicle } from '../types';
import type { Body } from './makeTable';
import { generations, vehicles } from './vehicles';

export const vehicleTypes = ['Car & Truck', 'Motorcycle', 'Recreational'] as const;
export type VehicleType = (typeof vehicleTypes)[number];

const otherTypes: Partial<Record<Body, VehicleType>> = {
  motorcycle: 'Motorcycle',
  ATV: 'Recreational',
  watercraft: 'Recreational',
  motorhome: 'Recreational',
};

export const typeOf = (body: Body): VehicleType => otherTypes[body] ?? 'Car & Truck';

/** Numbers the texts in the order of their first use. */
const numberTexts = (texts: string[]) => {
  const uniqueTexts = [...new Set(texts)];
  return (text: string) => uniqueTexts.indexOf(text) + 1;
};

const size = (engine: string) => engine.replace(/ (Turbo|Supercharged|Diesel|Hybrid).*/, '');

const typeId = numberTexts([...vehicleTypes]);
const driveTypeId = numberTexts(['FWD', 'RWD', 'AWD', '4WD']);
const subModelId = numberTexts(generations.flatMap(({ subModels }) => subModels));
const engineBaseId = numberTexts(generations.flatMap(({ engines }) => engines.map(size)));
const aspirationId = (engine: string) =>
  engine.includes('Turbo') ? 6 : engine.includes('Supercharged') ? 8 : 5;

export interface EngineIds {
  engineBaseId: number;
  aspirationId: number;
  cylinderHeadTypeId: number;
  engineVinId: number;
}

/** The ids of an engine in the vehicle catalogue. Engines of the same size share the first one. */
export const engineIds = ({ engine, generation }: Vehicle): EngineIds => ({
  engineBaseId: engineBaseId(size(engine)),
  aspirationId: aspirationId(engine),
  cylinderHeadTypeId: 6, // overhead camshafts; the sample data has no others
  engineVinId: generation.engines.indexOf(engine) + 1,
});

export const catalogueIds = { typeId, driveTypeId, subModelId };

/** The id in the second vehicle catalogue, which has only cars and trucks. */
export const holvikVehicleId = ({ catalogVehicleId, generation }: Vehicle) =>
  typeOf(generation.body) === 'Car & Truck' ? Number(catalogVehicleId) + 50_000_000 : undefined;

/** The vehicle for a customer's choices. The engine may be missing. */
export const findByChoices = (year: number, modelId: number, { engineVinId }: Partial<EngineIds> = {}) => {
  const choices = vehicles.filter(
    (vehicle) => vehicle.year === year && vehicle.generation.model.modelId === modelId,
  );
  return engineVinId === undefined
    ? choices[0] // the one without an engine, or the only one
    : choices.find(({ engine, generation }) => engine && engine === generation.engines[engineVinId - 1]);
};
