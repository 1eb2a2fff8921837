import { SCREENS } from '@/analytics';
import { fetchAllUserData, type UserIdentity } from '@/core/session/sessionApi';
import { dispatch } from '@/core/store/storeAccess';
import { fetchVehiclesThunk } from '@/features/garage/state/vehicleThunks';
import type { LoginRouteParams } from '@/navigation/routes';
import { saveItemAfterLogin } from './saveItemAfterLogin';

/** Loads what belongs to the customer who has just signed in, whichever way. */
export async function loadCustomer({
  screenInfoType,
  saveForLaterItemSku,
}: LoginRouteParams): Promise<UserIdentity> {
  const identity = await fetchAllUserData(screenInfoType?.name === SCREENS.CartScreen.name);
  await saveItemAfterLogin(saveForLaterItemSku);
  void dispatch(fetchVehiclesThunk());
  return identity;
}
