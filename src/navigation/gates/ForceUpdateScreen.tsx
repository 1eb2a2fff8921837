/*
 * Fades in a card that asks the customer to update, with a button that calls `openAppStore`. The
 * card has no way to dismiss it: the screen stays until `App` shows something else, for instance
 * after a new configuration. The window's height decides between two sizes of the picture.
 */
import { useEffect, useState } from 'react';
import { Animated, Image, ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import {
  SHORT_WINDOW_PICTURE_HEIGHT,
  useIsShortWindow,
} from '@/components/kv-mobile-components/hooks/useIsShortWindow';
import { Body, MAX_FONT_SCALE, Title } from '@/components/kv-mobile-components/typography';
import { openAppStore } from '@/core/openAppStore';
import { Button } from '@/design-system/button/Button';
import { useHideBootSplash } from '../hideBootSplash';

/** Replaces the shop when the back ends don't support this version of the app any more. */
export function ForceUpdateScreen() {
  // This may be the first screen after the launch, with no shop mounted to end the splash.
  useHideBootSplash();
  const isShort = useIsShortWindow();
  // The initialiser runs once, so all renders share one value; one created in the body would be a
  // new 0 at each render and hide the card.
  const [opacity] = useState(() => new Animated.Value(0));
  // `opacity` never changes its identity, so the fade runs once per mount and not again when the
  // window changes its height.
  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration: 250, useNativeDriver: false }).start();
  }, [opacity]);

  // The inner `StatusBar` was mounted later than the one in `App`, so its light icons win on the
  // dark background, and the dark ones return when this screen goes.
  return (
    <Animated.View style={[styles.screen, { opacity }]}>
      <StatusBar barStyle="light-content" />
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.card}>
          <View style={[styles.frame, isShort && styles.lowFrame]}>
            <Image source={require('../../../assets/images/gates/force-update.png')} style={styles.picture} />
          </View>
          <Title size={3} role="heading" maxFontSizeMultiplier={MAX_FONT_SCALE} style={styles.title}>
            App Update Recommended
          </Title>
          <Body size={2} style={styles.text}>
            {
              "We've tuned up our app since you last visited. \nWe recommend that you download the new version in the App Store."
            }
          </Body>
          <Button variant="primary" onPress={openAppStore} style={styles.button} textStyle={styles.label}>
            UPDATE
          </Button>
        </View>
      </ScrollView>
    </Animated.View>
  );
}

/**
 * `frame` is half as high as it is wide: a window of 360 leaves 296 after margins and padding, so
 * the picture gets 148. In a short window `lowFrame` comes later in the style array and wins, with
 * a fixed height and the ratio cleared. `contain` shows the whole picture in either shape.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#202020' },
  // With large text the button must still be reachable, so the page scrolls.
  page: { flexGrow: 1, justifyContent: 'center' },
  card: { marginHorizontal: 16, padding: 16, borderRadius: 5, backgroundColor: colors.white },
  frame: { aspectRatio: 2 },
  lowFrame: { height: SHORT_WINDOW_PICTURE_HEIGHT, aspectRatio: undefined },
  picture: { width: '100%', height: '100%', resizeMode: 'contain' },
  title: { marginTop: 16, marginBottom: 8, textAlign: 'center' },
  text: { textAlign: 'center' },
  button: { marginTop: 24 },
  label: { fontSize: 16 },
});
