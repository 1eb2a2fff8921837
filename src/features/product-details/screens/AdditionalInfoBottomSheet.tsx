import type { StackScreenProps } from '@react-navigation/stack';
import { StyleSheet, View } from 'react-native';
import { SheetScrollView } from '@/components/kv-mobile-components/bottom-sheet/SheetScrollView';
import { Subtitle, Title } from '@/components/kv-mobile-components/typography';
import { useAppSelector } from '@/core/store/hooks';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';
import type { RootRoutes } from '@/navigation/routes';

const Line = ({ name, text }: { name: string; text: string }) => (
  <View testID={`product-view-details-section-${name}`}>
    <Subtitle size={3} testID={`product-view-details-section-${name}-header-text`}>
      {text}
    </Subtitle>
  </View>
);

/** Notes about fitting a part. */
export function AdditionalInfoBottomSheet({
  route,
}: StackScreenProps<RootRoutes, 'AdditionalInfoBottomSheet'>) {
  const { note, location, application } = route.params.product;
  // Location and application are about the vehicle.
  const hasVehicle = !!useAppSelector(getDefaultVehicle);
  return (
    <SheetScrollView contentContainerStyle={styles.lines}>
      <Title size={3} role="heading">
        Additional Info
      </Title>
      {!!note && <Line name="notes" text={note} />}
      {hasVehicle && !!location && <Line name="location" text={`Location: ${location}`} />}
      {hasVehicle && !!application && <Line name="application" text={`Application: ${application}`} />}
    </SheetScrollView>
  );
}

const styles = StyleSheet.create({ lines: { gap: 12, padding: 16 } });
