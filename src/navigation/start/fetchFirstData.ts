import { getGlobalConfig } from '@/core/configuration/refreshGlobalConfig';
import { STORAGE_KEYS } from '@/core/constants';
import { ServiceModuleBridge } from '@/core/environment/serviceModuleBridge';
import { getProfileDetails } from '@/core/session/accountThunks';
import { restoreLogin } from '@/core/session/loginState';
import { getItem } from '@/core/storage/storage';
import { store } from '@/core/store/store';
import { getPendingOrder } from '@/features/checkout/state/pendingOrder';

/** Some phones keep the key store when the app is uninstalled. A new installation would then be signed in. */
async function clearOldCookies(): Promise<void> {
  const isFresh = await ServiceModuleBridge.isFreshAppInstalled();
  if (isFresh && !(await getItem(STORAGE_KEYS.IS_NOT_FIRST_TIME_KEY)))
    await ServiceModuleBridge.clearCookies();
}

/** The app may have been closed before an order was answered. */
async function showPendingOrder(): Promise<void> {
  if (!(await getPendingOrder())) return;
  const { showPendingOrderOutcome } =
    await import('@/features/checkout/screens/payment/showPendingOrderOutcome');
  await showPendingOrderOutcome();
}

export async function fetchFirstData(): Promise<void> {
  await clearOldCookies().catch(() => {});
  await restoreLogin().catch(() => {});
  void store.dispatch(getProfileDetails());
  void store.dispatch(getGlobalConfig());
  void showPendingOrder().catch(() => {});
}
