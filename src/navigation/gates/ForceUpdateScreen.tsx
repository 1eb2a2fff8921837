import { useEffect, useState } from 'react';
import { Animated, Image, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import { openStorePage } from '@/core/openStorePage';
import { Button } from '@/design-system/button/Button';
import { useHideBootSplash } from './useHideBootSplash';

/** In place of the shop when the back ends no longer speak with this version of the app. */
export function ForceUpdateScreen() {
  useHideBootSplash();
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    Animated.timing(opacity, { toValue: 1, duration: 250, useNativeDriver: false }).start();
  }, [opacity]);

  return (
    <Animated.View style={[styles.screen, { opacity }]}>
      <View style={styles.card}>
        <View style={styles.frame}>
          <Image source={require('../../../assets/images/gates/force-update.png')} style={styles.picture} />
        </View>
        <Title size={3} role="heading" style={styles.title}>
          App Update Recommended
        </Title>
        <Body size={2} style={styles.text}>
          {
            "We've tuned up our app since you last visited. \nWe recommend that you download the new version in the App Store."
          }
        </Body>
        <Button variant="primary" onPress={openStorePage} style={styles.button} textStyle={styles.label}>
          UPDATE
        </Button>
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', backgroundColor: '#202020' },
  card: { marginHorizontal: 16, paddingHorizontal: 16, borderRadius: 5, backgroundColor: colors.white },
  frame: { aspectRatio: 2, marginTop: 16 },
  picture: { width: '100%', height: '100%', resizeMode: 'contain' },
  title: { marginTop: 16, marginBottom: 8, textAlign: 'center' },
  text: { textAlign: 'center' },
  button: { marginTop: 24, marginBottom: 16 },
  label: { fontSize: 16 },
});
