import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import { lazyScreen } from '@/navigation/registry/lazyScreen';
import type { VehicleRoutes } from '@/navigation/routes';
import { UpcomingScreen } from '@/navigation/screens/UpcomingScreen';
import { getScreenOptions } from '@/navigation/stack/getScreenOptions';
import { returnToOpenScreens } from '@/navigation/stack/returnToOpenScreens';
import { screenLayout } from '@/navigation/stack/screenLayout';
import { VehicleScreen } from './vehicle/VehicleScreen';

const Stack = createStackNavigator<VehicleRoutes>();

const VehicleDetails = lazyScreen(
  async () => (await import('./details/VehicleDetailsScreen')).VehicleDetailsScreen,
);
const ServiceHistory = lazyScreen(
  async () => (await import('./service-history/ServiceHistoryScreen')).ServiceHistoryScreen,
);
const ServiceHistoryDetails = lazyScreen(
  async () => (await import('./service-details/ServiceHistoryDetailsScreen')).ServiceHistoryDetailsScreen,
);
const AddOrEditService = lazyScreen(
  async () => (await import('./service-form/AddOrEditServiceScreen')).AddOrEditServiceScreen,
);

/** The titles of the screens that the garage opens. Whoever builds one gives it an entry of its own below. */
const upcoming: Partial<Record<keyof VehicleRoutes, StackNavigationOptions>> = {
  MaintenanceInterval: { title: '' },
  Recall: {},
  RecallDetails: {},
  RepairHelp: { title: 'Repair Help' },
  ComponentsLocation: { title: 'Components Location' },
  RepairGuides: { title: 'Repair Guides' },
  RepairGuideDrawer: {},
  SafetyNotice: { title: 'Safety Notice' },
  SpecificationsRootList: { title: 'Specifications' },
  SpecificationsCategoryList: {},
  SpecificationDetailsList: {},
};

/** The garage, and what is opened from it. */
export const VehicleNavigator = () => (
  <Stack.Navigator
    screenOptions={({ navigation }) => getScreenOptions(navigation)}
    screenLayout={screenLayout}
    UNSTABLE_router={returnToOpenScreens}
  >
    <Stack.Screen name="Vehicle" component={VehicleScreen} options={{ headerShown: false }} />
    <Stack.Screen name="VehicleDetails" component={VehicleDetails} options={{ title: 'Vehicle Details' }} />
    <Stack.Screen name="ServiceHistory" component={ServiceHistory} options={{ title: 'Service History' }} />
    <Stack.Screen
      name="ServiceHistoryDetails"
      component={ServiceHistoryDetails}
      options={{ title: 'Service Details' }}
    />
    <Stack.Screen
      name="AddOrEditService"
      component={AddOrEditService}
      options={{ title: 'Service Details' }}
    />
    {Object.entries(upcoming).map(([name, options]) => (
      <Stack.Screen
        key={name}
        name={name as keyof VehicleRoutes}
        component={UpcomingScreen}
        options={options}
      />
    ))}
  </Stack.Navigator>
);
