import { StyleSheet, View } from 'react-native';
import { useIsTopSheet } from './ScreenWithSheets';
import type { SheetLayerProps } from './SheetLayerProps';

/**
 * Hides a closed sheet and disables its touches, wherever the sheet library has left it. Screen readers can reach
 * only the top sheet.
 */
export const SheetLayer = ({ isOpen, children }: SheetLayerProps) => (
  <View
    // Without `collapsable={false}`, Android moves the sheet into another view when it opens.
    collapsable={false}
    pointerEvents={isOpen ? 'box-none' : 'none'}
    aria-hidden={!useIsTopSheet(isOpen)}
    style={[StyleSheet.absoluteFill, { opacity: isOpen ? 1 : 0 }]}
  >
    {children}
  </View>
);
