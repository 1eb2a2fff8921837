import {
  CommonActions,
  getFocusedRouteNameFromRoute,
  type Route,
  StackActions,
} from '@react-navigation/native';
import { closeLayers } from '@/components/kv-mobile-components/elements/layers';
import { appNavigationContainerRef } from './navigationRef';

/** The tabs in which a customer's own screens lie open: orders, rewards, the history of a vehicle. */
const CUSTOMER_TABS = ['AccountTab', 'VehicleTab'];

/**
 * What lies above the tabs and shows a customer's rewards account, or changes it, and the barcodes by which whoever holds
 * the phone is handed an order, or the money for it.
 */
const CUSTOMER_MODALS = [
  'BopusPickupInstruction',
  'ReceiptBarcode',
  'StandaloneRewardsNavigator',
  'CustomerLookupModal',
  'CustomerLookupBottomSheet',
  'AddRewardsBottomSheet',
  'LinkRewardsBottomSheet',
];

/** Who has just deleted the account still reads what that means. */
const isAccountDeleted = (route: Partial<Route<string>>) =>
  getFocusedRouteNameFromRoute(route) === 'AccountDeletionComplete';

/** Closes what belongs to a customer who is gone. A menu may be about something of theirs, so all menus and sheets close. */
export function closeCustomerScreens(): void {
  closeLayers();
  const root = appNavigationContainerRef.getRootState();
  const routes = root?.routes.filter(({ name }) => !CUSTOMER_MODALS.includes(name)) ?? [];
  if (root && routes.length < root.routes.length)
    appNavigationContainerRef.dispatch(CommonActions.reset({ ...root, routes, index: routes.length - 1 }));
  // The order that was being checked out is gone with them.
  if (routes.some(({ name }) => name === 'CheckoutModal'))
    appNavigationContainerRef.dispatch(CommonActions.navigate('Cart'));

  const tabs = routes.find(({ name }) => name === 'Tab')?.state;
  for (const { name, state } of tabs?.routes ?? [])
    if (
      CUSTOMER_TABS.includes(name) &&
      state?.key &&
      state.index &&
      !isAccountDeleted(state.routes[state.index]!)
    )
      appNavigationContainerRef.dispatch({ ...StackActions.popToTop(), target: state.key });
}
