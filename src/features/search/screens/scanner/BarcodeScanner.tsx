import { useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { colors, KVIconList } from '@/components/kv-mobile-components';
import { HeaderIcon } from '@/components/kv-mobile-components/header/HeaderIcon';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { ignoreDoubleTap } from '@/platform/press/doubleTap';
import { ScannerView } from '@/platform/scanner';
import { ScannerFrame } from './ScannerFrame';
import { ScannerPanel } from './ScannerPanel';
import { type BarcodeScannerProps, useBarcodeScanner } from './useBarcodeScanner';

/** Scans the barcode of a product or a VIN. */
export function BarcodeScanner(props: BarcodeScannerProps) {
  const { navigation, route } = props;
  const { isVinScan, isLoading, isTorchOn, hasCamera, toggleTorch, onCode } = useBarcodeScanner(props);
  const [hasFailed, setHasFailed] = useState(false);
  const { top } = useSafeAreaInsets();
  const isScanning = !isLoading && !hasFailed;

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      {hasCamera && <StatusBar barStyle="light-content" />}
      {hasCamera && !hasFailed && (
        <ScannerView
          isScanning={isScanning}
          isTorchOn={isScanning && isTorchOn}
          onCode={onCode}
          onFailure={() => setHasFailed(true)}
          style={styles.camera}
        />
      )}
      <ScannerFrame />
      <View style={[styles.toolbar, { top: top + 16 }]}>
        <HeaderIcon
          icon={KVIconList.closeAndroid}
          size={32}
          color={colors.white}
          aria-label="Close"
          onPress={navigation.goBack}
          style={styles.button}
        />
        {isScanning && (
          <HeaderIcon
            icon={isTorchOn ? KVIconList.flashOffAndroid : KVIconList.flashAndroid}
            size={32}
            color={colors.white}
            aria-label="Flash"
            accessibilityHint="Tap to turn on/off flash light"
            accessibilityState={{ selected: isTorchOn }}
            onPress={ignoreDoubleTap(toggleTorch)}
            style={styles.button}
          />
        )}
      </View>
      <ScannerPanel
        isVinScan={isVinScan}
        currentTab={route.params?.currentTab}
        onRetry={hasFailed ? () => setHasFailed(false) : undefined}
      />
      <Loading isLoading={isLoading} />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.darkBlack },
  camera: { flex: 1 },
  toolbar: {
    position: 'absolute',
    right: 16,
    left: 16,
    flexDirection: 'row',
    justifyContent: 'space-between',
  },
  // The icon is 32 high, with a touch area of 44.
  button: { margin: -6, paddingVertical: 6, paddingHorizontal: 6 },
});
