import { useFocusEffect } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { Barcode } from '@/components/kv-mobile-components/barcode/Barcode';
import { raiseBrightness } from '@/platform/brightness';

/** A barcode for scanners, which need a bright screen. The brightness is raised only while its screen has the focus. */
export function KVBarcode(props: ComponentProps<typeof Barcode>) {
  useFocusEffect(raiseBrightness);
  return <Barcode {...props} />;
}
