/*
 * Draws a dialog over a dimmed background and offers to open the failed link in the browser or to
 * go back. The address comes from the route's path and serves both the tracking and the browser.
 * What lies below in the stack decides how many screens are removed before the browser opens.
 */
import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { createNotFoundScreenInfo } from '@/analytics/screens/screenInfos';
import { trackScreen } from '@/analytics/screens/trackScreen';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { LinkButton } from '@/components/kv-mobile-components/elements/LinkButton';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import { openInAppBrowser } from '@/components/kv-mobile-components/web-view/openInAppBrowser';
import { Button } from '@/design-system/button/Button';
import { fixUrl } from '../links/webSite';
import type { RootRoutes } from '../routes';

/** Shown above the current screen for a link that the app can't open. */
export function NotFound({ navigation, route }: StackScreenProps<RootRoutes, 'NotFound'>) {
  // The path is optional in a route, so a missing one reaches fixUrl as an empty string.
  const url = fixUrl(route.path ?? '');
  // Read only once, because going back changes the stack.
  const [isAboveWebPage] = useState(() => navigation.getState().routes.at(-2)?.name === 'WebViewModal');

  // Tracks once per address, not on each render; void marks the promise as deliberately not
  // awaited.
  useEffect(() => {
    void trackScreen(createNotFoundScreenInfo(url));
  }, [url]);

  const openInBrowser = () => {
    // With a web page directly below, both it and this dialog go; otherwise only the dialog does.
    // Popping comes first, so it can't take away a screen that the next call might add.
    navigation.pop(isAboveWebPage ? 2 : 1);
    openInAppBrowser({ url, navigation });
  };

  return (
    <View style={styles.screen}>
      <View role="alertdialog" aria-label="Kestrova" style={styles.card}>
        <Title style={styles.title}>Kestrova</Title>
        <Body style={styles.text}>This link is not supported within the app</Body>
        <Button variant="primary" onPress={openInBrowser}>
          OPEN IN BROWSER
        </Button>
        <LinkButton title="Cancel" color={colors.black} onPress={navigation.goBack} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'center', padding: 32, backgroundColor: 'rgba(0,0,0,0.6)' },
  card: { gap: 16, alignItems: 'center', padding: 24, borderRadius: 8, backgroundColor: colors.white },
  title: { fontSize: 18, textAlign: 'center' },
  text: { textAlign: 'center' },
});
