import type { StackScreenProps } from '@react-navigation/stack';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { Subtitle } from '@/components/kv-mobile-components/typography';
import { leaveScreen } from '@/navigation/leaveScreen';
import { showAlert } from '@/platform/alert';
import type { RepairGuideEntry } from '../../api/repairGuideMappers';
import { getRepairGuidesDetails } from '../../api/repairInformationApi';
import { TopicRow } from '../../components/repair/TopicRow';
import { VehicleCard } from '../../components/vehicle-card/VehicleCard';
import { type GarageRoutes, toVehicleParams } from '../../state/garageRoutes';

/** One level of the repair guides: chapters, sections or titles. */
export function RepairGuidesScreen({ navigation, route }: StackScreenProps<GarageRoutes, 'RepairGuides'>) {
  const { vehicle, repairGuides, breadcrumbs } = route.params;
  const [runOne, isLoading] = useOneAtATime();

  const open = async (entry: RepairGuideEntry) => {
    const path = [...breadcrumbs, entry];
    const page = await getRepairGuidesDetails(entry.pageId, path.length).catch(() => null);
    leaveScreen(navigation, () => {
      if (page?.guides.length)
        navigation.push('RepairGuides', { vehicle, repairGuides: page.guides, breadcrumbs: path });
      else if (page?.html) navigation.push('RepairGuideDrawer', { html: page.html, breadcrumbs: path });
      else showAlert('Kestrova', 'Something went wrong');
    });
  };

  return (
    <View style={styles.screen}>
      <ScrollView contentContainerStyle={styles.content}>
        <VehicleCard {...toVehicleParams(vehicle)} containerStyle={styles.card} />
        {breadcrumbs.length === 0 && (
          <Subtitle size={1} bold role="heading">
            Table of Contents
          </Subtitle>
        )}
        {repairGuides.map((entry) => (
          <TopicRow key={entry.pageId} label={entry.name} onPress={() => void runOne(() => open(entry))} />
        ))}
      </ScrollView>
      <Loading isLoading={isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { padding: 16, paddingBottom: 32 },
  card: { marginBottom: 16 },
});
