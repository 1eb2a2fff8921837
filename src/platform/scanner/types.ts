import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface ScannedCode {
  /** "upca" for a product, "code39" for a VIN, and others such as "ean13" and "qrcode". */
  symbology: string;
  data: string;
}

interface ScannerViewProps {
  /** While false, the camera stays on but reads no codes. */
  isScanning: boolean;
  isTorchOn: boolean;
  /** Called several times a second while a code is in view. */
  onCode: (code: ScannedCode) => void;
  /** Called when there is no camera, or when another app is using it. */
  onFailure: () => void;
  style?: StyleProp<ViewStyle>;
}

export interface ScannerPlatform {
  /** Shows the picture of the rear camera, which is on only while this is mounted. */
  ScannerView: ComponentType<ScannerViewProps>;
}
