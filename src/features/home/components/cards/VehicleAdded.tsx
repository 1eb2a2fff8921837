/*
 * Lays out a chosen vehicle: a header for its make, a row with texts and a picture, and a footer
 * with two actions. It keeps no state of its own. The vehicle arrives as plain strings, and
 * presses leave through the callbacks of the parent. One flag from `useIsStacked` turns both rows
 * into columns together, so the texts and buttons share the width only while they stand side by
 * side.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { useIsStacked } from '@/components/kv-mobile-components/hooks/useIsStacked';
import { KVIconList } from '@/components/kv-mobile-components/icons/KVIconList';
import SharedIcon from '@/components/kv-mobile-components/icons/SharedIcon';
import { KVSimpleImage } from '@/components/kv-mobile-components/images/KVImage';
import { Body, Caption } from '@/components/kv-mobile-components/typography';
import { Button } from '@/design-system/button/Button';
import { getTruncatedDisplayName } from '@/features/garage/components/vehicle-card/vehicleTexts';
import { CardLink } from './CardLink';
import { GarageHeader } from './GarageHeader';

interface VehicleAddedProps {
  vehicleYear?: string;
  vehicleMake?: string;
  vehicleImageURL?: string;
  /**
   * Takes the place of year and make in the heading when it isn't empty. The line below then shows
   * the display name as it is. Without an alias, that name first goes through
   * `getTruncatedDisplayName` together with the year and make used in the heading.
   */
  vehicleAlias?: string;
  vehicleDisplayName?: string;
  onPressAddVehicle: () => void;
  onPressManageVehicle: () => void;
  onPressShopWithoutVehicle: () => void;
}

/**
 * Year and make default to empty strings, so that a missing one never prints "undefined" in the
 * heading. With only the make "ABC", the template gives " ABC", and `trim` removes the space in
 * front.
 */
export function VehicleAdded({
  vehicleYear = '',
  vehicleMake = '',
  vehicleImageURL,
  vehicleAlias,
  vehicleDisplayName,
  onPressAddVehicle,
  onPressManageVehicle,
  onPressShopWithoutVehicle,
}: VehicleAddedProps) {
  // The halves apply only in a row. In a column, their `flex: 1` would divide the height instead
  // of the width.
  const isStacked = useIsStacked();
  return (
    <>
      <GarageHeader make={vehicleMake} onPressManageVehicle={onPressManageVehicle} />
      <View style={[styles.vehicle, isStacked && styles.column]}>
        <View style={[styles.texts, !isStacked && styles.half]}>
          <View style={styles.tag}>
            <Caption testID="currently-shopping-for-text">Currently shopping for</Caption>
          </View>
          <Body size={1} semiBold numberOfLines={2} testID="vehicle-description-header">
            {vehicleAlias || `${vehicleYear} ${vehicleMake}`.trim()}
          </Body>
          <Body size={3} numberOfLines={3} testID="vehicle-description-text">
            {vehicleAlias
              ? vehicleDisplayName
              : getTruncatedDisplayName(vehicleDisplayName, vehicleYear, vehicleMake)}
          </Body>
        </View>
        {vehicleImageURL ? (
          <KVSimpleImage
            source={{ uri: vehicleImageURL }}
            resizeMode="contain"
            testID="vehicle-image"
            style={styles.picture}
          />
        ) : (
          <SharedIcon
            icon={KVIconList.vehicle}
            size={70}
            color={colors.gray6}
            testID="vehicle-default-icon"
          />
        )}
      </View>
      <View style={[styles.footer, isStacked && styles.column]}>
        <View style={!isStacked && styles.half}>
          <Button
            variant="secondary"
            onPress={onPressAddVehicle}
            attributes={{ testID: 'add-vehicle-button' }}
          >
            ADD VEHICLE
          </Button>
        </View>
        <View style={[styles.centred, !isStacked && styles.half]}>
          <CardLink
            title="Shop Without Vehicle"
            onPress={onPressShopWithoutVehicle}
            testID="shop-without-vehicle-button"
          />
        </View>
      </View>
    </>
  );
}

/**
 * `column` has to come after `vehicle` or `footer` in a style array, because the later entry wins
 * for `flexDirection` and `alignItems`. The picture has a fixed height because React Native can't
 * derive the size of a remote image from its address. Its `alignSelf` keeps it centred when the
 * column stretches its children.
 */
const styles = StyleSheet.create({
  vehicle: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: colors.gray1,
  },
  column: { flexDirection: 'column', alignItems: 'stretch' },
  texts: { gap: 2 },
  tag: {
    alignSelf: 'flex-start',
    marginBottom: 4,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 2,
    backgroundColor: colors.gray1,
  },
  picture: { alignSelf: 'center', width: '44%', height: 84 },
  footer: { flexDirection: 'row', alignItems: 'center', gap: 16, padding: 12, paddingHorizontal: 16 },
  half: { flex: 1 },
  centred: { alignItems: 'center' },
});
