import type { GarageVehicle } from '@/features/garage/state/vehicleRecords';

type ReportedVehicle = Partial<
  Pick<GarageVehicle, 'year' | 'make' | 'model' | 'engineCylinder' | 'vehicleId'>
>;

/** How reports name a vehicle. Without one the fields have no value, which is something else than an empty one. */
export const createVehicleData = (vehicle?: ReportedVehicle | null) => ({
  vehicleYear: vehicle?.year,
  vehicleMake: vehicle?.make,
  vehicleModel: vehicle?.model,
  vehicleEngine: vehicle?.engineCylinder,
  vehicleId: vehicle?.vehicleId,
});
