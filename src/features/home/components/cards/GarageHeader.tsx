import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Title } from '@/components/kv-mobile-components/typography';
import { VehicleIcon } from '@/features/garage/components/vehicle-card/VehicleIcon';
import { CardLink } from './CardLink';

interface GarageHeaderProps {
  /** The make of the default vehicle, if there is one. */
  make?: string;
  onPressManageVehicle: () => void;
}

export const GarageHeader = ({ make, onPressManageVehicle }: GarageHeaderProps) => (
  <View style={styles.header}>
    <VehicleIcon name={make} />
    <Title role="heading" numberOfLines={1} testID="my-garage-header" style={styles.title}>
      My Garage
    </Title>
    <CardLink title="Manage Vehicles" onPress={onPressManageVehicle} testID="manage-vehicle-button" />
  </View>
);

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    columnGap: 12,
    minHeight: 56,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: colors.gray1,
  },
  // Without `flexShrink: 0`, a phone would squeeze the title into the rest of the line instead of moving the link to
  // the next one.
  title: { flexGrow: 1, flexShrink: 0 },
});
