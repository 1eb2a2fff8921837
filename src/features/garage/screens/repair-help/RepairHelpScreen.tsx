import type { StackScreenProps } from '@react-navigation/stack';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { ListFailure } from '@/components/kv-mobile-components/errors/ListFailure';
import { useFetch } from '@/components/kv-mobile-components/hooks/useFetch';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import {
  getCarSpecificationCategory,
  getComponentsLocation,
  getRepairGuides,
} from '../../api/repairInformationApi';
import { TopicRow } from '../../components/repair/TopicRow';
import { VehicleCard } from '../../components/vehicle-card/VehicleCard';
import { type GarageRoutes, toServicedVehicle } from '../../state/garageRoutes';
import { useGarageCheck } from '../../state/useGarageCheck';
import { BlogLinks } from './BlogLinks';

/** What there is to read about one vehicle. All that opens from here keeps to this vehicle. */
export function RepairHelpScreen({ navigation, route }: StackScreenProps<GarageRoutes, 'RepairHelp'>) {
  const { vehicle } = route.params;
  const { vehicleId, catalogVehicleId: id } = vehicle;
  const guides = useFetch({ queryFn: () => getRepairGuides(vehicleId) });
  const specifications = useFetch({ queryFn: async () => (id ? getCarSpecificationCategory(id) : []) });
  const components = useFetch({ queryFn: async () => (id ? getComponentsLocation(id) : []) });

  const sources = [guides, specifications, components];
  const failed = sources.filter(({ data }) => !data);
  const isLoading = sources.some(({ loading }) => loading);
  useGarageCheck(!isLoading && failed.length > 0);
  if (isLoading)
    return (
      <View style={styles.screen}>
        <Loading isLoading />
      </View>
    );

  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <VehicleCard {...toServicedVehicle(vehicle)} />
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
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { gap: 16, padding: 16, paddingBottom: 32 },
});
