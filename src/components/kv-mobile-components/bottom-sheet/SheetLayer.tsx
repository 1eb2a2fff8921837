import { StyleSheet, View } from 'react-native';
import { useIsTopSheet } from './ScreenWithSheets';
import type { SheetLayerProps } from './SheetLayerProps';

/** A screen reader finds a sheet only while it is the top one. */
export const SheetLayer = ({ isOpen, children }: SheetLayerProps) => (
  <View
    // Else Android moves the sheet into another view as it opens.
    collapsable={false}
    pointerEvents="box-none"
    aria-hidden={!useIsTopSheet(isOpen)}
    style={StyleSheet.absoluteFill}
  >
    {children}
  </View>
);
