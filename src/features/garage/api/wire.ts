import type { AcesVehicleAttributes } from '../state/vehicleRecords';

/** A vehicle as the retailer's back ends describe it. What the customer hasn't told is empty or missing. */
export interface VehicleInfo {
  /** Its id in the customer's garage. */
  vehicleId?: string;
  /** The catalogue's id of this year, make, model and engine. */
  catalogVehicleId?: string;
  /** Begins with the year and the make. */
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
  /** May hold commas. */
  estimatedMileage?: string;
  /** Vehicles of the vehicle catalogue always have it, if only as null. */
  mileageRate?: string | null;
  hasRecalls?: boolean;
  hasRepairGuides?: boolean;
  hasSpecifications?: boolean;
  vehicleImageURL?: string;
  preferredVehicle?: boolean;
  acesVehicleAttributes?: AcesVehicleAttributes;
}

/** The answer to every call that reads or changes the garage. */
export interface VehiclesReply {
  vehiclesInfo?: VehicleInfo[];
}

/** Adds a vehicle of the vehicle catalogue to the garage. */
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

/** One service that was done to a vehicle. */
export interface ServiceHistoryReply {
  vehicleServiceHistory?: ServiceReply[];
  /** Over all pages. */
  totalCount: number;
}

export interface ServiceReply {
  id: string;
  itemName?: string;
  action?: string;
  /** "MM/DD/YYYY", perhaps with a blank and a time after it. */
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
  /** What was wrong with the form, in words for the customer. */
  formExceptions?: string[];
}

/** What is due at each step of the odometer. */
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

/** One page of the repair guides. Which lists it has depends on how deep it lies. */
export interface RepairGuideReply {
  sections?: SectionReply[];
  /** By the page id of their section. */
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

/** A part whose place in the vehicle is known. */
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

/** A notice of the manufacturer. */
export interface VehicleRecall {
  /** The recall's number. */
  id: string;
  title: string;
  /** "MM/DD/YYYY" */
  date: string;
}
