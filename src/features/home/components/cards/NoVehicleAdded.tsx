/*
 * Fills the garage card when there is no vehicle: the header, a short explanation with a drawing,
 * and a button to add a vehicle. It holds no state; both presses are passed in by the parent.
 */
import { StyleSheet, View } from 'react-native';
import { useIsStacked } from '@/components/kv-mobile-components/hooks/useIsStacked';
import { Body } from '@/components/kv-mobile-components/typography';
import { Button } from '@/design-system/button/Button';
import { NoVehicleDrawing } from '@/features/garage/components/drawings/CarDrawing';
import { GarageHeader } from './GarageHeader';

interface NoVehicleAddedProps {
  onPressAddVehicle: () => void;
  onPressManageVehicle: () => void;
}

/**
 * The header gets no make, as there is no vehicle to take it from. The fragment adds no view, so
 * the parent lays out the three parts directly.
 */
export const NoVehicleAdded = ({ onPressAddVehicle, onPressManageVehicle }: NoVehicleAddedProps) => (
  <>
    <GarageHeader onPressManageVehicle={onPressManageVehicle} />
    <View style={[styles.row, useIsStacked() && styles.column]}>
      <View style={styles.texts}>
        <Body size={1} semiBold>
          No Vehicle Selected
        </Body>
        <Body>Shop your specific vehicle to find parts that fit</Body>
      </View>
      <View testID="no-vehicle-selected-image">
        <NoVehicleDrawing />
      </View>
    </View>
    <Button
      size="large"
      onPress={onPressAddVehicle}
      style={styles.button}
      attributes={{ testID: 'add-vehicle-button' }}
    >
      ADD VEHICLE
    </Button>
  </>
);

/**
 * `column-reverse` puts the drawing above the texts, although it comes after them in the code. The
 * button's top margin is removed because the row already has padding below.
 */
const styles = StyleSheet.create({
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  column: { flexDirection: 'column-reverse', alignItems: 'flex-start', paddingVertical: 16 },
  texts: { flexGrow: 1, flexShrink: 1, gap: 4 },
  button: { margin: 16, marginTop: 0 },
});
