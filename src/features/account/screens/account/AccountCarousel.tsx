import {
  Image,
  type ImageRequireSource,
  ScrollView,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { LOW_PICTURE, useIsShortWindow } from '@/components/kv-mobile-components/hooks/useIsShortWindow';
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
/** How much of the window a slide leaves free, so that the next one can be seen. */
const MARGIN = 34;
/** Width by height, as the pictures are drawn. */
const FORMAT = 378 / 190;

/** What an account is good for. */
export function AccountCarousel() {
  const usual = useWindowDimensions().width - MARGIN;
  const width = useIsShortWindow() ? Math.min(usual, LOW_PICTURE * FORMAT) : usual;
  return (
    <ScrollView
      horizontal
      testID="account-carousel"
      // A browser's keyboard scrolls it only then.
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
            style={{ width, height: width / FORMAT }}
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
  // How a browser snaps. A phone does it by `snapToInterval`, and knows none of this.
  strip: { flexGrow: 0, scrollSnapType: 'x mandatory', scrollPaddingLeft: 16 } as ViewStyle,
  slides: { gap: GAP, paddingVertical: 8, paddingHorizontal: 16 },
  slide: { scrollSnapAlign: 'start' } as ViewStyle,
  caption: { marginTop: 12, textAlign: 'center' },
});
