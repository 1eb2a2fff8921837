/*
 * Types the events of adding, changing, removing and scanning vehicles, and of shopping without
 * one.
 */
import type { NoData, PageFields } from './eventData';

/**
 * All five keys must be present, though each value may be undefined when it isn't known.
 */
interface VehicleFields {
  vehicleYear: string | undefined;
  vehicleMake: string | undefined;
  vehicleModel: string | undefined;
  vehicleEngine: string | undefined;
  vehicleId: string | undefined;
}

/**
 * Shared by `add_vehicle`, which requires a method, and `add_vehicle_failure`, which can leave it
 * out.
 */
type AddMethod = 'YMME' | 'VIN SCAN' | 'Manual VIN Decoder' | 'License Plate';

export interface VehicleEvents {
  add_vehicle: VehicleFields &
    Partial<PageFields> & {
      vehicleAddType: AddMethod;
      vehicleAddLocation?: 'Change Vehicle Modal' | 'Add Vehicle Modal';
      vehicle_interaction_location?: string | null;
      vinId?: string;
      licensePlateState?: string;
      licensePlateNumber?: string;
    };
  add_vehicle_failure: {
    vehicleAddType?: AddMethod;
    errorMsgType: string;
    errorMsg: string;
    /**
     * Spelled with a capital C, so `Link` can't supply this key.
     */
    CustomLinkName: string;
  };
  removeVehicle: VehicleFields & { userVehicleCount: string };
  Change_vehicle: {
    vehicleChangeType: 'Vehicle Details Click' | 'Set as Default';
    vehicleChangeLocation: 'Change Vehicle Modal' | 'Vehicle Tab';
    vehicle_interaction_location?: string | null;
  };
  shop_without_vehicle: Partial<PageFields>;
  error_scan_vin: { errorMsg: string };
  scan_vin_button_click: NoData;
  'Make & Model Interaction': NoData;
  'Manual Vin Interaction': NoData;
  'Vin Interaction': NoData;
  'License Plate Interaction': NoData;
}
