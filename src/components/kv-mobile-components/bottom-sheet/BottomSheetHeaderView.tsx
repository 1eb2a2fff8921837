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

/** The top of a sheet: a handle to pull it down by, and an X. */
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
  // As wide as the X, so that the handle stands in the middle of the sheet.
  withCloseButton: { marginLeft: 20 },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  handle: { width: 36, height: 4, borderRadius: 4, backgroundColor: colors.black, opacity: 0.1 },
  // Takes presses 12 beyond the X on every side; browsers know no other way to widen it.
  closeButton: { margin: -12, padding: 12 },
});
