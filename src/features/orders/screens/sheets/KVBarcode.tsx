import { useFocusEffect } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { Barcode } from '@/components/kv-mobile-components/barcode/Barcode';
import { raiseBrightness } from '@/platform/brightness';

/** A barcode for a scanner, which reads it best from a bright screen. What is opened above it isn't as bright. */
export function KVBarcode(props: ComponentProps<typeof Barcode>) {
  useFocusEffect(raiseBrightness);
  return <Barcode {...props} />;
}
