import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { NativeTouchable } from '@/components/kv-mobile-components/elements/NativeTouchable';
import { Body } from '@/components/kv-mobile-components/typography';
import { withCameraPermission } from '@/components/kv-mobile-components/utilities/camera';
import { useKeyboardHeight } from '@/platform/keyboard';

/** The button for the scanner. It stays above the keyboard. */
export function ScanToSearch({ onScan }: { onScan: () => void }) {
  const keyboardHeight = useKeyboardHeight();
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.bar, { paddingBottom: keyboardHeight || bottom }]}>
      <NativeTouchable
        onPress={() => withCameraPermission(onScan)}
        style={styles.row}
        attributes={{ accessibilityRole: 'button', accessibilityLabel: 'scan-to-search' }}
      >
        <SharedIcon icon={KVIconList.barcode} size={24} color={colors.black} />
        <Body size={1} bold>
          Scan to Search
        </Body>
      </NativeTouchable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { borderTopWidth: 1, borderTopColor: colors.gray2, backgroundColor: colors.white },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 52, paddingHorizontal: 16 },
});
