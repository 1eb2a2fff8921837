/*
 * Puts the five tabs into a bottom tab navigator with `Tabbar` as its bar, and runs the background
 * hooks beside it. `BackgroundJobs` is a sibling of the navigator and renders nothing. For the
 * vehicle message, a flag in the vehicles state asks for the snackbar, and the effect takes the
 * flag back as it shows the text.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useEffect } from 'react';
import { useOrvexSnackbar } from '@/components/kv-mobile-components/hooks/useOrvexSnackbar';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getVehicleSnackMessage } from '@/features/garage/components/vehicle-card/vehicleTexts';
import { getVehiclesState, setVehicleState } from '@/features/garage/state/vehiclesSlice';
import { useShowNewRewardsProgram } from '@/features/rewards/state/useShowNewRewardsProgram';
import type { TabRoutes } from '../routes';
import { Tabbar } from './Tabbar';
import { tabNavigators } from './tabNavigators';
import { useLaunchPrompt } from './useLaunchPrompt';

/** Shows the new vehicle after each change. */
function useVehicleSnackbar(): void {
  const dispatch = useAppDispatch();
  const { showSnackbar } = useOrvexSnackbar();
  const { showVehicleSnack, defaultVehicle } = useAppSelector(getVehiclesState);
  const displayName = defaultVehicle?.displayName;

  useEffect(() => {
    // While the vehicle has no name, the flag stays set, so the message still comes once the name
    // arrives.
    if (!showVehicleSnack || !displayName) return;
    // Without this reset, a later change of the name would show the message again. The reset
    // itself runs the effect once more, which then stops at the check above.
    dispatch(setVehicleState({ showVehicleSnack: false }));
    showSnackbar({ text: getVehicleSnackMessage(displayName) });
  }, [showVehicleSnack, displayName, dispatch, showSnackbar]);
}

/**
 * Created at module level, because a navigator made during a render would be a new component type
 * each time and lose the state of the tabs.
 */
const Tabs = createBottomTabNavigator<TabRoutes>();

/** A component of its own, because these hooks would render all tabs again. */
function BackgroundJobs() {
  useShowNewRewardsProgram();
  useVehicleSnackbar();
  useLaunchPrompt();
  return null;
}

export const TabScreen = () => (
  <>
    <Tabs.Navigator screenOptions={{ headerShown: false }} tabBar={(props) => <Tabbar {...props} />}>
      <Tabs.Screen name="HomeTab" component={tabNavigators.HomeTab} />
      <Tabs.Screen name="ShopTab" component={tabNavigators.ShopTab} />
      <Tabs.Screen name="StoreTab" component={tabNavigators.StoreTab} />
      <Tabs.Screen name="VehicleTab" component={tabNavigators.VehicleTab} />
      <Tabs.Screen name="AccountTab" component={tabNavigators.AccountTab} />
    </Tabs.Navigator>
    <BackgroundJobs />
  </>
);
