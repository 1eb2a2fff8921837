import { StyleSheet, View } from 'react-native';
import type { SheetLayerProps } from './SheetLayerProps';

/** While the sheet is open, a screen reader stays inside it. */
export const SheetLayer = ({ isOpen, children }: SheetLayerProps) => (
  <View pointerEvents="box-none" aria-modal={isOpen} style={StyleSheet.absoluteFill}>
    {children}
  </View>
);
