import { z } from 'zod';
import { DrivingCondition, type GarageVehicle, MileageRate } from '../../state/vehicleRecords';

export const mileageRates = Object.values(MileageRate);

const miles = (required: string, invalid: string) =>
  z
    .string()
    .overwrite((text) => text.trim().replace(/,(?=\d{3}\b)/g, ''))
    .min(1, required)
    .regex(/^\d+$/, invalid);
const plainText = (invalid: string) => z.string().regex(/^[a-zA-Z\d ]*$/, invalid);

export const vehicleDetailsSchema = z.object({
  currentMileage: miles('Current Mileage is a required field.', 'Please enter a valid Mileage Number'),
  mileageRate: miles('Mileage rate is a required field.', 'Please enter a valid Mileage.'),
  mileageRateType: z.enum(MileageRate),
  // Allows all printable ASCII characters except the grave accent, braces and the tilde.
  name: z.string().regex(/^[a-z|’ -_]*$/, 'Nickname contains special characters'),
  color: plainText('Color contains special characters'),
  vin: plainText('Vin contains special characters'),
  drivingCondition: z.enum(DrivingCondition),
  sendIntervals: z.boolean(),
});

export type VehicleDetailsValues = z.infer<typeof vehicleDetailsSchema>;

export const toFormValues = ({ maintenance, ...vehicle }: GarageVehicle): VehicleDetailsValues => ({
  currentMileage: maintenance.currentMileage.replaceAll(',', ''),
  mileageRate: maintenance.mileageRate,
  mileageRateType: maintenance.mileageRateType,
  name: vehicle.aliasName,
  color: vehicle.color,
  vin: vehicle.vin,
  drivingCondition: maintenance.drivingCondition,
  sendIntervals: maintenance.sendIntervals,
});

export const applyValues = (
  vehicle: GarageVehicle,
  { name, color, vin, ...maintenance }: VehicleDetailsValues,
): GarageVehicle => ({ ...vehicle, aliasName: name, nickName: name, color, vin, maintenance });
