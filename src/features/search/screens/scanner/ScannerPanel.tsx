import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { StickyBottom } from '@/components/kv-mobile-components/modal/StickyBottom';
import { Body, Title } from '@/components/kv-mobile-components/typography';
import { Button } from '@/design-system/button/Button';
import type { BrowsingTab, RootRoutes } from '@/navigation/routes';

const texts = {
  products: {
    title: 'Scanner',
    text: 'Scan barcodes in-store for product information or scan VIN barcode to add a new vehicle',
  },
  vin: {
    title: 'Scan VIN',
    text: "You can find your VIN near the windshield on\nthe driver's side or inside the driver's door",
  },
  noCamera: {
    title: 'No Camera',
    text: "We can't use the camera. Another app may be using it, or there is none.",
  },
};

interface ScannerPanelProps {
  isVinScan: boolean;
  currentTab?: BrowsingTab;
  /** Only set when the camera can't be used. */
  onRetry?: () => void;
}

/** Explains what to scan, and offers ways to continue without the camera. */
export function ScannerPanel({ isVinScan, currentTab, onRetry }: ScannerPanelProps) {
  const navigation = useNavigation<StackNavigationProp<RootRoutes>>();
  const { bottom } = useSafeAreaInsets();
  const { title, text } = texts[onRetry ? 'noCamera' : isVinScan ? 'vin' : 'products'];

  const typeSearch = () => {
    const isSearchBelow = navigation.getState().routes.at(-2)?.name === 'SearchModal';
    if (isSearchBelow) navigation.goBack();
    else navigation.replace('SearchModal', { currentTab });
  };

  return (
    <StickyBottom role={onRetry && 'alert'} wrapperStyle={[styles.panel, { paddingBottom: bottom + 24 }]}>
      <Title role="heading" style={styles.text}>
        {title}
      </Title>
      <Body style={styles.text}>{text}</Body>
      {onRetry && (
        <Button size="large" onPress={onRetry}>
          TRY AGAIN
        </Button>
      )}
      {isVinScan && (
        <Button variant="secondary" size="large" onPress={() => navigation.navigate('AddVinManuallyModal')}>
          ENTER VIN MANUALLY
        </Button>
      )}
      {onRetry && !isVinScan && (
        <Button variant="secondary" size="large" onPress={typeSearch}>
          TYPE TO SEARCH
        </Button>
      )}
    </StickyBottom>
  );
}

const styles = StyleSheet.create({
  panel: {
    gap: 12,
    paddingTop: 24,
    borderTopLeftRadius: 20,
    borderTopRightRadius: 20,
  },
  text: { textAlign: 'center' },
});
