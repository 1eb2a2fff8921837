import { StyleSheet } from 'react-native';
import { FloatingLabelTextField } from '@/components/kv-mobile-components';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { Button } from '@/design-system';
import { LookupScreen } from '../../components/vehicle-results/LookupScreen';
import { isVinLength, useVinEntry, type VinEntryProps } from './useVinEntry';

const EXAMPLE = 'Example: 4Y1SL65848Z411439';

export function AddVinManuallyScreen(props: VinEntryProps) {
  const { vin, setVin, isDecoding, isAdding, matches, addVehicle, onAddVehicle } = useVinEntry(props);
  return (
    <>
      <LookupScreen
        title="Enter VIN"
        onClose={props.navigation.goBack}
        matches={matches}
        onSelect={(vehicle) => void addVehicle(vehicle)}
        isBusy={isDecoding}
      >
        <FloatingLabelTextField
          label="VIN"
          accessibilityLabel="vin"
          value={vin}
          onChangeText={setVin}
          autoCapitalize="characters"
          autoCorrect={false}
          keyboardType="visible-password"
          returnKeyType="done"
          helperText={EXAMPLE}
          validation={(text) => (isVinLength(text) ? '' : 'Please enter a valid VIN number')}
        />
        <Button
          size="large"
          loading={isDecoding}
          disabled={!isVinLength(vin)}
          onPress={() => void onAddVehicle()}
          textStyle={styles.label}
        >
          ADD VEHICLE
        </Button>
      </LookupScreen>
      <Loading isLoading={isAdding} />
    </>
  );
}

const styles = StyleSheet.create({ label: { fontSize: 16 } });
