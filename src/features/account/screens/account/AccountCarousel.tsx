import {
  Image,
  type ImageRequireSource,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import {
  SHORT_WINDOW_PICTURE_HEIGHT,
  useIsShortWindow,
} from '@/components/kv-mobile-components/hooks/useIsShortWindow';
import { Body } from '@/components/kv-mobile-components/typography';

const slides: { picture: ImageRequireSource; caption: string }[] = [
  {
    picture: require('../../../../../assets/images/accountImages/Earn_Rewards_V1.png'),
    caption: 'Earn Rewards for shopping online & in store.',
  },
  {
    picture: require('../../../../../assets/images/accountImages/Faster_Checkout.png'),
    caption: 'Checkout faster & easily track purchases.',
  },
  {
    picture: require('../../../../../assets/images/accountImages/Manage_Vehicles.png'),
    caption: 'Manage your vehicles & track every job.',
  },
];
const GAP = 8;
/** A slide is this much narrower than the window, so that the edge of the next one is visible. */
const MARGIN = 34;
const ASPECT_RATIO = 378 / 190;

/** Shows the benefits of an account. */
export function AccountCarousel() {
  const fullWidth = useWindowDimensions().width - MARGIN;
  const width = useIsShortWindow()
    ? Math.min(fullWidth, SHORT_WINDOW_PICTURE_HEIGHT * ASPECT_RATIO)
    : fullWidth;
  return (
    <ScrollView
      horizontal
      testID="account-carousel"
      // In a browser, the keyboard can scroll only a focusable list.
      focusable
      snapToInterval={width + GAP}
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      style={styles.strip}
      contentContainerStyle={styles.slides}
    >
      {slides.map(({ picture, caption }) => (
        <View key={caption} style={[styles.slide, { width }]}>
          <Image
            source={picture}
            resizeMode="contain"
            aria-hidden
            style={{ width, height: width / ASPECT_RATIO }}
          />
          <Body size={1} style={styles.caption}>
            {caption}
          </Body>
        </View>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // A browser snaps by these styles. A phone ignores them and uses `snapToInterval`.
  strip: { flexGrow: 0, scrollSnapType: 'x mandatory', scrollPaddingLeft: 16 } as ViewStyle,
  slides: { gap: GAP, paddingVertical: 8, paddingHorizontal: 16 },
  slide: { scrollSnapAlign: 'start' } as ViewStyle,
  caption: { marginTop: 12, textAlign: 'center' },
});
