/*
 * Draws a heading, the number of matches and a `VehicleItem` for each of them, in the order given.
 * It keeps no state and doesn't scroll, so a long list needs a scroll view around it.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Body, Overline, Title } from '@/components/kv-mobile-components/typography';
import type { VehicleMatch } from '../../api/vinApi';
import { VehicleItem } from './VehicleItem';

interface VehicleResultsProps {
  /**
   * `vehicleId` is the React key of a row, so it must be unique within the array. An empty array
   * still shows the heading, with a count of 0.
   */
  vehicleResults: VehicleMatch[];
  /**
   * Gets the same object that is in `vehicleResults`.
   */
  onPressSelectedVehicle: (vehicle: VehicleMatch) => void;
}

/** Lets the customer choose one of several matches. */
export const VehicleResults = ({ vehicleResults, onPressSelectedVehicle }: VehicleResultsProps) => (
  <>
    <View style={styles.header}>
      <Title size={3} role="heading">
        VIN Lookup
      </Title>
      <Body style={styles.subtitle}>
        We found multiple matches for the VIN you entered and listed them below.
      </Body>
    </View>
    <View style={styles.count}>
      <Title size={5}>Choose Your Vehicle</Title>
      <Overline>{`${vehicleResults.length} Vehicles`}</Overline>
    </View>
    {vehicleResults.map((vehicle) => (
      <VehicleItem key={vehicle.vehicleId} vehicle={vehicle} onPress={onPressSelectedVehicle} />
    ))}
  </>
);

const styles = StyleSheet.create({
  header: {
    padding: 16,
    borderBottomWidth: 1,
    borderColor: colors.gray2,
    backgroundColor: colors.white,
  },
  subtitle: { marginTop: 4 },
  count: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 16,
  },
});
