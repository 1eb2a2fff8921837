import { Keyboard, StyleSheet } from 'react-native';
import { FloatingLabelTextField, KVPicker } from '@/components/kv-mobile-components';
import { Button } from '@/design-system';
import { LookupScreen } from '../../components/vehicle-results/LookupScreen';
import { type LicensePlateLookupProps, useLicensePlateLookup } from './useLicensePlateLookup';

export function LicensePlateLookup(props: LicensePlateLookupProps) {
  const lookup = useLicensePlateLookup(props);
  return (
    <LookupScreen
      title="Enter License Plate"
      onClose={props.navigation.goBack}
      matches={lookup.matches}
      onSelect={(vehicle) => void lookup.addVehicle(vehicle)}
      isBusy={lookup.isBusy}
    >
      <FloatingLabelTextField
        label="License Plate "
        showRequiredMark
        accessibilityLabel="License Plate"
        value={lookup.licensePlate}
        onChangeText={lookup.setLicensePlate}
        errorMessage={lookup.errorMessage}
        autoCapitalize="characters"
        autoCorrect={false}
        keyboardType="visible-password"
        returnKeyType="done"
      />
      <KVPicker.Chooser
        label="State "
        showRequiredMark
        textFieldAccessibility={{ 'aria-label': 'state selector', 'aria-busy': !lookup.states }}
        unselectedText={lookup.states ? '' : 'Loading…'}
        items={lookup.states ?? []}
        index={lookup.stateIndex}
        onPress={Keyboard.dismiss}
        onDone={(index) => lookup.setStateIndex(Math.max(index, 0))}
        style={[styles.state, !lookup.states && styles.loading]}
      />
      <Button
        size="large"
        loading={lookup.isBusy}
        disabled={!lookup.licensePlate || lookup.stateIndex < 0}
        onPress={() => void lookup.searchVehicle()}
        textStyle={styles.label}
        attributes={{ accessibilityLabel: 'Add Vehicle' }}
      >
        ADD VEHICLE
      </Button>
    </LookupScreen>
  );
}

const styles = StyleSheet.create({
  state: { height: 56, marginTop: 20, marginBottom: 24 },
  loading: { pointerEvents: 'none' },
  label: { fontSize: 16 },
});
