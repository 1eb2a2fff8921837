/*
 * Draws an animated placeholder in the shape of a product tile: a square for the picture and bars
 * for the text.
 */
import { StyleSheet, View } from 'react-native';
import { Rect } from 'react-native-svg';
import { ContentLoader } from '@/components/kv-mobile-components';
import { tile } from './tile';

/** Top, width and height of the bars below the picture. */
const bars = [
  [148, 140, 16],
  [168, 123, 12],
  [188, 140, 12],
  [204, 132, 12],
  [220, 63, 12],
] as const;

/**
 * The top of a bar is also its key, so no two bars may start at the same height.
 */
export const ProductRecommendationSkeletonLoader = () => (
  <View aria-hidden style={[tile, styles.tile]}>
    <ContentLoader animate width={140} height={300}>
      <Rect x={0} y={0} width={140} height={140} rx={4} />
      {bars.map(([y, width, height]) => (
        <Rect key={y} x={0} y={y} width={width} height={height} rx={4} />
      ))}
    </ContentLoader>
  </View>
);

/**
 * Crops the 300 high drawing. The last bar ends at 220 + 12 = 232, so only empty space is cut off.
 */
const styles = StyleSheet.create({ tile: { height: 248, overflow: 'hidden' } });
