import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Caption, Title } from '@/components/kv-mobile-components/typography';
import { LOADING_TAGS } from '@/core/constants';
import { useAppSelector } from '@/core/store/hooks';
import { getLoadingSelector } from '@/core/store/loading';
import { Button } from '@/design-system/button/Button';
import { useChooseVehicle } from '@/features/garage/components/change-vehicle-sheet/useChooseVehicle';
import { getDefaultVehicle } from '@/features/garage/state/vehiclesSlice';

const NO_VEHICLE = ['No vehicle selected', 'Tell us what you drive'];
/** Keeps the lines free until it is known what stands in them. */
const UNKNOWN = ['\u00A0', '\u00A0'];

/** The vehicle that the customer shops for, and the way to another one, on tabs that have no page of their own yet. */
export function ChosenVehicle() {
  const chooseVehicle = useChooseVehicle();
  const vehicle = useAppSelector(getDefaultVehicle);
  const isLoading = useAppSelector((state) => getLoadingSelector(state, LOADING_TAGS.GET_PROFILE_DETAILS));
  const unchosen = isLoading ? UNKNOWN : NO_VEHICLE;
  const [caption, title] = vehicle ? ['Currently shopping for', vehicle.displayName] : unchosen;

  return (
    <View style={styles.card}>
      <Caption color={colors.gray5}>{caption}</Caption>
      <Title>{title}</Title>
      <Button style={styles.button} onPress={chooseVehicle}>
        {vehicle ? 'Change vehicle' : 'Choose a vehicle'}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 4, padding: 16, borderRadius: 8, backgroundColor: colors.white },
  button: { marginTop: 16 },
});
