import type { StyleProp, ViewStyle } from 'react-native';
import type { RepairGuideEntry } from '../api/repairGuideMappers';
import type { ComponentPart, SpecificationCategory } from '../api/wire';
import type { ServiceHistoryItem } from './serviceRecords';
import type { GarageVehicle } from './vehicleRecords';

/** The vehicle that a screen was opened for. It stays this one, whatever the customer shops for meanwhile. */
export interface ServicedVehicle {
  vehicleId: string;
  /** What tells two cars of one model apart. */
  vehicleAliasName: string;
  vehicleDisplayName: string;
  vehicleMake: string;
  vehicleYear: string;
  vehicleImageURL: string;
  vehicleCurrentMileage: string;
}

export const toServicedVehicle = (vehicle: GarageVehicle): ServicedVehicle => ({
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
    /** Takes the form's place once it is saved. */
    nextRoute?: 'ServiceHistory';
  };
  MaintenanceInterval: { defaultVehicle: GarageVehicle };
  Recall: { vehicle: GarageVehicle };
  RecallDetails: { style: StyleProp<ViewStyle>; source: () => Promise<{ html: string }> };
  ServiceHistory: ServicedVehicle;
  ServiceHistoryDetails: ServicedVehicle & { vehicleService: ServiceHistoryItem };
  AddOrEditService: ServicedVehicle & {
    /** Fills the form. Without an id it is a new service all the same. */
    serviceToEdit?: Partial<ServiceHistoryItem>;
    onSaveService?: (service: ServiceHistoryItem) => void;
  };
  RepairHelp: { vehicle: GarageVehicle };
  ComponentsLocation: { vehicle: GarageVehicle; componentsLocation: ComponentPart[] };
  RepairGuides: {
    vehicle: GarageVehicle;
    repairGuides: RepairGuideEntry[];
    /** What was pressed so far. None above the chapters. */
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
