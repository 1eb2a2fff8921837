import { AppCenterTracker } from '@/analytics/reporting/appCenterTracker';
import { STORAGE_KEYS } from '@/core/constants';
import { removeItem } from '@/core/storage/storage';
import { dispatch } from '@/core/store/storeAccess';
import { clearCart } from '@/features/cart/state/cartSlice';
import { cancelLineChanges } from '@/features/cart/state/lineChanges';
import { cleanAllPersistentCartItems } from '@/features/cart/state/persistentCart';
import { clearSaveForLater } from '@/features/cart/state/saveForLaterSlice';
import { forgetPendingOrder } from '@/features/checkout/state/pendingOrder';
import { ownAddresses } from '@/features/checkout/state/ownAddresses';
import { initialState as noVehicles, setVehicleState } from '@/features/garage/state/vehiclesSlice';
import { clearStores } from '@/features/stores/state/storesSlice';
import { resetStoreToInitialValues } from './userSlice';

/** Removes the customer's data from the phone's storage. */
export function clearStoredCustomerData(): void {
  void cleanAllPersistentCartItems();
  void forgetPendingOrder();
  void ownAddresses.clear();
  void removeItem(STORAGE_KEYS.RECENTLY_SEARCHED);
}

/** Removes all data of the customer from the store and from the phone. The next customer must find nothing. */
export function resetCustomer(): void {
  dispatch(setVehicleState(noVehicles));
  cancelLineChanges();
  dispatch(clearCart());
  dispatch(clearSaveForLater());
  dispatch(clearStores());
  dispatch(resetStoreToInitialValues());
  clearStoredCustomerData();
  AppCenterTracker.setUserId('');
}
