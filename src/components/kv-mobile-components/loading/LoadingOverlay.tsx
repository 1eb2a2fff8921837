import { ActivityIndicator, Modal, StyleSheet, View } from 'react-native';

/** Dims the whole screen while something runs that must not be disturbed. */
export const LoadingOverlay = ({ loading }: { loading: boolean }) => (
  <Modal transparent visible={loading}>
    <View style={styles.scrim}>
      <ActivityIndicator size="large" aria-label="Loading" />
    </View>
  </Modal>
);

export default LoadingOverlay;

const styles = StyleSheet.create({
  scrim: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#22222255' },
});
