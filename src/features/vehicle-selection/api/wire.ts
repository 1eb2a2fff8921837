import type { CatalogueExtras } from '../state/ymmeRecords';

/** The vehicle catalogue's lists of choices. */
export type YearsReply = string[];

export interface MakeReply {
  makeId: number;
  makeName: string;
}
export interface MakesReply {
  popularMakes?: MakeReply[];
  otherMakes?: MakeReply[];
}

export interface ModelReply {
  modelId: number;
  modelName: string;
  modelDisplayName?: string | null;
  vehicleTypeId?: number;
}
export interface ModelsReply {
  popularModels?: ModelReply[];
  otherModels?: ModelReply[];
}

export interface SubModelReply {
  subModelId: number;
  subModelName: string;
  vehicleTypeId?: number;
}

export interface EngineReply extends Omit<CatalogueExtras, 'vehicleTypeId'> {
  engineIds: NonNullable<CatalogueExtras['engineIds']>;
  engineName: string;
}

/** The lists of the older lookups, which know everything but an engine by its name alone. */
export interface IdentificationReplies {
  Year: { vehicleYear: string }[];
  Make: { vehicleMakeName: string }[];
  Model: { listOfModels: string[] };
  Engine: { kvVehicleId: string; kvVehicleEngineName: string }[];
}

/** A vehicle that the older decoder has found. */
export interface IdentifiedVehicleReply {
  kvVehicleId: string;
  vehicleDisplayName: string;
}
