/*
 * Shows the default vehicle with its title, menu button and card, or an invitation to pick one.
 * The choice depends only on `vehicleId`; the remaining card props go on to `VehicleCard`
 * unchanged.
 */
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Title } from '@/components/kv-mobile-components/typography';
import { moreActions } from '../../components/drawings/pictures';
import { NoVehicleSelectedHeader } from '../../components/no-vehicle/NoVehicleSelectedHeader';
import { VehicleCard, type VehicleCardProps } from '../../components/vehicle-card/VehicleCard';
import { VehicleIcon } from '../../components/vehicle-card/VehicleIcon';

interface VehicleHeaderProps extends VehicleCardProps {
  headerTitle: string;
  onMenuPress: () => void;
}

/** The default vehicle. */
export function VehicleHeader({ headerTitle, onMenuPress, containerStyle, ...card }: VehicleHeaderProps) {
  // `VehicleScreen` spreads no vehicle fields when there is no default vehicle, so the id is
  // undefined here although the other props are set.
  if (!card.vehicleId)
    return (
      <NoVehicleSelectedHeader
        style={[styles.root, containerStyle]}
        description={'Shop your specific vehicle\nto find parts that fit.'}
      />
    );
  // `containerStyle` was taken out of `card`, so it styles this outer view and isn't passed to
  // `VehicleCard` a second time.
  return (
    <View style={[styles.root, containerStyle]}>
      <View style={styles.row}>
        <VehicleIcon name={card.vehicleYear} />
        <Title size={3} role="heading" numberOfLines={1} style={styles.title}>
          {headerTitle}
        </Title>
        <TouchableOpacity
          style={styles.menu}
          onPress={onMenuPress}
          accessibilityRole="button"
          aria-label={`More actions for ${headerTitle}`}
        >
          <Image source={moreActions} style={styles.dots} />
        </TouchableOpacity>
      </View>
      <VehicleCard {...card} showLabel />
    </View>
  );
}

/**
 * The button measures 45 by 45 around dots of 24 by 24, which leaves a larger area to touch.
 */
const styles = StyleSheet.create({
  root: { marginHorizontal: 16, marginBottom: 16 },
  row: { flexDirection: 'row', alignItems: 'center', marginBottom: 12 },
  title: { flex: 1, marginLeft: 8 },
  menu: { width: 45, height: 45, alignItems: 'center', justifyContent: 'center' },
  dots: { width: 24, height: 24 },
});
