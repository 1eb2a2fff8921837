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
import { fitmentStyles, getFitmentStatus } from './fitmentStyles';
import { useFitmentActions } from './useFitmentActions';

const getColors = createVariants<ViewStyle, { background: string; border: string }>(
  ({ background, border }) => ({
    backgroundColor: background,
    borderColor: border,
  }),
);

interface ShelfVehicleFitmentProps {
  vehicleFitmentLabel?: VehicleFitment;
  vehicleName?: string;
  /** Awaited before the vehicle sheet opens. */
  onGoToYmme?: () => void | Promise<void>;
  /** The path of the product page. */
  seoUrl: string;
  recordType?: string;
  testID?: string;
}

/** The vehicle catalogue sends "Non-App", and the older service sends "nonapp". */
const isForAnyCar = (recordType = '') => recordType.toLowerCase().replace('-', '') === 'nonapp';

const BannerText = (props: ComponentProps<typeof Body>) => <Body {...props} style={styles.bannerText} />;

/** Shows whether a product in a list fits, with buttons to change the vehicle or to find parts that fit. */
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

  const fitment = getFitmentStatus(vehicleFitmentLabel, vehicleName);
  const { icon, background, border } = fitmentStyles[fitment];
  const bannerStyle = [styles.banner, getColors({ background, border })];

  if (fitment === 'DOESNOTFIT')
    return (
      <View style={[bannerStyle, styles.withActions]} testID={testID}>
        <View style={styles.fitment}>
          <VehicleIcon variant={icon} size="small" />
          <View style={styles.content}>
            <BannerText>
              <BannerText bold>Doesn't fit your</BannerText> {vehicleName}
            </BannerText>
          </View>
        </View>
        <View style={styles.actions}>
          <LinkButton title="Change" onPress={chooseVehicle} textStyle={styles.bannerText} />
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
      style={[bannerStyle, fitment === 'unknown' && styles.narrow]}
      attributes={{ testID }}
    >
      <VehicleIcon variant={icon} size="small" />
      <View style={styles.content}>
        {fitment === 'FIT' && (
          <BannerText>
            <BannerText bold>Fits your</BannerText> <BannerText underline>{vehicleName}</BannerText>
          </BannerText>
        )}
        {fitment === 'NEED_MORE_INFO' && (
          <>
            <BannerText bold color={colors.blue4}>
              {'More info needed for your \u00A0'}
            </BannerText>
            <BannerText underline>{vehicleName}</BannerText>
          </>
        )}
        {fitment === 'unknown' && (
          <BannerText underline semiBold>
            Check if it fits
          </BannerText>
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
  fitment: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  content: { flex: 1 },
  bannerText: { fontSize: 12, lineHeight: 18 },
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
