import { ScrollView, StyleSheet, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Caption, Title } from '@/components/kv-mobile-components/typography';
import { Button } from '@/design-system/button/Button';
import { SignalWifiOffImage } from './SignalWifiOffImage';
import { useHideBootSplash } from './useHideBootSplash';

/** In place of the shop when the phone has no network at the start. */
export function ConnectionErrorScreen({ onRetry }: { onRetry: () => void }) {
  useHideBootSplash();
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.page}>
      <View style={styles.content}>
        <SignalWifiOffImage />
        <Title size={3} role="heading" style={styles.title}>
          Oops<Title style={[styles.title, styles.lightTitle]}>{", looks like\nwe've hit a snag."}</Title>
        </Title>
        <Caption style={styles.text}>
          Cannot connect to the server. Please check your internet connection and retry.
        </Caption>
        <Button
          size="large"
          variant="primary"
          onPress={onRetry}
          style={styles.button}
          textStyle={styles.label}
        >
          RETRY
        </Button>
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  // The way on must be in reach, however large the letters are.
  page: { flexGrow: 1, justifyContent: 'center' },
  content: { alignItems: 'center', paddingBottom: 100, paddingHorizontal: 40 },
  title: {
    marginTop: 16,
    marginBottom: 8,
    fontFamily: 'KestrovaCondensedHeavy',
    fontSize: 25,
    textAlign: 'center',
    textTransform: 'uppercase',
  },
  lightTitle: { fontFamily: 'KestrovaCondensed', fontWeight: 'normal' },
  text: { paddingHorizontal: 8, fontSize: 15, lineHeight: 20, textAlign: 'center' },
  button: { minWidth: '90%', marginTop: 24, marginBottom: 16 },
  label: { fontSize: 16 },
});
