import { createVehicleData } from '@/analytics/payloads/vehicleData';
import { notifyAboutFailure } from '@/analytics/reporting/notifyAboutError';
import { trackEvent } from '@/analytics/reporting/trackEvent';
import { isAces } from '@/core/configuration/isAces';
import { LOADING_TAGS } from '@/core/constants';
import { URLBuilderNew } from '@/core/endpoints/urlBuilderNew';
import { retryOnce } from '@/core/http/retryOnce';
import { deleteRequest, postRequest } from '@/core/http/requests';
import { withTimeout } from '@/core/withTimeout';
import { whileLoading } from '@/core/store/loading';
import { dispatch } from '@/core/store/storeAccess';
import type { GarageVehicle } from '../state/vehicleRecords';
import { findVehicle, setVehicleState, type VehiclesState } from '../state/vehiclesSlice';
import { addCatalogueVehicle } from './addCatalogueVehicle';
import { changeVehicles, invalidateGarageReads } from './garageRequests';
import { mapVehicleRawToVehicleRequest } from './vehicleMappers';
import type { VehicleEditRequest, VehicleInfo, VehiclesReply } from './wire';

const deleteFromGarage = (key: string) =>
  deleteRequest<VehiclesReply>(
    isAces() ? URLBuilderNew.newRemoveVehicleUrl(key) : URLBuilderNew.removeVehicleUrl(key),
  );

const removeDefault = () =>
  changeVehicles(
    () => deleteFromGarage('defaultVehicle'),
    ({ defaultVehicle }) => !defaultVehicle,
  );

/** Shows the garage as loading meanwhile. Resolves to undefined after a failure. */
const update = (change: () => Promise<VehiclesState>): Promise<VehiclesState | undefined> =>
  whileLoading(LOADING_TAGS.GLOBAL_PROFILE_UPDATE, change).catch(() => undefined);

/** Pass `removeDefaultFirst` for the only vehicle: the back end keeps it while it is the default one. */
export const removeVehicle = (vehicle: GarageVehicle, removeDefaultFirst: boolean) =>
  update(async () => {
    const { vehicleId } = vehicle;
    // Without an id the URL would be the one of the whole garage.
    if (!vehicleId) throw new Error('A vehicle without an id cannot be removed.');
    const remove = async () => {
      const garage = await changeVehicles(
        () => deleteFromGarage(vehicleId),
        (remaining) => !findVehicle({ vehicles: remaining }, vehicleId),
      );
      trackEvent('removeVehicle', {
        ...createVehicleData(vehicle),
        userVehicleCount: String(garage.vehicleCount),
      });
      return garage;
    };
    if (!removeDefaultFirst) return remove();
    const garage = await removeDefault();
    return remove().catch((error: unknown) => {
      // The vehicle wasn't deleted, but it is no longer the default one.
      dispatch(setVehicleState(garage));
      throw error;
    });
  });

export const removeDefaultVehicle = () => update(removeDefault);

/**
 * The older service takes the catalogue's id, which two vehicles of one model share. Each request prefers the one that
 * isn't preferred yet, so a second request corrects a wrong choice.
 */
async function preferByCatalogueId({ vehicleId, catalogVehicleId }: GarageVehicle): Promise<VehiclesReply> {
  const send = () =>
    postRequest<VehiclesReply>(
      URLBuilderNew.updatePreferredVehicleUrl(),
      { vehicleID: catalogVehicleId },
      true,
    );
  const reply = await send();
  const preferred = reply.vehiclesInfo?.find(({ preferredVehicle }) => preferredVehicle);
  const isTwin = preferred?.catalogVehicleId === catalogVehicleId && preferred?.vehicleId !== vehicleId;
  return isTwin ? send() : reply;
}

export const updatePreferredVehicle = (vehicle: GarageVehicle) =>
  update(() =>
    changeVehicles(
      () =>
        isAces()
          ? postRequest(URLBuilderNew.updatePreferredVehicleV2Url(), { vehicleId: vehicle.vehicleId }, true)
          : preferByCatalogueId(vehicle),
      ({ defaultVehicle }) => defaultVehicle?.vehicleId === vehicle.vehicleId,
    ),
  );

/** Saves the details of a vehicle. Rejects after a failure. */
export async function editVehicle(vehicle: GarageVehicle): Promise<unknown> {
  const { maintenance } = vehicle;
  const request: VehicleEditRequest = {
    currentMileage: maintenance.currentMileage,
    drivingCondition: maintenance.drivingCondition?.toLowerCase() ?? '',
    mileageRate: maintenance.mileageRate,
    mileageRatePer: `mileageRatePer${maintenance.mileageRateType || 'Year'}`,
    sendIntervals: maintenance.sendIntervals,
    vehicleAlias: vehicle.aliasName,
    vehicleColor: vehicle.color,
    vehicleId: vehicle.vehicleId,
    vin: vehicle.vin,
  };
  const edit = () => postRequest<{ result?: unknown }>(URLBuilderNew.editVehicleUrl(), request);
  const { result } = await retryOnce(() => withTimeout(edit()));
  invalidateGarageReads();
  return result;
}

/** Adds a vehicle that the newer decoder has found. Null after a failure. */
export async function addAcesVehicleToAccount({
  vehicleInfo,
}: {
  vehicleInfo: VehicleInfo;
}): Promise<VehiclesState | null> {
  try {
    return await addCatalogueVehicle(mapVehicleRawToVehicleRequest(vehicleInfo));
  } catch (error) {
    notifyAboutFailure('addVehicleToAccount', error);
    return null;
  }
}
