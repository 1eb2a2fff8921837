import type { StackScreenProps } from '@react-navigation/stack';
import { View } from 'react-native';
import { useFetch } from '@/components/kv-mobile-components/hooks/useFetch';
import {
  getCarSpecificationCategory,
  getComponentsLocation,
  getRepairGuides,
} from '../../api/repairInformationApi';
import { TopicRow } from '../../components/repair/TopicRow';
import { ListFailure } from '@/components/kv-mobile-components/errors/ListFailure';
import { VehiclePage } from '../../components/VehiclePage';
import type { GarageRoutes } from '../../state/garageRoutes';
import { BlogLinks } from './BlogLinks';

/**
 * Lists the repair information for a vehicle. All screens opened from here show the same vehicle, even if the default
 * one changes.
 */
export function RepairHelpScreen({ navigation, route }: StackScreenProps<GarageRoutes, 'RepairHelp'>) {
  const { vehicle } = route.params;
  const { vehicleId, catalogVehicleId: id } = vehicle;
  const guides = useFetch({ queryFn: () => getRepairGuides(vehicleId) });
  const specifications = useFetch({ queryFn: async () => (id ? getCarSpecificationCategory(id) : []) });
  const components = useFetch({ queryFn: async () => (id ? getComponentsLocation(id) : []) });

  const sources = [guides, specifications, components];
  const failed = sources.filter(({ data }) => !data);

  return (
    <VehiclePage vehicle={vehicle} isLoading={sources.some(({ loading }) => loading)}>
      <View>
        {!!guides.data?.length && (
          <TopicRow
            label="Repair Guides"
            onPress={() =>
              navigation.push('RepairGuides', { vehicle, repairGuides: guides.data ?? [], breadcrumbs: [] })
            }
          />
        )}
        {!!specifications.data?.length && (
          <TopicRow
            label="Specifications"
            onPress={() =>
              navigation.push('SpecificationsRootList', {
                vehicle,
                carSpecificationsRoot: specifications.data ?? [],
              })
            }
          />
        )}
        {!!components.data?.length && (
          <TopicRow
            label="Component Location"
            onPress={() =>
              navigation.push('ComponentsLocation', { vehicle, componentsLocation: components.data ?? [] })
            }
          />
        )}
        {failed.length > 0 && (
          <ListFailure
            isInset
            onRetry={() => {
              for (const source of failed) void source.refetch();
            }}
          />
        )}
      </View>
      <BlogLinks />
    </VehiclePage>
  );
}
