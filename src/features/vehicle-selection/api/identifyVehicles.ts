import { defaultRAParams, URLBuilderRA } from '@/core/endpoints/urlBuilderRA';
import { getRequest } from '@/core/http/requests';
import type { VehicleLookupMatch } from '@/features/garage/api/vehicleMappers';
import type { IdentifiedVehicleReply } from './wire';

type Mark =
  | { vehicleIdentificationNumber: string }
  | { licensePlateNumber: string; licensePlateState: string };

/** The vehicles that a VIN or a licence plate may stand for. The garage stays as it is. */
export async function identifyVehicles(mark: Mark): Promise<VehicleLookupMatch[]> {
  const query = { ...defaultRAParams, ...mark };
  const matches = await getRequest<IdentifiedVehicleReply[]>(URLBuilderRA.getVINDecoderUrl(), query);
  return matches.map(({ kvVehicleId, vehicleDisplayName }) => ({
    vehicleId: kvVehicleId,
    vehicleDisplayName,
  }));
}
