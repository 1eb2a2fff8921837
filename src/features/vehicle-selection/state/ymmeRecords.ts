import type { AcesVehicleRequest } from '@/features/garage/api/wire';

/** "Ymme" stands for year, make, model and engine, the steps of both pickers. */

type CatalogueAttributes = AcesVehicleRequest['acesVehicleAttributes'];

/** Additional data of a choice. The vehicle catalogue needs it when the vehicle is saved. */
export type CatalogueExtras = Partial<
  Pick<
    CatalogueAttributes,
    'vehicleTypeId' | 'engineIds' | 'driveTypeId' | 'driveTypeName' | 'regionName' | 'holvikVehicleId'
  >
>;

export interface YmmeSectionItem extends CatalogueExtras {
  id: string;
  title: string;
}

/** A group of choices. */
export interface YmmeSection {
  title: string;
  data: YmmeSectionItem[];
}

/** The choices in the newer picker. */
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
