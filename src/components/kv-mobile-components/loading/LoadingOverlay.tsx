import { ActivityIndicator, Modal, StyleSheet, View } from 'react-native';
import { colors } from '../colors/colors';

/** Dims and blocks the whole screen while something runs that must not be interrupted. */
export const LoadingOverlay = ({ loading }: { loading: boolean }) => (
  <Modal transparent visible={loading}>
    <View style={styles.scrim}>
      <ActivityIndicator size="large" color={colors.orange2} accessibilityLabel="Loading" />
    </View>
  </Modal>
);

export default LoadingOverlay;

const styles = StyleSheet.create({
  scrim: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#22222255' },
});
