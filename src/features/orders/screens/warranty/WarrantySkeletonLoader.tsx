/*
 * Draws a fixed set of placeholder rows, each a picture with three lines of text beside it, while
 * the warranties load.
 */
import { StyleSheet, View } from 'react-native';
import { Rect } from 'react-native-svg';
import ContentLoader from '@/components/kv-mobile-components/loading/ContentLoader';

const HEIGHT = 96;
/**
 * The top edge of each row: 0, 96, 192 and so on up to 672, for a total height of 768.
 */
const rows = Array.from({ length: 8 }, (_row, index) => index * HEIGHT);

export const WarrantySkeletonLoader = () => (
  <View style={styles.rows}>
    <ContentLoader animate height={rows.length * HEIGHT}>
      {rows.flatMap((top) => [
        <Rect key={`picture ${top}`} x={0} y={top} width={72} height={72} rx={4} />,
        <Rect key={`name ${top}`} x={88} y={top + 4} width={220} height={14} rx={3} />,
        <Rect key={`date ${top}`} x={88} y={top + 28} width={160} height={14} rx={3} />,
        <Rect key={`status ${top}`} x={88} y={top + 52} width={110} height={14} rx={3} />,
      ])}
    </ContentLoader>
  </View>
);

/**
 * Rows that don't fit on the screen are cut off.
 */
const styles = StyleSheet.create({ rows: { flex: 1, overflow: 'hidden', paddingHorizontal: 16 } });
