import { SCREENS } from '@/analytics';
import { fetchAllUserData, type UserIdentity } from '@/core/session/sessionApi';
import { dispatch } from '@/core/store/storeAccess';
import { fetchVehiclesThunk } from '@/features/garage/state/vehicleThunks';
import { appNavigationContainerRef } from '@/navigation/navigationRef';
import type { LoginRouteParams } from '@/navigation/routes';
import { saveItemAfterLogin } from './saveItemAfterLogin';

/** The way in from "Track My Order" has promised them, and closed that screen. */
function showOrders(screenInfoType: LoginRouteParams['screenInfoType']): void {
  const isPromised = screenInfoType?.name === SCREENS.TrackOrder.name;
  const currentRoute: string | undefined = appNavigationContainerRef.getCurrentRoute()?.name;
  // Whoever has just got an account is being welcomed, and has no orders.
  if (isPromised && currentRoute === 'Account')
    appNavigationContainerRef.navigate('Tab', {
      screen: 'AccountTab',
      params: { screen: 'OrderHistory', params: undefined, initial: false },
    });
}

/** Loads what belongs to the customer who has just signed in, whichever way. */
export async function loadCustomer({
  screenInfoType,
  saveForLaterItemSku,
}: LoginRouteParams): Promise<UserIdentity> {
  showOrders(screenInfoType);
  const identity = await fetchAllUserData(screenInfoType?.name === SCREENS.CartScreen.name);
  await saveItemAfterLogin(saveForLaterItemSku);
  void dispatch(fetchVehiclesThunk());
  return identity;
}
