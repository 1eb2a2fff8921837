import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, KVIconList, LoadingOverlay } from '@/components/kv-mobile-components';
import { HeaderIcon } from '@/components/kv-mobile-components/header/HeaderIcon';
import { useOneAtATime } from '@/components/kv-mobile-components/hooks/useOneAtATime';
import { Caption, Subtitle, Title } from '@/components/kv-mobile-components/typography';
import { TRY_AGAIN_LATER } from '@/core/constants';
import { leaveScreen } from '@/navigation/leaveScreen';
import { showAlert } from '@/platform/alert';
import { announce } from '@/platform/screen-reader';
import { removeServiceHistoryItem } from '../../api/serviceHistoryApi';
import { VehicleCard } from '../../components/vehicle-card/VehicleCard';
import { formatDay } from '@/core/days';
import type { GarageRoutes } from '../../state/garageRoutes';
import { actionFilters } from '../../state/serviceActions';
import { ServiceHistoryMenu } from './ServiceHistoryMenu';
import { ServiceSection } from './ServiceSection';

/** Shows the cost as the customer entered it, without adding cents. */
const toPrice = (cost?: string) => (cost ? `$${cost}` : '');

/** The details of a service, with a menu to edit or delete it. */
export function ServiceHistoryDetailsScreen({
  navigation,
  route,
}: StackScreenProps<GarageRoutes, 'ServiceHistoryDetails'>) {
  const { vehicleService, ...vehicle } = route.params;
  const [service, setService] = useState(vehicleService);
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const [runOne, isDeleting] = useOneAtATime();

  const remove = async () => {
    const reply = await removeServiceHistoryItem(vehicle.vehicleId, service.serviceItemId);
    if (reply === undefined) showAlert('Kestrova', TRY_AGAIN_LATER);
    else
      leaveScreen(navigation, () => {
        announce(`${service.itemName} deleted`);
        navigation.goBack();
      });
  };
  const confirmRemoval = () =>
    showAlert(service.itemName, 'Are you sure you want to delete this service?', [
      { text: 'Cancel' },
      { text: 'Delete', style: 'destructive', onPress: () => void runOne(remove) },
    ]);

  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <VehicleCard {...vehicle} />
      <View style={styles.header}>
        <View style={styles.titles}>
          <Title size={3} numberOfLines={1} role="heading">
            {service.itemName}
          </Title>
          <Subtitle size={3}>{formatDay(service.dateCompleted, 'MM/DD/YYYY')}</Subtitle>
        </View>
        <HeaderIcon
          icon={KVIconList.more}
          size={28}
          color={colors.black}
          aria-label={`More actions for ${service.itemName}`}
          onPress={() => setIsMenuOpen(true)}
        />
      </View>
      <ServiceSection
        rows={[
          {
            label: 'Action',
            value: actionFilters.find(({ value }) => value === service.action)?.label ?? service.action,
          },
          { label: 'Mileage', value: `${service.mileage} miles` },
        ]}
      />
      <ServiceSection
        label="Part"
        rows={[
          { label: 'Brand', value: service.brand },
          { label: 'Part Provider', value: service.partProvider },
          { label: 'Part Number', value: service.partNumber },
          { label: 'Part Cost', value: toPrice(service.partCost) },
        ]}
      />
      <ServiceSection
        label="Labor"
        rows={[
          { label: 'Labor Provider', value: service.laborProvider },
          { label: 'Labor Cost', value: toPrice(service.laborCost) },
        ]}
      />
      <ServiceSection
        label="Other"
        rows={[
          { label: 'Item', value: service.otherItem },
          { label: 'Cost', value: toPrice(service.otherCost) },
        ]}
      />
      {!!service.additionalInfo && (
        <View style={styles.notes}>
          <Subtitle size={2} semiBold role="heading">
            Notes
          </Subtitle>
          <Caption color={colors.gray5}>{service.additionalInfo}</Caption>
        </View>
      )}
      {isMenuOpen && (
        <ServiceHistoryMenu
          title={service.itemName}
          onClose={() => setIsMenuOpen(false)}
          onEdit={() =>
            navigation.navigate('AddOrEditService', {
              ...vehicle,
              serviceToEdit: service,
              onSaveService: setService,
            })
          }
          onDelete={confirmRemoval}
        />
      )}
      <LoadingOverlay loading={isDeleting} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { padding: 12 },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 16,
    borderBottomWidth: 1,
    borderColor: colors.gray1,
  },
  titles: { flex: 1 },
  notes: { gap: 12, marginTop: 24 },
});
