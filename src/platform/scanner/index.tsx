import { type BarcodeScanningResult, type BarcodeType, CameraView } from 'expo-camera';
import { useRef } from 'react';
import type { LayoutRectangle } from 'react-native';
import { isInActiveArea } from './activeArea';
import { toScannedCode } from './toScannedCode';
import type { ScannerPlatform } from './types';

const barcodeTypes: BarcodeType[] = ['ean13', 'ean8', 'upc_a', 'upc_e', 'code39', 'qr'];

export const ScannerView: ScannerPlatform['ScannerView'] = ({
  isScanning,
  isTorchOn,
  onCode,
  onFailure,
  style,
}) => {
  const view = useRef<LayoutRectangle>(null);
  // Android reports only one code at a time. If that is outside the area, the customer has to move closer. The handler
  // is always set, as the camera would restart without one.
  const read = ({ type, data, bounds }: BarcodeScanningResult) => {
    if (isScanning && isInActiveArea(bounds, view.current)) onCode(toScannedCode(type, data));
  };
  return (
    <CameraView
      facing="back"
      enableTorch={isTorchOn}
      barcodeScannerSettings={{ barcodeTypes }}
      onBarcodeScanned={read}
      onMountError={onFailure}
      onLayout={({ nativeEvent }) => {
        view.current = nativeEvent.layout;
      }}
      style={style}
    />
  );
};
