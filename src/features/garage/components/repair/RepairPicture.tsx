/*
 * Shows a small picture with a round button that opens a larger one. The button passes the
 * rewritten address to the photo preview as a list of one, so the selected index is 0.
 */
import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, View } from 'react-native';
import { Path, Svg } from 'react-native-svg';
import { colors } from '@/components/kv-mobile-components';
import KVImage from '@/components/kv-mobile-components/images/KVImage';

/**
 * Hidden from screen readers, since the button around it already has a label.
 */
const ZoomIcon = () => (
  <Svg width={24} height={24} viewBox="0 0 24 24" aria-hidden>
    <Path
      fill={colors.white}
      d="M3 3h7v2H6.4l4.3 4.3-1.4 1.4L5 6.4V10H3zM21 3v7h-2V6.4l-4.3 4.3-1.4-1.4L17.6 5H14V3zM3 21v-7h2v3.6l4.3-4.3 1.4 1.4L6.4 19H10v2zM21 21h-7v-2h3.6l-4.3-4.3 1.4-1.4 4.3 4.3V14h2z"
    />
  </Svg>
);

/** The picture server has the large version under this name. */
const toLargePicture = (url: string) => url.replace('2.image', '8.image');

/** A picture with a zoom button. Renders nothing without a URL. */
export function RepairPicture({ url, label }: { url?: string; label: string }) {
  // Has to stay above the early return: the URL may be missing on one render and there on the
  // next, and the number of hooks must not change.
  const navigation = useNavigation();
  if (!url) return null;
  return (
    <View style={styles.frame}>
      <KVImage source={{ uri: url }} resizeMode="contain" style={styles.picture} aria-label={label} />
      <Pressable
        role="button"
        aria-label={`Enlarge the picture of ${label}`}
        onPress={() =>
          navigation.navigate('PhotoPreviewModalNavigator', {
            screen: 'PhotoPreviewScreen',
            params: { imageUrls: [toLargePicture(url)], selectedIndex: 0 },
          })
        }
        style={styles.zoom}
      >
        <ZoomIcon />
      </Pressable>
    </View>
  );
}

/**
 * The zoom button hangs over the frame's right edge by 22, half its width of 44, so its centre
 * lies on that edge.
 */
const styles = StyleSheet.create({
  frame: { alignSelf: 'center', marginVertical: 8 },
  picture: { width: 200, height: 200 },
  zoom: {
    position: 'absolute',
    right: -22,
    bottom: 0,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: colors.black,
  },
});
