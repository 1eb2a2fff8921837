import { StyleSheet, View } from 'react-native';
import { useIsTopSheet } from './ScreenWithSheets';
import type { SheetLayerProps } from './SheetLayerProps';

/**
 * A closed sheet is gone for eyes and fingers, wherever the widget has left it. A screen reader finds a sheet only while
 * it is the top one.
 */
export const SheetLayer = ({ isOpen, children }: SheetLayerProps) => (
  <View
    // Else Android moves the sheet into another view as it opens.
    collapsable={false}
    pointerEvents={isOpen ? 'box-none' : 'none'}
    aria-hidden={!useIsTopSheet(isOpen)}
    style={[StyleSheet.absoluteFill, { opacity: isOpen ? 1 : 0 }]}
  >
    {children}
  </View>
);
