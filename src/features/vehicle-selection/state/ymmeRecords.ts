import type { AcesVehicleRequest } from '@/features/garage/api/wire';

/** Year, make, model, engine: what both pickers ask for, step by step. */

type CatalogueAttributes = AcesVehicleRequest['acesVehicleAttributes'];

/** What the vehicle catalogue tells of a choice, and wants back when the vehicle is saved. */
export type CatalogueExtras = Partial<
  Pick<
    CatalogueAttributes,
    'vehicleTypeId' | 'engineIds' | 'driveTypeId' | 'driveTypeName' | 'regionName' | 'holvikVehicleId'
  >
>;

export interface YmmeSectionItem extends CatalogueExtras {
  id: string;
  /** What the customer sees. */
  title: string;
}

/** A group of choices. */
export interface YmmeSection {
  title: string;
  data: YmmeSectionItem[];
}

/** What has been chosen in the vehicle-catalogue picker. */
export interface YmmeModel extends CatalogueExtras {
  year?: string;
  make?: string;
  makeId?: string;
  model?: string;
  modelId?: string;
  subModel?: string;
  subModelId?: string;
  engine?: string;
  engineId?: string;
}

export const YMME_ACES_CONSTANTS = {
  CUSTOMER_TYPE: 'B2C',
  SALES_CHANNEL: 'ECOMM',
  DEFAULT_VEHICLE_TYPE: 'Car & Truck',
} as const;

export const EMPTY_SECTION: YmmeSection = { title: '', data: [] };
export const EMPTY_SECTION_LIST: YmmeSection[] = [EMPTY_SECTION];
