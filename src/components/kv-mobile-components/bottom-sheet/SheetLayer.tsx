import { StyleSheet, View } from 'react-native';
import { useIsTopSheet } from './OpenSheetsContext';
import type { SheetLayerProps } from './SheetLayerProps';

/** A screen reader finds a sheet only while it is the top one. */
export const SheetLayer = ({ isOpen, children }: SheetLayerProps) => (
  <View pointerEvents="box-none" aria-hidden={!useIsTopSheet(isOpen)} style={StyleSheet.absoluteFill}>
    {children}
  </View>
);
