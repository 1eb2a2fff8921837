import { TouchableOpacity } from '@gorhom/bottom-sheet';
import { StyleSheet, View } from 'react-native';
import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';

/** The top of the sheet, to pull it down by or to close it. */
export const SheetHandle = ({ onClose }: { onClose: () => void }) => (
  <View style={styles.bar}>
    <View style={styles.handle} />
    <TouchableOpacity style={styles.close} onPress={onClose} role="button" aria-label="Close modal">
      <SharedIcon icon={KVIconList.closeIos} size={20} color={colors.gray9} />
    </TouchableOpacity>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    height: 45,
    alignItems: 'center',
    justifyContent: 'center',
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.white,
  },
  handle: { width: 45, height: 4, borderRadius: 4, backgroundColor: colors.darkBlack, opacity: 0.1 },
  close: {
    position: 'absolute',
    right: 4,
    width: 45,
    height: 45,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
