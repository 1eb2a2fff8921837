import { StyleSheet, useWindowDimensions, View, type ViewStyle } from 'react-native';
import { colors } from '@/components/kv-mobile-components';

const CORNER = 40;
const STROKE = 5;

const corners = {
  topLeft: { top: 0, left: 0, borderTopWidth: STROKE, borderLeftWidth: STROKE },
  topRight: { top: 0, right: 0, borderTopWidth: STROKE, borderRightWidth: STROKE },
  bottomLeft: { bottom: 0, left: 0, borderBottomWidth: STROKE, borderLeftWidth: STROKE },
  bottomRight: { bottom: 0, right: 0, borderBottomWidth: STROKE, borderRightWidth: STROKE },
} satisfies Record<string, ViewStyle>;

const Corner = ({ position }: { position: keyof typeof corners }) => (
  <View style={[styles.corner, corners[position]]} />
);

/** A frame that shows where to hold the barcode. */
export function ScannerFrame() {
  const { width, height } = useWindowDimensions();
  return (
    <View style={styles.layer}>
      <View style={[styles.shade, { top: 0, height: height * 0.2 - 18 }]} />
      <View
        style={[
          styles.frame,
          { top: height * 0.2, left: width * 0.05, height: height * 0.3, width: width * 0.9 },
        ]}
      >
        <Corner position="topLeft" />
        <Corner position="topRight" />
        <Corner position="bottomLeft" />
        <Corner position="bottomRight" />
      </View>
      <View style={[styles.shade, { top: height * 0.5 + 40, bottom: 0 }]} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  shade: { position: 'absolute', right: 0, left: 0, backgroundColor: colors.darkBlack, opacity: 0.6 },
  frame: { position: 'absolute' },
  corner: { position: 'absolute', width: CORNER, height: CORNER, borderColor: colors.white, opacity: 0.6 },
});
