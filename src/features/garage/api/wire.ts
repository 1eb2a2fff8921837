import type { AcesVehicleAttributes } from '../state/vehicleRecords';

/** A vehicle as the back end sends it. Unknown details are empty or missing. */
export interface VehicleInfo {
  /** The id in the customer's garage. */
  vehicleId?: string;
  /** The catalogue's id of this year, make, model and engine. */
  catalogVehicleId?: string;
  /** Starts with the year and the make. */
  vehicleName?: string;
  year?: string;
  make?: string;
  model?: string;
  engine?: string;
  color?: string;
  nickName?: string;
  vin?: string;
  /** "severe" or "normal". */
  severeOrNormal?: string;
  /** "mileageRatePerDay", "…Week", "…Month" or "…Year". */
  selectMileageRate?: string;
  sendIntervals?: boolean;
  /** May contain commas. */
  estimatedMileage?: string;
  /** Always present, maybe as null, for vehicles from the newer decoder. */
  mileageRate?: string | null;
  hasRecalls?: boolean;
  hasRepairGuides?: boolean;
  hasSpecifications?: boolean;
  vehicleImageURL?: string;
  preferredVehicle?: boolean;
  acesVehicleAttributes?: AcesVehicleAttributes;
}

/** The reply to every request that reads or changes the garage. */
export interface VehiclesReply {
  vehiclesInfo?: VehicleInfo[];
}

/** Adds a vehicle from the vehicle catalogue to the garage. */
export interface AcesVehicleRequest {
  acesVehicleAttributes: {
    engineIds: {
      engineBaseId?: number;
      aspirationId?: number;
      cylinderHeadTypeId?: number;
      engineVinId?: number;
    };
    engineName?: string;
    year?: number;
    makeId: number;
    makeName: string;
    modelId: number;
    modelName: string;
    subModelId?: number;
    subModelName?: string;
    driveTypeId?: number;
    driveTypeName?: string;
    holvikVehicleId?: number;
    regionName?: string;
    vehicleTypeName?: string;
    vehicleTypeId?: number;
  };
}

export interface VehicleEditRequest {
  currentMileage: string;
  drivingCondition: string;
  mileageRate: string;
  mileageRatePer: string;
  sendIntervals: boolean;
  vehicleAlias: string;
  vehicleColor: string;
  vehicleId: string;
  vin: string;
}

export interface ServiceHistoryReply {
  vehicleServiceHistory?: ServiceReply[];
  /** Of all pages. */
  totalCount: number;
}

export interface ServiceReply {
  id: string;
  itemName?: string;
  action?: string;
  /** "MM/DD/YYYY". A space and a time may follow. */
  dateCompleted?: string;
  mileageCompleted: string;
  additionalInfo?: string;
  laborCost?: string;
  laborProvider?: string;
  otherItem?: string;
  otherCost?: string;
  brand?: string;
  partCost?: string;
  partNumber?: string;
  partProvider?: string;
}

export interface ServiceItemRequest {
  vehicleId: string;
  /** Empty for a new service. */
  serviceItemId: string;
  itemName: string;
  action: string;
  mileage: string;
  vehicleCurrentMileage: string;
  /** "MM/DD/YYYY" */
  dateCompleted: string;
  additionalInfo: string;
  laborCost: string;
  laborProvider: string;
  otherCost: string;
  otherItem: string;
  partCost: string;
  partProvider: string;
  partNumber: string;
  brand: string;
  /** "true" or "false" */
  addingEmptyNewItem: string;
}

export interface ServiceItemReply {
  /** Messages for the customer about invalid fields. */
  formExceptions?: string[];
}

/** What is due at each mileage. */
export interface MaintenanceIntervalReply {
  atgResponse: {
    /** "15000 Miles" */
    name: string;
    maintenanceItem: { key: string; value: string[] }[];
  }[];
}

export interface ChapterReply {
  chapterName: string;
  pageID: string;
}

export interface SectionReply {
  sectionName: string;
  pageID: string;
}

export interface SectionTitleReply {
  titleName: string;
  pageID: string;
}

/** One page of the repair guides. Its level decides which of the lists it has. */
export interface RepairGuideReply {
  sections?: SectionReply[];
  /** Grouped by the page id of the section. */
  sectionTitles?: Record<string, SectionTitleReply[]>;
  /** HTML */
  bodyContent?: string;
}

export interface SpecificationCategory {
  specificationId: string;
  specificationName: string;
}

export interface SpecificationDetail {
  specificationId: string;
  specificationDetail: string;
  specificationCaution?: string[];
  specificationImageURL?: string;
  choices?: { name: string }[];
}

/** A part whose location in the vehicle is documented. */
export interface ComponentPart {
  partId: string;
  partName: string;
}

export interface ComponentDetails {
  partId: string;
  partName: string;
  partDescription?: string;
  partImageURL?: string;
}

export interface VehicleRecall {
  /** The recall number. */
  id: string;
  title: string;
  /** "MM/DD/YYYY" */
  date: string;
}
