/*
 * Shows the default vehicle at the top of the sheet and hands presses to the parent through
 * callbacks, so it changes nothing in the store itself. The selected record decides the title, the
 * card's contents and whether shopping without a vehicle is offered. With no record, or one
 * without a vehicleId, the title asks for a choice and just the button for managing vehicles
 * remains.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Title } from '@/components/kv-mobile-components/typography';
import { useAppSelector } from '@/core/store/hooks';
import { Button } from '@/design-system';
import { focusOnTitle } from '@/platform/screen-reader';
import { toVehicleParams } from '../../state/garageRoutes';
import { getDefaultVehicle } from '../../state/vehiclesSlice';
import { VehicleCard } from '../vehicle-card/VehicleCard';
import { VehicleIcon } from '../vehicle-card/VehicleIcon';

interface CurrentVehicleProps {
  onShopWithoutVehicle: () => void;
  onManageVehiclePress: () => void;
  onAddVehicle: () => void;
}

/** The default vehicle, with buttons to shop without it and to open the garage. */
export function CurrentVehicle({
  onShopWithoutVehicle,
  onManageVehiclePress,
  onAddVehicle,
}: CurrentVehicleProps) {
  // Can be undefined: spreading it into the card then adds no props, and the mileage is undefined
  // as well.
  const vehicle = useAppSelector(getDefaultVehicle);
  const title = useRef<View>(null);

  // Runs once after mounting, when the ref already points to the title row. If the default vehicle
  // changes later, the title text follows but this effect doesn't move the focus again.
  useEffect(() => focusOnTitle(title), []);

  return (
    <View style={styles.root}>
      <View ref={title} accessible role="heading" style={styles.title}>
        <VehicleIcon name="known" style={styles.icon} />
        <Title>{vehicle?.vehicleId ? 'Change Vehicle' : 'Select A Vehicle'}</Title>
      </View>
      <VehicleCard
        {...(vehicle && toVehicleParams(vehicle))}
        estimatedMileage={vehicle?.maintenance.currentMileage}
        onAddVehicle={onAddVehicle}
        showLabel
        showShadow
        containerStyle={styles.card}
      />
      <View style={styles.buttons}>
        {!!vehicle?.vehicleId && (
          <Button
            variant="secondary"
            style={styles.button}
            textStyle={styles.label}
            onPress={onShopWithoutVehicle}
            attributes={{ accessibilityLabel: 'shop-without-vehicle' }}
          >
            SHOP WITHOUT VEHICLE
          </Button>
        )}
        <Button
          variant="secondary"
          style={styles.button}
          textStyle={styles.label}
          onPress={onManageVehiclePress}
          attributes={{ accessibilityLabel: 'manage-vehicles' }}
        >
          MANAGE VEHICLES
        </Button>
      </View>
    </View>
  );
}

/**
 * Both buttons have flex 1, so they share the row equally, and the one for managing vehicles fills
 * it when it stands alone.
 */
const styles = StyleSheet.create({
  root: { paddingHorizontal: 16, backgroundColor: colors.white },
  title: { flexDirection: 'row', alignItems: 'center' },
  icon: { marginRight: 8 },
  card: { marginTop: 16, marginBottom: 16 },
  buttons: { flexDirection: 'row', gap: 16, marginBottom: 29 },
  // Leaves enough room for the longer label on a narrow phone.
  button: { flex: 1, paddingHorizontal: 4 },
  label: { marginLeft: 0, marginRight: 0 },
});
