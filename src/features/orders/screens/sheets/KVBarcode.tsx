import { type ComponentProps, useEffect } from 'react';
import { Barcode } from '@/components/kv-mobile-components/barcode/Barcode';
import { raiseBrightness } from '@/platform/brightness';

/** A barcode for a scanner, which reads it best from a bright screen. */
export function KVBarcode(props: ComponentProps<typeof Barcode>) {
  useEffect(() => raiseBrightness(), []);
  return <Barcode {...props} />;
}
