import JsBarcode from 'jsbarcode';
import { useMemo } from 'react';
import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { colors } from '../colors/colors';

interface BarcodeProps {
  value: string;
  height: number;
}

/** The white space that scanners need at each end, in widths of the thinnest bar. */
const QUIET = 10;

/** Returns a 1 for each bar module and a 0 for each gap module. */
function encode(value: string): string {
  const result: { encodings?: { data: string }[] } = {};
  JsBarcode(result, value, { format: 'CODE128' });
  return result.encodings?.map(({ data }) => data).join('') ?? '';
}

/** A CODE128 barcode that fills the available width. */
export function Barcode({ value, height }: BarcodeProps) {
  const bars = useMemo(() => encode(value), [value]);
  const path = [...bars.matchAll(/1+/g)]
    .map(({ index, 0: bar }) => `M${index + QUIET} 0h${bar.length}v1h-${bar.length}z`)
    .join('');
  return (
    <View accessible role="img" aria-label="Barcode" style={{ width: '100%' }}>
      <Svg
        testID="barcode"
        width="100%"
        height={height}
        viewBox={`0 0 ${bars.length + 2 * QUIET} 1`}
        preserveAspectRatio="none"
      >
        <Path d={path} fill={colors.darkBlack} />
      </Svg>
    </View>
  );
}
