/*
 * Renders a banner that tells whether a part fits the customer's vehicle. The fitment label and
 * the name of the default vehicle are reduced to one answer, and that answer decides the icon, the
 * colours, the text and the actions. Depending on it, the customer can change or choose a vehicle,
 * or go to a shelf of parts that do fit. Parts that aren't tied to a vehicle get no banner.
 */
import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ProductFindingMethod } from '@/analytics/payloads/productFinding';
import { LinkButton } from '@/components/kv-mobile-components';
import { useIsCramped } from '@/components/kv-mobile-components/hooks/useIsCramped';
import { Body } from '@/components/kv-mobile-components/typography';
import { STORAGE_KEYS } from '@/core/constants';
import { setItem } from '@/core/storage/storage';
import { useAppSelector } from '@/core/store/hooks';
import { Button } from '@/design-system';
import { getShelfPath } from '@/features/catalogue/api/getShelfPath';
import { fitmentLooks, getFitmentAnswer } from '@/features/catalogue/components/fitment/fitmentLooks';
import VehicleIcon from '@/features/catalogue/components/vehicle-bar/VehicleIcon';
import { VehicleFitment } from '@/features/fulfillment/state/fulfillmentRecords';
import { useChooseVehicle } from '@/features/garage/components/change-vehicle-sheet/useChooseVehicle';
import { getDefaultVehicle, mayHaveVehicles } from '@/features/garage/state/vehiclesSlice';
import type { ProductRoutes } from '@/navigation/routes';

interface PDPVehicleFitmentProps {
  /**
   * The value NOT_VEHICLE_SPECIFIC hides the banner.
   */
  vehicleFitmentLabel: VehicleFitment;
  /**
   * The value 'nonapp' hides the banner, whatever the fitment label says.
   */
  recordType: string;
  /** The path of the product's page. */
  seoUrl: string;
  /**
   * Draws a rounded border in the colour that belongs to the answer.
   */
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
  const navigation = useNavigation<StackNavigationProp<ProductRoutes>>();
  const vehicleName = useAppSelector(getDefaultVehicle)?.displayName;
  // Changes only the wording of the button for an unknown fit: "Select a vehicle" or "Add a
  // vehicle".
  const hasSome = useAppSelector(mayHaveVehicles);
  const openVehicleSheet = useChooseVehicle();
  const isCramped = useIsCramped();
  // This return has to stay below the hooks, because React needs the same hooks in the same order
  // on each render.
  if (recordType === 'nonapp' || vehicleFitmentLabel === VehicleFitment.NOT_VEHICLE_SPECIFIC) return null;
  const answer = getFitmentAnswer(vehicleFitmentLabel, vehicleName);
  // Each answer needs an entry in fitmentLooks, since its fields are read without a check.
  const { icon, ground, border } = fitmentLooks[answer];

  // The steps run strictly one after the other. If storing the location or the caller's callback
  // rejects, the sheet doesn't open.
  const chooseVehicle = async () => {
    // Stored before the sheet opens, so that the location is already there when the customer picks
    // a vehicle.
    await setItem(STORAGE_KEYS.VEHICLE_INTERACTION_LOCATION, 'Check if this fits your vehicle');
    // The callback may return a promise or a plain value, as await accepts both. Without a
    // callback this step does nothing.
    await onGoToYmme?.();
    openVehicleSheet();
  };
  // Pushing puts a new shelf on top of the stack, even if the customer came from another shelf, so
  // going back leads to this product again.
  const showFittingParts = () => {
    // With an empty path there is no shelf to derive, and the press has no effect.
    if (seoUrl)
      navigation.push('Shelf', {
        seoUrl: getShelfPath(seoUrl),
        productFindingMethod: ProductFindingMethod.ProductFitmentBanner,
      });
  };
  // One element serves two layouts: beside the vehicle's name for FIT and NEED_MORE_INFO, and in
  // the row of actions for DOESNOTFIT. An unknown fit uses the button below instead.
  const change = (
    <LinkButton title="Change Vehicle" onPress={() => void chooseVehicle()} textStyle={styles.link} />
  );
  // False for the other answers, which React renders as nothing. When the layout is cramped, the
  // button goes into the column under the text, otherwise to the right of it.
  const choose = answer === 'unknown' && (
    <Button variant="pill-secondary" onPress={() => void chooseVehicle()}>
      {hasSome ? 'Select a vehicle' : 'Add a vehicle'}
    </Button>
  );

  return (
    <View testID="vehicle-fitment-button" style={style}>
      <View
        testID="vehicle-fitment"
        style={[
          styles.banner,
          { backgroundColor: ground },
          applyOutline && [styles.outline, { borderColor: border }],
        ]}
      >
        <VehicleIcon variant={icon} />
        <View style={styles.column}>
          <View style={styles.line}>
            <Body style={styles.text}>
              {answer === 'FIT' && <Body bold>Fits your </Body>}
              {answer === 'DOESNOTFIT' && (
                <>
                  <Body bold>Doesn't fit </Body>your{' '}
                </>
              )}
              {answer === 'NEED_MORE_INFO' && <Body bold>More info needed for your </Body>}
              {answer === 'unknown' ? <Body bold>Check if it fits</Body> : vehicleName}
            </Body>
            {(answer === 'FIT' || answer === 'NEED_MORE_INFO') && change}
          </View>
          {answer === 'DOESNOTFIT' && (
            <View style={styles.actions}>
              {change}
              <Button variant="pill-secondary" onPress={showFittingParts}>
                See parts that fit
              </Button>
            </View>
          )}
          {isCramped && choose}
        </View>
        {!isCramped && choose}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 12, paddingHorizontal: 12 },
  outline: { borderWidth: 1, borderRadius: 8 },
  column: { flex: 1, gap: 12 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12, rowGap: 4 },
  text: { flexShrink: 1 },
  link: { fontSize: 14, lineHeight: 21 },
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 16,
  },
});
