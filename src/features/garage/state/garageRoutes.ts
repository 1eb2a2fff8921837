import type { StyleProp, ViewStyle } from 'react-native';
import type { RepairGuideEntry } from '../api/repairGuideMappers';
import type { ComponentPart, SpecificationCategory } from '../api/wire';
import type { ServiceHistoryItem } from './serviceRecords';
import type { GarageVehicle } from './vehicleRecords';

/** The vehicle that a screen was opened for. It doesn't change with the default vehicle. */
export interface VehicleParams {
  vehicleId: string;
  /** Distinguishes two cars of the same model. */
  vehicleAliasName: string;
  vehicleDisplayName: string;
  vehicleMake: string;
  vehicleYear: string;
  vehicleImageURL: string;
  vehicleCurrentMileage: string;
}

export const toVehicleParams = (vehicle: GarageVehicle): VehicleParams => ({
  vehicleId: vehicle.vehicleId,
  vehicleAliasName: vehicle.aliasName,
  vehicleDisplayName: vehicle.displayName,
  vehicleMake: vehicle.make,
  vehicleYear: vehicle.year,
  vehicleImageURL: vehicle.imageURL,
  vehicleCurrentMileage: vehicle.maintenance.currentMileage,
});

export type GarageRoutes = {
  Vehicle: undefined;
  VehicleDetails: {
    vehicle: GarageVehicle;
    /** Replaces the form once it is saved. */
    nextRoute?: 'ServiceHistory';
  };
  MaintenanceInterval: { defaultVehicle: GarageVehicle };
  Recall: { vehicle: GarageVehicle };
  RecallDetails: { style: StyleProp<ViewStyle>; source: () => Promise<{ html: string }> };
  ServiceHistory: VehicleParams;
  ServiceHistoryDetails: VehicleParams & { vehicleService: ServiceHistoryItem };
  AddOrEditService: VehicleParams & {
    /** Prefills the form. Without an id, it becomes a new service. */
    serviceToEdit?: Partial<ServiceHistoryItem>;
    onSaveService?: (service: ServiceHistoryItem) => void;
  };
  RepairHelp: { vehicle: GarageVehicle };
  ComponentsLocation: { vehicle: GarageVehicle; componentsLocation: ComponentPart[] };
  RepairGuides: {
    vehicle: GarageVehicle;
    repairGuides: RepairGuideEntry[];
    /** The entries opened so far. Empty at the chapters. */
    breadcrumbs: RepairGuideEntry[];
  };
  RepairGuideDrawer: { html: string; breadcrumbs: RepairGuideEntry[] };
  SafetyNotice: undefined;
  SpecificationsRootList: { vehicle: GarageVehicle; carSpecificationsRoot: SpecificationCategory[] };
  SpecificationsCategoryList: {
    vehicle: GarageVehicle;
    title: string;
    categoryList: SpecificationCategory[];
  };
  SpecificationDetailsList: { vehicle: GarageVehicle; specificationCategory: SpecificationCategory };
};
