import { useEffect } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { SlideInDown, SlideOutDown } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/components/kv-mobile-components';
import { useIsStacked } from '@/components/kv-mobile-components/hooks/useIsStacked';
import { useIsShortWindow } from '@/components/kv-mobile-components/hooks/useIsShortWindow';
import { Subtitle, Title } from '@/components/kv-mobile-components/typography';
import { KVColors } from '@/core/constants';
import { Button, Checkmark, Icon, Link } from '@/design-system';
import { announce } from '@/platform/screen-reader';
import { scanVinInstead } from '../../components/picker/scanVinInstead';
import type { PickerNavigation } from '../../state/useFinishPicking';
import type { YmmeModel } from '../../state/ymmeRecords';
import { VehicleIcon } from './drawings/VehicleIcon';
import { TransitionView } from './TransitionView';
import { prepareDisplayNameFromYMMEModel } from './state/ymmeChoices';

export const ADD_VEHICLE_CARD_HEIGHT = 320;
const OFFER = 'You can shop for parts that fit your';

interface AddVehicleCardProps {
  currentSection: string;
  currentYmmeModel: YmmeModel;
  vehicleType: string;
  navigation: PickerNavigation;
  shouldShowSkipButton: boolean;
  onSkip: () => void;
  onAddVehicle: () => void;
  isDisabled: boolean;
  onLayout: (event: LayoutChangeEvent) => void;
}

/**
 * Lets the customer add the vehicle now, or skip an optional step. With large letters the card has no drawings. In a
 * short window it has only the buttons, because the header shows the vehicle's name.
 */
export function AddVehicleCard({
  currentSection,
  currentYmmeModel,
  vehicleType,
  navigation,
  shouldShowSkipButton,
  onSkip,
  onAddVehicle,
  isDisabled,
  onLayout,
}: AddVehicleCardProps) {
  const isShort = useIsShortWindow();
  const isStacked = useIsStacked();
  const isCompact = isStacked || isShort;
  const { bottom } = useSafeAreaInsets();
  const name = prepareDisplayNameFromYMMEModel(currentYmmeModel);
  useEffect(() => announce(`${OFFER} ${name}`), [name]);
  const button = isStacked ? styles.wideButton : styles.button;
  return (
    <TransitionView
      entering={SlideInDown}
      exiting={SlideOutDown}
      onLayout={onLayout}
      style={[styles.card, isCompact && styles.compactCard, { paddingBottom: bottom + (isCompact ? 12 : 0) }]}
    >
      {!isCompact && (
        <View style={styles.ring}>
          <View style={styles.badge}>
            <Icon svg={Checkmark} size={5} color="on-primary" />
          </View>
        </View>
      )}
      {!isShort && (
        <View style={styles.texts}>
          <Subtitle size={2} color={colors.gray5} style={styles.name}>
            {OFFER}
          </Subtitle>
          <Title numberOfLines={2} style={styles.name}>
            {name}
          </Title>
        </View>
      )}
      {!isCompact && <VehicleIcon type={vehicleType} width={110} height={62} color={colors.darkBlack} />}
      <View style={[styles.buttons, isStacked && styles.column]}>
        {shouldShowSkipButton && (
          <Button variant="pill-secondary" onPress={onSkip} style={button} textStyle={styles.label}>
            {`Skip ${currentSection}`}
          </Button>
        )}
        <Button
          variant="pill"
          onPress={onAddVehicle}
          disabled={isDisabled}
          style={button}
          textStyle={styles.label}
        >
          Add Vehicle
        </Button>
      </View>
      {!isShort && <Link onPress={() => scanVinInstead(navigation)}>Not sure? Scan your VIN instead.</Link>}
    </TransitionView>
  );
}

const styles = StyleSheet.create({
  card: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    minHeight: ADD_VEHICLE_CARD_HEIGHT,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    paddingHorizontal: 16,
    backgroundColor: colors.white,
    boxShadow: '0 -2px 16px rgba(0, 0, 0, 0.25)',
  },
  compactCard: { minHeight: 0, gap: 8, paddingTop: 12 },
  ring: { padding: 5, borderRadius: 22, backgroundColor: KVColors.translucentCheckGreen },
  badge: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: KVColors.checkGreen,
  },
  texts: { alignItems: 'center' },
  name: { textAlign: 'center' },
  buttons: { flexDirection: 'row', justifyContent: 'center', alignSelf: 'stretch', gap: 12 },
  column: { flexDirection: 'column' },
  wideButton: { height: 44, borderRadius: 22 },
  // Small enough for two buttons side by side on a narrow phone.
  button: { flexGrow: 1, flexShrink: 1, maxWidth: 200, height: 44, paddingHorizontal: 8, borderRadius: 22 },
  label: {
    marginLeft: 0,
    marginRight: 0,
    fontSize: 16,
    lineHeight: 20,
    fontWeight: '600',
    textTransform: 'uppercase',
  },
});
