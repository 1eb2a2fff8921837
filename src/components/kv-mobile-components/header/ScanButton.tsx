import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { colors } from '../colors/colors';
import { KVIconList } from '../icons/KVIconList';
import SharedIcon from '../icons/SharedIcon';

/** Opens the barcode scanner from the search bar. */
export const ScanButton = ({ size = 44, onPress }: { size?: number; onPress?: () => void }) => (
  <TouchableOpacity
    testID="scan-button-container"
    accessibilityRole="button"
    aria-label=" scan-product-to-search"
    activeOpacity={0.5}
    onPress={onPress}
  >
    <View style={[styles.square, { width: size, height: size }]}>
      <SharedIcon icon={KVIconList.barcode} size={23} color={colors.black1} />
    </View>
  </TouchableOpacity>
);

const styles = StyleSheet.create({ square: { alignItems: 'center', justifyContent: 'center' } });
