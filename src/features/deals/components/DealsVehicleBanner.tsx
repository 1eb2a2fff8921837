/*
 * Shows a lead text in bold, followed by the default vehicle from the store, beside a vehicle
 * icon.
 */
import { type StyleProp, StyleSheet, Text, type TextStyle, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { useAppSelector } from '@/core/store/hooks';
import VehicleIcon from '@/features/catalogue/components/vehicle-bar/VehicleIcon';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';

interface DealsVehicleBannerProps {
  /** Shown before the vehicle's name. */
  text: string;
  textStyle?: StyleProp<TextStyle>;
}

export function DealsVehicleBanner({ text, textStyle }: DealsVehicleBannerProps) {
  // The empty object keeps the destructuring from throwing when there is no default vehicle; only
  // the lead text remains then. Missing parts are filtered out before joining, so a vehicle with
  // just the year 2015 reads "Fits your 2015", without stray spaces.
  const { year, make, model } = useAppSelector(getDefaultVehicle) ?? {};
  return (
    <View style={styles.row}>
      <VehicleIcon variant="fit" size="medium" />
      <Text style={[styles.text, textStyle]}>
        <Text style={styles.bold}>{text}</Text> {[year, make, model].filter(Boolean).join(' ')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { color: colors.black, fontSize: 12 },
  bold: { fontWeight: '700' },
});
