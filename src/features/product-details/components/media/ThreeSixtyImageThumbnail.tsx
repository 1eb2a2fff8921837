/*
 * Shows the picture of a 360° view under a veil, centred in a box of the given size.
 */
import { StyleSheet, View } from 'react-native';
import KVImage from '@/components/kv-mobile-components/images/KVImage';
import { get360Url } from '../../state/use360InventoryQuery';
import { ThreeSixtyVeil } from './ThreeSixtyVeil';

interface ThreeSixtyImageThumbnailProps {
  width: number;
  /**
   * Also the side of the square that holds the picture and its veil: in a box of 390 by 230, 80
   * stays free on both sides.
   */
  height: number;
  /** The path that the inventory names. */
  src: string;
}

/** Stands for the view from all sides. */
export const ThreeSixtyImageThumbnail = ({ width, height, src }: ThreeSixtyImageThumbnailProps) => (
  <View style={[styles.page, { width, height }]}>
    <View style={{ width: height, height }}>
      <KVImage source={{ uri: get360Url(src) }} resizeMode="contain" style={styles.picture} />
      <ThreeSixtyVeil />
    </View>
  </View>
);

const styles = StyleSheet.create({
  page: { alignItems: 'center' },
  picture: { width: '100%', height: '100%' },
});
