import {
  CommonActions,
  getFocusedRouteNameFromRoute,
  type Route,
  StackActions,
} from '@react-navigation/native';
import { closeLayers } from '@/components/kv-mobile-components/elements/layers';
import { appNavigationContainerRef } from './navigationRef';

/** Tabs with screens for one customer: orders, rewards, a vehicle's history. */
const CUSTOMER_TABS = ['AccountTab', 'VehicleTab'];

/** Screens above the tabs with a customer's rewards account, or with a barcode for an order's pickup or refund. */
const CUSTOMER_MODALS = [
  'BopusPickupInstruction',
  'ReceiptBarcode',
  'StandaloneRewardsNavigator',
  'CustomerLookupModal',
  'CustomerLookupBottomSheet',
  'AddRewardsBottomSheet',
  'LinkRewardsBottomSheet',
];

/** This screen stays open: it explains to the customer what the deletion of the account means. */
const isAccountDeleted = (route: Partial<Route<string>>) =>
  getFocusedRouteNameFromRoute(route) === 'AccountDeletionComplete';

/** Closes the former customer's screens, and all menus and sheets, as they may show the customer's data. */
export function closeCustomerScreens(): void {
  closeLayers();
  const root = appNavigationContainerRef.getRootState();
  const routes = root?.routes.filter(({ name }) => !CUSTOMER_MODALS.includes(name)) ?? [];
  if (root && routes.length < root.routes.length)
    appNavigationContainerRef.dispatch(CommonActions.reset({ ...root, routes, index: routes.length - 1 }));
  // The checkout can't continue without the customer.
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
