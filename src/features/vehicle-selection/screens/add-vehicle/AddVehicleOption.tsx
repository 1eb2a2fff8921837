/*
 * Draws one pressable row for a way to add a vehicle. The caller passes a value of
 * `ADD_VEHICLE_OPTIONS`, and the `options` table gives the title, description and icon for it.
 * What a press does is up to the caller.
 */
import type { ComponentType } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components';
import { Caption, Title } from '@/components/kv-mobile-components/typography';
import { LicensePlateSearchIcon, VehicleSearchIcon, VinSearchIcon, VinTypeIcon } from './icons';

/**
 * `as const` keeps the values as literal types. Without it `Option` would be any string, and the
 * table below could miss an entry unnoticed.
 */
export const ADD_VEHICLE_OPTIONS = {
  SCANVIN: 'vin',
  TYPEVIN: 'typeVin',
  YMME: 'ymme',
  LICENSEPLATE: 'licensePlate',
} as const;
type Option = (typeof ADD_VEHICLE_OPTIONS)[keyof typeof ADD_VEHICLE_OPTIONS];

/**
 * The `Record` type demands an entry for each way, so a new value above doesn't compile until it
 * has its texts and icon here. The keys are the values and not the names: `SCANVIN` is found under
 * `vin`.
 */
const options: Record<Option, { title: string; description: string; Icon: ComponentType<{ fill: string }> }> =
  {
    ymme: {
      title: 'Make & Model',
      description: 'Search by Year, Make, Model and Engine',
      Icon: VehicleSearchIcon,
    },
    typeVin: {
      title: 'Type VIN Manually',
      description: 'Input Your Vehicle Information Number',
      Icon: VinTypeIcon,
    },
    vin: { title: 'Scan VIN', description: 'Scan Your Vehicle Information Number', Icon: VinSearchIcon },
    licensePlate: {
      title: 'License Plate',
      description: 'Search by State License Plate',
      Icon: LicensePlateSearchIcon,
    },
  };

export function AddVehicleOption({ type, onPress }: { type: Option; onPress: () => void }) {
  const { title, description, Icon } = options[type];
  // The label replaces the texts inside for screen readers, so they announce the description and
  // not the title.
  return (
    <Pressable
      role="button"
      aria-label={description}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.disc}>
        <Icon fill={colors.gray1} />
      </View>
      <View style={styles.texts}>
        <Title>{title}</Title>
        <Caption color={colors.gray6}>{description}</Caption>
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 82,
    paddingHorizontal: 16,
    borderRadius: 4,
    backgroundColor: colors.gray1,
  },
  pressed: { backgroundColor: colors.gray2 },
  disc: {
    width: 50,
    height: 50,
    borderRadius: 25,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.gray6,
  },
  texts: { flex: 1, marginLeft: 16 },
});
