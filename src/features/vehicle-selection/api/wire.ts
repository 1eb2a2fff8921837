import type { CatalogueExtras } from '../state/ymmeRecords';

/** Replies of the vehicle catalogue. */
export type YearsReply = string[];

export interface MakeReply {
  makeId: number;
  makeName: string;
}
export interface MakesReply {
  popularMakes?: MakeReply[];
  /** All makes, with the popular ones. */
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
  /** All models, with the popular ones. */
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

/** Replies for the older picker. Only an engine has an id, all other choices are names. */
export interface IdentificationReplies {
  Year: { vehicleYear: string }[];
  Make: { vehicleMakeName: string }[];
  Model: { listOfModels: string[] };
  Engine: { kvVehicleId: string; kvVehicleEngineName: string }[];
}

/** A vehicle from the older decoder. */
export interface IdentifiedVehicleReply {
  kvVehicleId: string;
  vehicleDisplayName: string;
}
