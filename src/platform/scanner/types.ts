import type { ComponentType } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface ScannedCode {
  /** "upca" for a product, "code39" for a VIN, and others such as "ean13" and "qrcode". */
  symbology: string;
  data: string;
}

interface ScannerViewProps {
  /** The camera stays on without it, but nothing is read. */
  isScanning: boolean;
  isTorchOn: boolean;
  /** Told several times a second for as long as a code is in sight. */
  onCode: (code: ScannedCode) => void;
  /** There is no camera, or something else is using it. */
  onFailure: () => void;
  style?: StyleProp<ViewStyle>;
}

export interface ScannerPlatform {
  /** The picture of the camera at the back. Only while it is drawn, the camera is on. */
  ScannerView: ComponentType<ScannerViewProps>;
}
