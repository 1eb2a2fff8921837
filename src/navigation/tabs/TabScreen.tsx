import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useFetchGlobalConfigAfterBackgroundTimeout } from '@/core/configuration/refreshGlobalConfig';
import { useShowNewRewardsProgram } from '../notBuiltYet';
import type { TabRoutes } from '../routes';
import { Tabbar } from './Tabbar';
import { tabNavigators } from './tabNavigators';
import { useLaunchPrompt } from './useLaunchPrompt';
import { useVehicleSnackbar } from './useVehicleSnackbar';

const Tabs = createBottomTabNavigator<TabRoutes>();

/** The five tabs, and what has to go on in the background as long as they are there. */
export function TabScreen() {
  useShowNewRewardsProgram();
  useFetchGlobalConfigAfterBackgroundTimeout();
  useVehicleSnackbar();
  useLaunchPrompt();

  return (
    <Tabs.Navigator screenOptions={{ headerShown: false }} tabBar={(props) => <Tabbar {...props} />}>
      <Tabs.Screen name="HomeTab" component={tabNavigators.HomeTab} />
      <Tabs.Screen name="ShopTab" component={tabNavigators.ShopTab} />
      <Tabs.Screen name="StoreTab" component={tabNavigators.StoreTab} />
      <Tabs.Screen name="VehicleTab" component={tabNavigators.VehicleTab} />
      <Tabs.Screen name="AccountTab" component={tabNavigators.AccountTab} />
    </Tabs.Navigator>
  );
}
