/*
 * Checks the details form of a vehicle and renames its fields to those of a garage vehicle. The
 * route looks up the vehicle by the returned id and copies the change onto it.
 */
import { z } from 'zod';
import type { GarageVehicle } from '../world/types';

/**
 * "128,950" becomes 128950. An empty text becomes undefined, while "0" stays a real 0.
 */
const number = z
  .string()
  .regex(/^[\d,]*$/, 'Please enter a number.')
  .transform((digits) => (digits ? Number(digits.replaceAll(',', '')) : undefined));

const details = z.object({
  vehicleId: z.string().min(1),
  currentMileage: number,
  mileageRate: number,
  mileageRatePer: z.enum([
    'mileageRatePerDay',
    'mileageRatePerWeek',
    'mileageRatePerMonth',
    'mileageRatePerYear',
  ]),
  drivingCondition: z.enum(['normal', 'severe', '']).transform((condition) => condition || undefined),
  sendIntervals: z.boolean(),
  vehicleAlias: z.string().max(20, 'Vehicle name must be 20 characters or less'),
  vehicleColor: z.string().max(20, 'Color must be 20 characters or less'),
  vin: z.string(),
});

/** Reads the form for a vehicle's details. An empty field deletes the value. */
export const readVehicleDetails = (
  body: unknown,
): { vehicleId: string; change: Omit<Partial<GarageVehicle>, 'vehicleId'> } => {
  // Three fields have other names in the garage. The rest pass through unchanged.
  const { vehicleId, currentMileage, vehicleAlias, vehicleColor, ...change } = details.parse(body);
  return {
    vehicleId,
    change: { ...change, estimatedMileage: currentMileage, nickName: vehicleAlias, color: vehicleColor },
  };
};
