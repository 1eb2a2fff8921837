/*
 * Draws one row of the vehicle list: a wide button with picture and names, and a small menu
 * button. Both hand the whole vehicle back to the caller, which decides what happens. The row's
 * height is also offered to the list, as a property of the component.
 */
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { KVSimpleImage } from '@/components/kv-mobile-components/images/KVImage';
import { Caption } from '@/components/kv-mobile-components/typography';
import { CarDrawing } from '../drawings/CarDrawing';
import type { GarageVehicle } from '../../state/vehicleRecords';
import { moreActions } from '../drawings/pictures';
import { ignoreDoubleTap } from '@/platform/press/doubleTap';

interface VehicleCellProps {
  vehicle: GarageVehicle;
  /**
   * Wrapped so that a quick second tap is ignored; the menu's handler is called directly.
   */
  onCellPress: (vehicle: GarageVehicle) => void;
  onMenuPress: (vehicle: GarageVehicle) => void;
}

/**
 * A minimum, not a fixed height: a nickname above a name of two lines, or large letters, can make
 * the row taller.
 */
const HEIGHT = 80;

/** A vehicle to switch to. The menu button is beside the main button, not inside it, so that screen readers find both. */
export function VehicleCell({ vehicle, onCellPress, onMenuPress }: VehicleCellProps) {
  // The nickname may be empty. It is then left out of the row, and the labels use the full name
  // alone.
  const { aliasName, displayName, imageURL } = vehicle;
  // With a nickname the main button is read as "Weekend, 2012 Ford Mustang GT 5.0L V8", while the
  // menu's label uses only "Weekend". Without a picture URL a drawing fills the same column, so
  // the names stay aligned from row to row.
  return (
    <View style={styles.row}>
      <TouchableOpacity
        style={styles.vehicle}
        activeOpacity={0.6}
        onPress={ignoreDoubleTap(() => onCellPress(vehicle))}
        accessibilityRole="button"
        aria-label={aliasName ? `${aliasName}, ${displayName}` : displayName}
        accessibilityHint="tap-to-set-as-default"
      >
        <View style={styles.picture}>
          {imageURL ? (
            <KVSimpleImage source={{ uri: imageURL }} style={styles.image} resizeMode="contain" />
          ) : (
            <CarDrawing width={84} />
          )}
        </View>
        <View style={styles.texts}>
          {!!aliasName && (
            <Caption style={styles.alias} numberOfLines={1}>
              {aliasName}
            </Caption>
          )}
          <Caption color={colors.gray6} style={styles.name} numberOfLines={2}>
            {displayName}
          </Caption>
        </View>
      </TouchableOpacity>
      <TouchableOpacity
        style={styles.menu}
        onPress={() => onMenuPress(vehicle)}
        accessibilityRole="button"
        aria-label={`See more options for ${aliasName || displayName}`}
      >
        <Image source={moreActions} style={styles.dots} />
      </TouchableOpacity>
    </View>
  );
}
// Lets the list give its "no vehicles" text the height of one row without repeating the number.
VehicleCell.height = HEIGHT;

/**
 * The picture's column has a fixed width, and the texts take what the menu button leaves.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: HEIGHT,
    marginVertical: 4,
    borderRadius: 5,
    backgroundColor: colors.white,
  },
  vehicle: { flex: 1, flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', paddingVertical: 8 },
  picture: { width: 100, marginHorizontal: 16, alignItems: 'center' },
  image: { width: 100, height: 49 },
  texts: { flex: 1 },
  alias: { fontWeight: '500', marginBottom: 6 },
  name: { maxWidth: 204 },
  menu: { width: 45, height: 45, alignItems: 'center', justifyContent: 'center' },
  dots: { width: 24, height: 24 },
});
