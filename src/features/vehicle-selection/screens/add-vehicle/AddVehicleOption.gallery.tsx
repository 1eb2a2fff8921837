/*
 * Shows a row for each value of `ADD_VEHICLE_OPTIONS`, so a new way appears here without a change.
 */
import { StyleSheet, View } from 'react-native';
import { ADD_VEHICLE_OPTIONS, AddVehicleOption } from './AddVehicleOption';

const styles = StyleSheet.create({ rows: { gap: 8 } });

export default {
  'all ways': (
    <View style={styles.rows}>
      {Object.values(ADD_VEHICLE_OPTIONS).map((type) => (
        <AddVehicleOption key={type} type={type} onPress={() => {}} />
      ))}
    </View>
  ),
};
