import { createStackNavigator } from '@react-navigation/stack';
import { screenDescriptors } from '@/analytics/screens/screenDescriptors';
import { useCurrentScreenOnReturn } from '@/analytics/screens/useReportScreen';
import { lazyScreen } from '@/navigation/registry/lazyScreen';
import { KVIconList } from '@/components/kv-mobile-components';
import { HeaderIcon } from '@/components/kv-mobile-components/header/HeaderIcon';
import type { VehicleRoutes } from '@/navigation/routes';
import { appStack } from '@/navigation/stack/appStack';
import { getScreenOptions } from '@/navigation/stack/getScreenOptions';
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
const MaintenanceInterval = lazyScreen(
  async () => (await import('./maintenance/MaintenanceIntervalScreen')).MaintenanceIntervalScreen,
);
const Recall = lazyScreen(async () => (await import('./recalls/RecallScreen')).RecallScreen);
const RecallDetails = lazyScreen(
  async () => (await import('./recalls/RecallDetailsScreen')).RecallDetailsScreen,
);
const RepairHelp = lazyScreen(async () => (await import('./repair-help/RepairHelpScreen')).RepairHelpScreen);
const ComponentsLocation = lazyScreen(
  async () => (await import('./component-locations/ComponentsLocationScreen')).ComponentsLocationScreen,
);
const RepairGuides = lazyScreen(
  async () => (await import('./repair-guides/RepairGuidesScreen')).RepairGuidesScreen,
);
const RepairGuideDetails = lazyScreen(
  async () => (await import('./repair-guides/RepairGuideDetailsScreen')).RepairGuideDetailsScreen,
);
const SafetyNotice = lazyScreen(
  async () => (await import('./repair-guides/SafetyNoticeScreen')).SafetyNoticeScreen,
);
const SpecificationsRoot = lazyScreen(
  async () => (await import('./specifications/SpecificationsLists')).SpecificationsRootList,
);
const SpecificationsCategory = lazyScreen(
  async () => (await import('./specifications/SpecificationsLists')).SpecificationsCategoryList,
);
const SpecificationDetails = lazyScreen(
  async () => (await import('./specifications/SpecificationDetailsList')).SpecificationDetailsList,
);

/** The garage and its subpages. Analytics counts them as one screen. */
export function VehicleNavigator() {
  useCurrentScreenOnReturn(screenDescriptors.VehicleScreen, true);
  return (
    <Stack.Navigator {...appStack} screenOptions={({ navigation }) => getScreenOptions(navigation)}>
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
      <Stack.Screen name="RepairHelp" component={RepairHelp} options={{ title: 'Repair Help' }} />
      <Stack.Screen
        name="ComponentsLocation"
        component={ComponentsLocation}
        options={{ title: 'Components Location' }}
      />
      <Stack.Screen
        name="RepairGuides"
        component={RepairGuides}
        options={({ navigation, route: { params } }) => ({
          title: params.breadcrumbs.at(-1)?.name ?? 'Repair Guides',
          headerRight: () =>
            params.breadcrumbs.length === 0 && (
              <HeaderIcon
                icon={KVIconList.informationIos}
                size={20}
                aria-label="repair-guide-safety-notice"
                onPress={() => navigation.push('SafetyNotice')}
              />
            ),
        })}
      />
      <Stack.Screen
        name="RepairGuideDrawer"
        component={RepairGuideDetails}
        options={({ route }) => ({ title: route.params.breadcrumbs.at(-1)?.name })}
      />
      <Stack.Screen name="SafetyNotice" component={SafetyNotice} options={{ title: 'Safety Notice' }} />
      <Stack.Screen
        name="SpecificationsRootList"
        component={SpecificationsRoot}
        options={{ title: 'Specifications' }}
      />
      <Stack.Screen
        name="SpecificationsCategoryList"
        component={SpecificationsCategory}
        options={({ route }) => ({ title: route.params.title })}
      />
      <Stack.Screen
        name="SpecificationDetailsList"
        component={SpecificationDetails}
        options={({ route }) => ({ title: route.params.specificationCategory.specificationName })}
      />
      <Stack.Screen name="MaintenanceInterval" component={MaintenanceInterval} options={{ title: '' }} />
      <Stack.Screen name="Recall" component={Recall} />
      <Stack.Screen name="RecallDetails" component={RecallDetails} options={{ title: '' }} />
    </Stack.Navigator>
  );
}
