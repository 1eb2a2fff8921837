import {
  CommonActions,
  getFocusedRouteNameFromRoute,
  type Route,
  StackActions,
} from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { useIsOpen } from '@/components/kv-mobile-components/hooks/useIsOpen';
import { LOADING_TAGS } from '@/core/constants';
import { followOtherPhones } from '@/core/session/pageHeader';
import { completeUserData, fetchAllUserData } from '@/core/session/sessionApi';
import { profileIdSelector } from '@/core/session/userSlice';
import { useAppSelector, useIsLoading } from '@/core/store/hooks';
import { tellOfNewVehicle } from '@/features/garage/state/tellOfNewVehicle';
import { keepStoreCurrent } from '@/features/stores/state/keepStoreCurrent';
import { addAppStateListener, getAppState } from '@/platform/app-state';
import { onNetworkReturn } from '@/platform/network-state/onNetworkReturn';
import { appNavigationContainerRef } from './navigationRef';

/** The tabs in which a customer's own screens lie open: orders, rewards, the history of a vehicle. */
const OWN_TABS = ['AccountTab', 'VehicleTab'];

/**
 * What lies above the tabs and shows a customer's rewards account, or changes it, and the barcodes by which whoever holds
 * the phone is handed an order, or the money for it.
 */
const OWN_MODALS = [
  'BopusPickupInstruction',
  'ReceiptBarcode',
  'StandaloneRewardsNavigator',
  'CustomerLookupModal',
  'CustomerLookupBottomSheet',
  'AddRewardsBottomSheet',
  'LinkRewardsBottomSheet',
];

/** Who has just deleted the account still reads what that means. */
const isFarewell = (route: Partial<Route<string>>) =>
  getFocusedRouteNameFromRoute(route) === 'AccountDeletionComplete';

function leaveOwnScreens(): void {
  const root = appNavigationContainerRef.getRootState();
  const routes = root?.routes.filter(({ name }) => !OWN_MODALS.includes(name)) ?? [];
  if (root && routes.length < root.routes.length)
    appNavigationContainerRef.dispatch(CommonActions.reset({ ...root, routes, index: routes.length - 1 }));
  // The order that was being checked out is gone with them.
  if (routes.some(({ name }) => name === 'CheckoutModal'))
    appNavigationContainerRef.dispatch(CommonActions.navigate('Cart'));

  const tabs = routes.find(({ name }) => name === 'Tab')?.state;
  for (const { name, state } of tabs?.routes ?? [])
    if (OWN_TABS.includes(name) && state?.key && state.index && !isFarewell(state.routes[state.index]!))
      appNavigationContainerRef.dispatch({ ...StackActions.popToTop(), target: state.key });
}

const RETRY_MS = 10_000;

/**
 * One bad moment of the network at the start, too short to count as a lost one, mustn't leave the customer without their
 * store and vehicle: with each visit of a screen and every few seconds they are asked for again.
 */
function useCompleteUserData() {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isOpen = useIsOpen();
  const complete = useCallback(
    async function ask(): Promise<void> {
      clearTimeout(timer.current);
      const isMissing = getAppState() === 'active' && (await completeUserData());
      clearTimeout(timer.current);
      if (isMissing && isOpen()) timer.current = setTimeout(() => void ask(), RETRY_MS);
    },
    [isOpen],
  );

  const isReading = useIsLoading(LOADING_TAGS.GET_PROFILE_DETAILS);
  useEffect(() => {
    if (!isReading) void complete();
  }, [isReading, complete]);
  useEffect(() => () => clearTimeout(timer.current), []);
  return complete;
}

/**
 * Closes what belongs to a customer who is gone, and asks again for what the back end could not say of the present one, or
 * may say otherwise by now: whether their store is open, and what another phone has changed.
 */
export function FollowCustomer() {
  const profileId = useAppSelector(profileIdSelector);
  const last = useRef(profileId);
  useEffect(() => {
    if (last.current && last.current !== profileId) leaveOwnScreens();
    last.current = profileId;
  }, [profileId]);

  const complete = useCompleteUserData();
  useEffect(() => {
    const readAnew = () => void tellOfNewVehicle(fetchAllUserData()).then(complete);
    const visit = () => {
      void complete();
      void keepStoreCurrent();
      // The screen doesn't depend on it, and has its own word for a lost connection.
      followOtherPhones().catch(() => {});
    };
    const stops = [
      appNavigationContainerRef.addListener('state', visit),
      // Another phone of theirs may have changed the cart, the store or the garage meanwhile.
      addAppStateListener((state) => {
        if (state === 'active') readAnew();
      }),
      // What has failed without a network mustn't stay so, such as the cart.
      onNetworkReturn(readAnew),
    ];
    return () => stops.forEach((stop) => stop());
  }, [complete]);
  return null;
}
