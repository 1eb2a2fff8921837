/*
 * Draws a card with a picture, a short explanation and a button that leads to the barcode scanner.
 * The press handler sits on the button, and navigation goes through withCameraPermission, so the
 * scanner screen isn't opened directly.
 */
import { useNavigation } from '@react-navigation/native';
import { Image, type ImageRequireSource, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { KVPressableCard } from '@/components/kv-mobile-components/cards/KVCard';
import { Body, Subtitle } from '@/components/kv-mobile-components/typography';
import { withCameraPermission } from '@/components/kv-mobile-components/utilities/camera';
import { Button } from '@/design-system/button/Button';

/**
 * The bundler resolves this path at build time, so it has to stay a literal string relative to
 * this folder.
 */
const picture: ImageRequireSource = require('../../../../../assets/images/stores/Barcode_Scanner.png');

/** A card that opens the barcode scanner, for customers in a store. */
export function StoreBarcodeScanner({ style }: { style?: StyleProp<ViewStyle> }) {
  const navigation = useNavigation();
  // The navigation is handed over as a callback, which leaves it to withCameraPermission whether
  // and when it runs. The route is told through isVinScan that this isn't a VIN scan.
  const showScanner = () =>
    withCameraPermission(() => navigation.navigate('BarcodeScannerModal', { isVinScan: false }));
  return (
    <KVPressableCard style={[styles.card, style]}>
      <Image source={picture} aria-hidden style={styles.picture} />
      <Subtitle size={1} bold>
        Barcode Scanner
      </Subtitle>
      <Body style={styles.text}>
        Shopping in-store? Scan the barcode on any product to find the right fit or see specs.
      </Body>
      <Button size="large" onPress={showScanner} style={styles.button}>
        BEGIN SCANNING
      </Button>
    </KVPressableCard>
  );
}

/**
 * The card centres its children, so the button needs its own alignSelf to span the full width.
 */
const styles = StyleSheet.create({
  card: { borderRadius: 8, alignItems: 'center', gap: 8, padding: 16 },
  picture: { width: 160, height: 110 },
  text: { textAlign: 'center' },
  button: { alignSelf: 'stretch', marginTop: 8 },
});
