import { defaultRAParams, URLBuilderRA } from '@/core/endpoints/urlBuilderRA';
import { getRequest } from '@/core/http/requests';
import type { VehicleLookupMatch } from '@/features/garage/api/vehicleMappers';
import type { IdentifiedVehicleReply } from './wire';

type Identifier =
  | { vehicleIdentificationNumber: string }
  | { licensePlateNumber: string; licensePlateState: string };

/** Finds the vehicles that match a VIN or a license plate. This doesn't change the garage. */
export async function identifyVehicles(identifier: Identifier): Promise<VehicleLookupMatch[]> {
  const query = { ...defaultRAParams, ...identifier };
  const matches = await getRequest<IdentifiedVehicleReply[]>(URLBuilderRA.getVINDecoderUrl(), query);
  return matches.map(({ kvVehicleId, vehicleDisplayName }) => ({
    vehicleId: kvVehicleId,
    vehicleDisplayName,
  }));
}
