import { StyleSheet, View } from 'react-native';
import { colors } from '../colors/colors';
import { KVIconList } from '../icons/KVIconList';
import SharedIcon from '../icons/SharedIcon';
import { SheetTouchable } from './SheetTouchable';

export const BOTTOM_SHEET_HEADER_HEIGHT = 48;

export interface BottomSheetHeaderViewProps {
  onClosePress?: () => void;
  closeIconAccessibilityName?: string;
  hideCloseButton?: boolean;
  showPanelHandle?: boolean;
  xIconColor?: string;
}

/** The top of a sheet, with a drag handle and a close button. */
export const BottomSheetHeaderView = ({
  onClosePress,
  closeIconAccessibilityName,
  hideCloseButton = false,
  showPanelHandle = false,
  xIconColor = colors.gray9,
}: BottomSheetHeaderViewProps) => (
  <View style={styles.header}>
    <View style={[styles.row, !hideCloseButton && styles.withCloseButton]}>
      <View style={styles.middle}>{showPanelHandle && <View style={styles.handle} />}</View>
      {!hideCloseButton && (
        <SheetTouchable
          testID="bottom-sheet-close-button"
          accessibilityRole="button"
          accessibilityLabel={closeIconAccessibilityName || 'Close Modal'}
          activeOpacity={0.7}
          onPress={onClosePress}
          style={styles.closeButton}
        >
          <SharedIcon icon={KVIconList.closeIos} size={20} color={xIconColor} />
        </SheetTouchable>
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  header: {
    paddingHorizontal: 16,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
    backgroundColor: colors.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', height: BOTTOM_SHEET_HEADER_HEIGHT },
  // As wide as the close button, so that the handle is centered.
  withCloseButton: { marginLeft: 20 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  handle: { width: 36, height: 4, borderRadius: 4, backgroundColor: colors.black, opacity: 0.1 },
  // Makes the touch area 12 points larger on each side. Browsers ignore `hitSlop`.
  closeButton: { margin: -12, padding: 12 },
});
