import type { GarageVehicle } from '@/features/garage/state/vehicleRecords';

type ReportedVehicle = Partial<
  Pick<GarageVehicle, 'year' | 'make' | 'model' | 'engineCylinder' | 'vehicleId'>
>;

/** The vehicle fields of all reports. Without a vehicle they are undefined, which means something else than empty. */
export const createVehicleData = (vehicle?: ReportedVehicle | null) => ({
  vehicleYear: vehicle?.year,
  vehicleMake: vehicle?.make,
  vehicleModel: vehicle?.model,
  vehicleEngine: vehicle?.engineCylinder,
  vehicleId: vehicle?.vehicleId,
});
