/*
 * Shows two lines about the chosen vehicle above a button whose label depends on whether there is
 * one. It holds no state: the vehicle and the press handler come in as props.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Caption, Title } from '@/components/kv-mobile-components/typography';
import { Button } from '@/design-system/button/Button';

const NO_VEHICLE = ['No vehicle selected', 'Tell us what you drive'];
/** Keeps the lines free until it is known what stands in them. */
const UNKNOWN = ['\u00A0', '\u00A0'];

interface ChosenVehicleCardProps {
  /** Null when there is none, undefined as long as nobody knows. */
  vehicle?: { displayName?: string } | null;
  onPress?: () => void;
}

export function ChosenVehicleCard({ vehicle, onPress }: ChosenVehicleCardProps) {
  const known = vehicle ? ['Currently shopping for', vehicle.displayName] : NO_VEHICLE;
  // Undefined must be told apart from null here: null shows the text of NO_VEHICLE, undefined two
  // blank lines. The button says "Choose a vehicle" in both cases.
  const [caption, title] = vehicle === undefined ? UNKNOWN : known;

  return (
    <View style={styles.card}>
      <Caption color={colors.gray5}>{caption}</Caption>
      <Title>{title}</Title>
      <Button style={styles.button} onPress={onPress}>
        {vehicle ? 'Change vehicle' : 'Choose a vehicle'}
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 4, padding: 16, borderWidth: 1, borderColor: colors.gray2, borderRadius: 8 },
  button: { marginTop: 16 },
});
