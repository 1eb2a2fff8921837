/*
 * Draws the top bar of the sheet: a faint grab handle in the middle and a close button at the
 * right, which only calls onClose and leaves the closing to the parent.
 */
import { StyleSheet, View } from 'react-native';
import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { SheetTouchable } from '@/components/kv-mobile-components/bottom-sheet/SheetTouchable';

export const SheetHandle = ({ onClose }: { onClose: () => void }) => (
  <View style={styles.bar}>
    <View style={styles.handle} />
    <View style={styles.end}>
      <SheetTouchable
        style={styles.close}
        onPress={onClose}
        accessibilityRole="button"
        accessibilityLabel="Close modal"
      >
        <SharedIcon icon={KVIconList.closeIos} size={20} color={colors.gray9} />
      </SheetTouchable>
    </View>
  </View>
);

/**
 * The close button is positioned absolutely, so it takes no room in the bar and the handle stays
 * centred. Its 45 by 45 press area is as high as the bar.
 */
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
  end: { position: 'absolute', right: 4 },
  close: { width: 45, height: 45, alignItems: 'center', justifyContent: 'center' },
});
