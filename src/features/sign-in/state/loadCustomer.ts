import { SCREENS } from '@/analytics';
import { fetchAllUserData, type UserIdentity } from '@/core/session/sessionApi';
import { dispatch, getState } from '@/core/store/storeAccess';
import { getAllLines } from '@/features/cart/state/cartRecords';
import { moveToSaveForLater } from '@/features/cart/state/saveForLaterThunks';
import { fetchVehiclesThunk } from '@/features/garage/state/vehicleThunks';
import { appNavigationContainerRef } from '@/navigation/navigationRef';
import type { LoginRouteParams } from '@/navigation/routes';
import { showAlert } from '@/platform/alert';

/** Saves the line of the cart for which a guest was asked to sign in. */
export async function saveItemAfterLogin(skuNumber?: string): Promise<void> {
  if (!skuNumber) return;
  const line = getAllLines(getState().cart.fullCartData).find((item) => item.skuNumber === skuNumber);
  const failure = line && (await dispatch(moveToSaveForLater(line)));
  if (failure) showAlert('Kestrova', failure);
}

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
