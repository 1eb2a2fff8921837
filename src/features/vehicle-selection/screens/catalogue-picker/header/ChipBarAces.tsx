import { useQuery } from '@tanstack/react-query';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { FadeIn, FadeOut, LinearTransition } from 'react-native-reanimated';
import { colors } from '@/components/kv-mobile-components';
import { Loader, Text } from '@/design-system';
import { getYmmeAcesVehicleTypes } from '../../../api/catalogueApi';
import { useYmmeAcesFlags } from '../../../state/useYmmeAcesFlags';
import { VehicleIcon } from '../drawings/VehicleIcon';
import { TransitionView } from '../TransitionView';

/** The vehicle types of the vehicle catalogue. */
export function useVehicleTypes() {
  const { isAcesHolvik } = useYmmeAcesFlags();
  return useQuery({
    queryKey: ['ymmeAces', 'vehicleTypes', { isAcesHolvik }],
    queryFn: () => getYmmeAcesVehicleTypes({ isHolvik: isAcesHolvik }),
  });
}

interface VehicleTypeProps {
  vehicleType: string;
  setVehicleType: (type: string) => void;
}

const LOADING = 'loading';

interface ChipProps extends Pick<VehicleTypeProps, 'setVehicleType'> {
  type: string;
  selected: boolean;
}

const Chip = ({ type, selected, setVehicleType }: ChipProps) => (
  <Pressable
    role="button"
    // Browsers announce `aria-pressed`, and phones announce the selected state.
    aria-pressed={selected}
    accessibilityState={{ selected }}
    disabled={type === LOADING}
    onPress={() => setVehicleType(type)}
    style={[styles.chip, selected && styles.selected]}
  >
    {type === LOADING ? (
      <Loader variant="spinner" size="small" color="primary" />
    ) : (
      <>
        <VehicleIcon type={type} color={selected ? colors.white : colors.darkBlack} />
        <Text size="075" color={selected ? 'on-primary' : 'on-secondary'}>
          {type}
        </Text>
      </>
    )}
  </Pressable>
);

/** The vehicle types to choose from. If they can't be loaded, the picker keeps the current one. */
export function ChipBarAces({ vehicleType, setVehicleType }: VehicleTypeProps) {
  const { isLoading, data = [] } = useVehicleTypes();
  return (
    <TransitionView entering={FadeIn} exiting={FadeOut} layout={LinearTransition} style={styles.strip}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        // Without this, the first press would only close the keyboard of the search field.
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.chips}
      >
        {(isLoading ? [LOADING] : data).map((type) => (
          <Chip key={type} type={type} selected={type === vehicleType} setVehicleType={setVehicleType} />
        ))}
      </ScrollView>
    </TransitionView>
  );
}

const styles = StyleSheet.create({
  // The strip is as wide as the screen, so that cut-off chips show that it scrolls.
  strip: { marginHorizontal: -16, paddingVertical: 8 },
  chips: { gap: 8, paddingHorizontal: 16 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    minHeight: 44,
    paddingHorizontal: 12,
    borderRadius: 4,
    backgroundColor: colors.gray1,
  },
  selected: { backgroundColor: colors.gray6 },
});
