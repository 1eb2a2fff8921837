import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { LinkButton } from '@/components/kv-mobile-components';
import { useIsStacked } from '@/components/kv-mobile-components/hooks/useIsStacked';
import { Body } from '@/components/kv-mobile-components/typography';
import { useAppSelector } from '@/core/store/hooks';
import { Button } from '@/design-system';
import { fitmentStyles, getFitmentStatus } from '@/features/catalogue/components/fitment/fitmentStyles';
import { useFitmentActions } from '@/features/catalogue/components/fitment/useFitmentActions';
import VehicleIcon from '@/features/catalogue/components/vehicle-bar/VehicleIcon';
import { VehicleFitment } from '@/features/fulfillment/state/fulfillmentRecords';
import { getDefaultVehicle, mayHaveVehicles } from '@/features/garage/state/vehiclesSlice';

interface PDPVehicleFitmentProps {
  vehicleFitmentLabel: VehicleFitment;
  recordType: string;
  /** The path of the product page. */
  seoUrl: string;
  applyOutline?: boolean;
  /** Awaited before the customer chooses a vehicle. */
  onGoToYmme?: () => unknown;
  style?: StyleProp<ViewStyle>;
}

/** Says whether the part fits the chosen vehicle, and what to do when it doesn't. */
export function PDPVehicleFitment({
  vehicleFitmentLabel,
  recordType,
  seoUrl,
  applyOutline = false,
  onGoToYmme,
  style,
}: PDPVehicleFitmentProps) {
  const vehicleName = useAppSelector(getDefaultVehicle)?.displayName;
  const hasVehicles = useAppSelector(mayHaveVehicles);
  const { chooseVehicle, showFittingParts } = useFitmentActions(seoUrl, onGoToYmme);
  const isStacked = useIsStacked();
  if (recordType === 'nonapp' || vehicleFitmentLabel === VehicleFitment.NOT_VEHICLE_SPECIFIC) return null;
  const fitment = getFitmentStatus(vehicleFitmentLabel, vehicleName);
  const { icon, background, border } = fitmentStyles[fitment];

  const change = <LinkButton title="Change Vehicle" onPress={chooseVehicle} textStyle={styles.link} />;
  const choose = fitment === 'unknown' && (
    <Button variant="pill-secondary" onPress={chooseVehicle}>
      {hasVehicles ? 'Select a vehicle' : 'Add a vehicle'}
    </Button>
  );

  return (
    <View testID="vehicle-fitment-button" style={style}>
      <View
        testID="vehicle-fitment"
        style={[
          styles.banner,
          { backgroundColor: background },
          applyOutline && [styles.outline, { borderColor: border }],
        ]}
      >
        <VehicleIcon variant={icon} />
        <View style={styles.column}>
          <View style={styles.line}>
            <Body>
              {fitment === 'FIT' && <Body bold>Fits your </Body>}
              {fitment === 'DOESNOTFIT' && (
                <>
                  <Body bold>Doesn't fit </Body>your{' '}
                </>
              )}
              {fitment === 'NEED_MORE_INFO' && <Body bold>More info needed for your </Body>}
              {fitment === 'unknown' ? <Body bold>Check if it fits</Body> : vehicleName}
            </Body>
            {(fitment === 'FIT' || fitment === 'NEED_MORE_INFO') && change}
          </View>
          {fitment === 'DOESNOTFIT' && (
            <View style={styles.actions}>
              {change}
              <Button variant="pill-secondary" onPress={showFittingParts}>
                See parts that fit
              </Button>
            </View>
          )}
          {isStacked && choose}
        </View>
        {!isStacked && choose}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12, paddingHorizontal: 12 },
  outline: { borderWidth: 1, borderRadius: 8 },
  column: { flex: 1, gap: 12 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, rowGap: 4 },
  link: { fontSize: 14, lineHeight: 21 },
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 16,
  },
});
