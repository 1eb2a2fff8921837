/*
 * Draws PayPal's name in two forms from the same two letter paths: a bare logo that can be resized
 * and tinted, and a framed icon of fixed size and colours.
 */
import { Path, Svg } from '@/platform/svg';
import { letters } from './letters';

interface PayPalLogoProps {
  width?: number;
  height?: number;
  /** In place of its own two colours. */
  tint?: string;
}

/**
 * The stroke width is in path units, so it grows and shrinks with the drawing.
 */
const word = { fill: 'none', strokeWidth: 0.95 };

/**
 * By default SVG keeps proportions: 66 / 20 = 3.3 and 17 / 5.6 = 3.04, so the height decides and
 * the logo is about 61 wide, centred in 66.
 */
export const PayPalLogo = ({ width = 66, height = 17, tint }: PayPalLogoProps) => (
  <Svg aria-hidden viewBox="0 0 20 5.6" width={width} height={height}>
    <Path {...word} d={letters.pay} stroke={tint ?? '#003087'} transform="translate(1.6 .5) skewX(-10)" />
    <Path {...word} d={letters.pal} stroke={tint ?? '#0079C1'} transform="translate(11.8 .5) skewX(-10)" />
  </Svg>
);

/** The mark that stands beside a payment. */
export const PaypalIcon = () => (
  <Svg aria-hidden viewBox="0 0 24 16" width={24} height={16}>
    <Path
      d="M2.5 .5h19a2 2 0 0 1 2 2v11a2 2 0 0 1-2 2h-19a2 2 0 0 1-2-2v-11a2 2 0 0 1 2-2z"
      fill="#FFFFFF"
      stroke="#5B5D5B"
    />
    <Path {...word} d={letters.pay} stroke="#003087" transform="translate(3.2 5.8) scale(.95 1) skewX(-10)" />
    <Path
      {...word}
      d={letters.pal}
      stroke="#0079C1"
      transform="translate(12.9 5.8) scale(.95 1) skewX(-10)"
    />
  </Svg>
);
