import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useShowNewRewardsProgram } from '@/features/rewards/state/useShowNewRewardsProgram';
import type { TabRoutes } from '../routes';
import { Tabbar } from './Tabbar';
import { tabNavigators } from './tabNavigators';
import { useLaunchPrompt } from './useLaunchPrompt';
import { useVehicleSnackbar } from './useVehicleSnackbar';

const Tabs = createBottomTabNavigator<TabRoutes>();

/** What goes on as long as the tabs are there. Apart from them, as its state would draw them all anew. */
function BackgroundJobs() {
  useShowNewRewardsProgram();
  useVehicleSnackbar();
  useLaunchPrompt();
  return null;
}

/** The five tabs. */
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
