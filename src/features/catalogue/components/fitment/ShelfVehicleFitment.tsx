import type { ComponentProps } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { LinkButton } from '@/components/kv-mobile-components/elements/LinkButton';
import { NativeTouchable } from '@/components/kv-mobile-components/elements/NativeTouchable';
import { Body } from '@/components/kv-mobile-components/typography';
import { Button } from '@/design-system/button/Button';
import { createVariants } from '@/design-system/theme/variants';
import type { VehicleFitment } from '@/features/fulfillment/state/fulfillmentRecords';
import VehicleIcon from '../vehicle-bar/VehicleIcon';
import { fitmentLooks, getFitmentAnswer } from './fitmentLooks';
import { useFitmentActions } from './useFitmentActions';

const getColors = createVariants<ViewStyle, { ground: string; border: string }>(({ ground, border }) => ({
  backgroundColor: ground,
  borderColor: border,
}));

interface ShelfVehicleFitmentProps {
  vehicleFitmentLabel?: VehicleFitment;
  vehicleName?: string;
  /** Runs before a sheet with vehicles opens. */
  onGoToYmme?: () => void | Promise<void>;
  /** The page of the product. */
  seoUrl: string;
  recordType?: string;
  testID?: string;
}

/** The vehicle catalogue writes it with a hyphen. */
const isForAnyCar = (recordType = '') => recordType.toLowerCase().replace('-', '') === 'nonapp';

const Words = (props: ComponentProps<typeof Body>) => <Body {...props} style={styles.words} />;

/** Says of a product in a list whether it fits, and leads to another vehicle or to parts that do. */
export function ShelfVehicleFitment({
  vehicleFitmentLabel,
  vehicleName,
  onGoToYmme,
  seoUrl,
  recordType,
  testID = 'shelf-vehicle-fitment',
}: ShelfVehicleFitmentProps) {
  const { chooseVehicle, showFittingParts } = useFitmentActions(seoUrl, onGoToYmme);
  if (isForAnyCar(recordType)) return null;

  const answer = getFitmentAnswer(vehicleFitmentLabel, vehicleName);
  const { icon, ground, border } = fitmentLooks[answer];
  const look = [styles.banner, getColors({ ground, border })];

  if (answer === 'DOESNOTFIT')
    return (
      <View style={[look, styles.withActions]} testID={testID}>
        <View style={styles.answer}>
          <VehicleIcon variant={icon} size="small" />
          <View style={styles.content}>
            <Words>
              <Words bold>Doesn't fit your</Words> {vehicleName}
            </Words>
          </View>
        </View>
        <View style={styles.actions}>
          <LinkButton title="Change" onPress={chooseVehicle} textStyle={styles.words} />
          <Button
            variant="pill-secondary"
            onPress={showFittingParts}
            style={styles.pill}
            textStyle={styles.label}
          >
            See parts that fit
          </Button>
        </View>
      </View>
    );

  return (
    <NativeTouchable
      onPress={chooseVehicle}
      style={[look, answer === 'unknown' && styles.narrow]}
      attributes={{ testID }}
    >
      <VehicleIcon variant={icon} size="small" />
      <View style={styles.content}>
        {answer === 'FIT' && (
          <Words>
            <Words bold>Fits your</Words> <Words underline>{vehicleName}</Words>
          </Words>
        )}
        {answer === 'NEED_MORE_INFO' && (
          <>
            <Words bold color={colors.blue4}>
              {'More info needed for your \u00A0'}
            </Words>
            <Words underline>{vehicleName}</Words>
          </>
        )}
        {answer === 'unknown' && (
          <Words underline semiBold>
            Check if it fits
          </Words>
        )}
      </View>
    </NativeTouchable>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 44,
    marginTop: 12,
    padding: 8,
    borderWidth: 1,
    borderRadius: 4,
  },
  narrow: { paddingVertical: 5, paddingHorizontal: 16 },
  withActions: { flexDirection: 'column', alignItems: 'stretch' },
  answer: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  content: { flex: 1 },
  words: { fontSize: 12, lineHeight: 18 },
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: 16,
  },
  pill: { paddingHorizontal: 12 },
  label: { fontSize: 12, lineHeight: 16 },
});
