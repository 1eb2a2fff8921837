/*
 * Draws a sign, a half-transparent veil and a play icon on top of each other in a centred square,
 * with sizes that follow from the given box.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Icon, Kv, PlayCircle } from '@/design-system';

interface VideoThumbnailProps {
  width: number;
  height: number;
}

const UNIT = 4;

/** Stands for a part's videos: the shop's sign behind a veil, and what plays them. */
export function VideoThumbnail({ width, height }: VideoThumbnailProps) {
  // The shorter side keeps the square inside the box. At 390 by 230 it is 230, and the play icon
  // gets 230 / 7, about 32.9. The lower limit of 24 / 4 = 6 applies only to sides under 42.
  const side = Math.min(width, height);
  return (
    <View style={[styles.page, { width, height }]}>
      <View style={[styles.center, { width: side, height: side }]}>
        <Icon svg={Kv} size={side / 5.5} />
        <View style={[StyleSheet.absoluteFill, styles.veil]} />
        <View style={[StyleSheet.absoluteFill, styles.center]}>
          <Icon svg={PlayCircle} size={Math.max(side / 7, 24 / UNIT)} color="secondary" />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center' },
  center: { alignItems: 'center', justifyContent: 'center' },
  veil: { backgroundColor: colors.gray4, opacity: 0.6 },
});
