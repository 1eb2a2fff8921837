import { ImageBackground, StatusBar, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Caption, Title } from '@/components/kv-mobile-components/typography';
import { KestrovaLogo } from '@/design-system/logos/KestrovaLogo';
import { useHideBootSplash } from '../hideBootSplash';

/** Replaces the shop during maintenance of the back ends. */
export function MaintenanceBreakScreen() {
  useHideBootSplash();
  const { bottom } = useSafeAreaInsets();
  return (
    <ImageBackground
      source={require('../../../assets/images/gates/app-outage.png')}
      resizeMode="cover"
      style={[styles.screen, { paddingBottom: bottom }]}
      imageStyle={styles.picture}
    >
      <StatusBar barStyle="light-content" />
      <Title size={1} role="heading" color={colors.white} style={styles.title}>
        WE ARE CURRENTLY IN THE SHOP
      </Title>
      <Caption color={colors.white} style={[styles.text, styles.reason]}>
        for a tune up and some scheduled maintenance.
      </Caption>
      <Caption color={colors.white} style={[styles.text, styles.apology]}>
        We apologize & will be back up as soon as possible.
      </Caption>
      <KestrovaLogo variant="light-full" width="35%" style={styles.logo} />
    </ImageBackground>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end', backgroundColor: '#202020' },
  // Without a size, a browser shows the picture in its original size.
  picture: { width: '100%', height: '100%' },
  title: { margin: 20, fontFamily: 'KestrovaCondensedHeavy' },
  text: { fontSize: 16, lineHeight: 22 },
  reason: { marginHorizontal: 20, marginBottom: 15 },
  apology: { margin: 20 },
  logo: { margin: 20, marginTop: 0 },
});
