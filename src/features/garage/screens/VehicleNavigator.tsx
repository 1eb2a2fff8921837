import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { VehicleRoutes } from '@/navigation/routes';
import { UpcomingScreen } from '@/navigation/screens/UpcomingScreen';
import { getScreenOptions } from '@/navigation/stack/getScreenOptions';
import { returnToOpenScreens } from '@/navigation/stack/returnToOpenScreens';
import { screenLayout } from '@/navigation/stack/screenLayout';
import { VehicleScreen } from './vehicle/VehicleScreen';

const Stack = createStackNavigator<VehicleRoutes>();

/** The titles of the screens that the garage opens. Whoever builds one gives it an entry of its own below. */
const upcoming: Partial<Record<keyof VehicleRoutes, StackNavigationOptions>> = {
  VehicleDetails: { title: 'Vehicle Details' },
  MaintenanceInterval: { title: '' },
  Recall: {},
  RecallDetails: {},
  ServiceHistory: { title: 'Service History' },
  ServiceHistoryDetails: { title: 'Service Details' },
  AddOrEditService: { title: 'Service Details' },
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
