import { StyleSheet, View } from 'react-native';
import { colors } from '../colors/colors';

export const KVDivider = () => <View style={styles.bar} />;

const styles = StyleSheet.create({
  bar: { width: 73, height: 3, backgroundColor: colors.orange2, transform: [{ skewX: '-30deg' }] },
});
