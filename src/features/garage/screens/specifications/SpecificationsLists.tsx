import type { StackScreenProps } from '@react-navigation/stack';
import { FlatList, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { Body } from '@/components/kv-mobile-components/typography';
import { TRY_AGAIN_LATER } from '@/core/constants';
import { leaveScreen } from '@/navigation/leaveScreen';
import { showAlert } from '@/platform/alert';
import { getCarSpecificationCategory } from '../../api/repairInformationApi';
import type { SpecificationCategory } from '../../api/wire';
import { TopicRow } from '../../components/repair/TopicRow';
import { VehicleCard } from '../../components/vehicle-card/VehicleCard';
import { type GarageRoutes, toVehicleParams } from '../../state/garageRoutes';
import type { GarageVehicle } from '../../state/vehicleRecords';

interface ListProps {
  vehicle: GarageVehicle;
  data: SpecificationCategory[];
  onItemPress: (category: SpecificationCategory) => void;
}

const List = ({ vehicle, data, onItemPress }: ListProps) => (
  <FlatList
    style={styles.screen}
    contentContainerStyle={styles.content}
    data={data}
    keyExtractor={({ specificationId, specificationName }) => specificationId + specificationName}
    ListHeaderComponent={
      <View style={styles.header}>
        <VehicleCard {...toVehicleParams(vehicle)} />
        <Body size={2}>Find specific information about your vehicle by clicking a topic below.</Body>
      </View>
    }
    renderItem={({ item }) => <TopicRow label={item.specificationName} onPress={() => onItemPress(item)} />}
  />
);

export function SpecificationsRootList({
  navigation,
  route,
}: StackScreenProps<GarageRoutes, 'SpecificationsRootList'>) {
  const { vehicle, carSpecificationsRoot } = route.params;
  const [runOne, isLoading] = useOneAtATime();

  const open = async ({ specificationId, specificationName: title }: SpecificationCategory) => {
    const categoryList = await getCarSpecificationCategory(
      vehicle.catalogVehicleId ?? '',
      specificationId,
    ).catch(() => null);
    leaveScreen(navigation, () => {
      if (categoryList) navigation.push('SpecificationsCategoryList', { vehicle, title, categoryList });
      else showAlert('Kestrova', TRY_AGAIN_LATER);
    });
  };

  return (
    <View style={styles.screen}>
      <List
        vehicle={vehicle}
        data={carSpecificationsRoot}
        onItemPress={(topic) => void runOne(() => open(topic))}
      />
      <Loading isLoading={isLoading} />
    </View>
  );
}

export const SpecificationsCategoryList = ({
  navigation,
  route: {
    params: { vehicle, categoryList },
  },
}: StackScreenProps<GarageRoutes, 'SpecificationsCategoryList'>) => (
  <List
    vehicle={vehicle}
    data={categoryList}
    onItemPress={(specificationCategory) =>
      navigation.push('SpecificationDetailsList', { vehicle, specificationCategory })
    }
  />
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { padding: 16, paddingBottom: 32 },
  header: { gap: 16, marginBottom: 8 },
});
