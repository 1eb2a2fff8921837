import { type BarcodeType, CameraView } from 'expo-camera';
import { toScannedCode } from './toScannedCode';
import type { ScannerPlatform } from './types';

const barcodeTypes: BarcodeType[] = ['ean13', 'ean8', 'upc_a', 'upc_e', 'code39', 'qr'];

export const ScannerView: ScannerPlatform['ScannerView'] = ({
  isScanning,
  isTorchOn,
  onCode,
  onFailure,
  style,
}) => (
  <CameraView
    facing="back"
    enableTorch={isTorchOn}
    barcodeScannerSettings={{ barcodeTypes }}
    onBarcodeScanned={isScanning ? ({ type, data }) => onCode(toScannedCode(type, data)) : undefined}
    onMountError={onFailure}
    style={style}
  />
);
