import { SCREENS } from '@/analytics';
import { fetchAllUserData, type UserIdentity } from '@/core/session/sessionApi';
import { dispatch, getState } from '@/core/store/storeAccess';
import { getAllLines } from '@/features/cart/state/cartRecords';
import { moveToSaveForLater } from '@/features/cart/state/saveForLaterThunks';
import { fetchVehiclesThunk } from '@/features/garage/state/vehicleThunks';
import { appNavigationContainerRef } from '@/navigation/navigationRef';
import type { LoginRouteParams } from '@/navigation/routes';
import { showAlert } from '@/platform/alert';

/** Moves an item from the cart to "Save for later". A guest had to sign in for that. */
export async function saveItemAfterLogin(skuNumber?: string): Promise<void> {
  if (!skuNumber) return;
  const line = getAllLines(getState().cart.fullCartData).find((item) => item.skuNumber === skuNumber);
  const failure = line && (await dispatch(moveToSaveForLater(line)));
  if (failure) showAlert('Kestrova', failure);
}

/** "Track My Order" has closed itself for the sign-in, and promises to show the orders after it. */
function showOrders(screenInfoType: LoginRouteParams['screenInfoType']): void {
  const isPromised = screenInfoType?.name === SCREENS.TrackOrder.name;
  const currentRoute: string | undefined = appNavigationContainerRef.getCurrentRoute()?.name;
  // A new customer sees the welcome screen, and has no orders yet.
  if (isPromised && currentRoute === 'Account')
    appNavigationContainerRef.navigate('Tab', {
      screen: 'AccountTab',
      params: { screen: 'OrderHistory', params: undefined, initial: false },
    });
}

/** Loads the data of a customer who has just signed in. */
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
