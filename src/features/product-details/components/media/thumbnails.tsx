import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import KVImage from '@/components/kv-mobile-components/images/KVImage';
import { Icon, Kv, PlayCircle, Svg360Image } from '@/design-system';
import { get360Url } from '../../state/use360InventoryQuery';

/** Shows that the part in a picture can be rotated. */
export const ThreeSixtyOverlay = () => (
  <View style={[StyleSheet.absoluteFill, styles.center]}>
    <View style={[StyleSheet.absoluteFill, styles.darkOverlay]} />
    <View style={styles.ring}>
      <Icon svg={Svg360Image} size={8} color="on-primary" />
    </View>
  </View>
);

interface ThreeSixtyImageThumbnailProps {
  width: number;
  /**
   * The square is as wide as this height, whatever the width is. In a page of 390 by 230 the
   * picture gets 230 by 230.
   */
  height: number;
  /** The path from the inventory of 360° views. */
  src: string;
}

/** The preview of a 360° view. */
export const ThreeSixtyImageThumbnail = ({ width, height, src }: ThreeSixtyImageThumbnailProps) => (
  <View style={[styles.page, { width, height }]}>
    <View style={{ width: height, height }}>
      <KVImage source={{ uri: get360Url(src) }} resizeMode="contain" style={styles.picture} />
      <ThreeSixtyOverlay />
    </View>
  </View>
);

interface VideoThumbnailProps {
  width: number;
  height: number;
}

/**
 * Divides the lower limit of the play icon's size: 24 / 4 = 6.
 */
const UNIT = 4;

/** The preview of the videos: the logo of the shop with a play icon. */
export function VideoThumbnail({ width, height }: VideoThumbnailProps) {
  // Both icons scale with this side. For 230, the logo gets 230 / 5.5, about 41.8, and the play
  // icon 230 / 7, about 32.9. Below a side of 42 the play icon stays at 6.
  const size = Math.min(width, height);
  return (
    <View style={[styles.page, { width, height }]}>
      <View style={[styles.center, { width: size, height: size }]}>
        <Icon svg={Kv} size={size / 5.5} />
        <View style={[StyleSheet.absoluteFill, styles.paleOverlay]} />
        <View style={[StyleSheet.absoluteFill, styles.center]}>
          <Icon svg={PlayCircle} size={Math.max(size / 7, 24 / UNIT)} color="secondary" />
        </View>
      </View>
    </View>
  );
}

/**
 * The overlays fill their parent as views of their own, because opacity also applies to children
 * and would fade the icons. The ring is a circle because its radius is half its width.
 */
const styles = StyleSheet.create({
  center: { alignItems: 'center', justifyContent: 'center' },
  darkOverlay: { backgroundColor: colors.black1, opacity: 0.5 },
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 68,
    height: 68,
    borderWidth: 3,
    borderRadius: 34,
    borderColor: colors.white,
  },
  page: { alignItems: 'center' },
  picture: { width: '100%', height: '100%' },
  paleOverlay: { backgroundColor: colors.gray4, opacity: 0.6 },
});
