import type { ComponentProps } from 'react';
import Svg, { Path } from 'react-native-svg';
import { colors } from '@/components/kv-mobile-components';
import { CutOut } from './CutOut';

const FRAME =
  'M2.5 1H19.5A1.5 1.5 0 0 1 21 2.5V12.5A1.5 1.5 0 0 1 19.5 14H2.5A1.5 1.5 0 0 1 1 12.5V2.5A1.5 1.5 0 0 1 2.5 1Z';
const DOTS = [4.2, 7.5, 10.8]
  .flatMap((y) => [4.6, 7.8, 11, 14.2, 17.4].map((x) => `M${x} ${y}h.01`))
  .join('');
const HAND =
  'M15 7.6a1.1 1.1 0 0 1 2.2 0v3.8l4.9 1.1a1.9 1.9 0 0 1 1.5 2l-.3 2.6a1.3 1.3 0 0 1-1.3 1.2h-5.3a1.9 1.9 0 0 1-1.4-.6l-3.2-3.4.5-.6a1 1 0 0 1 1-.3l1.4.4Z';

/** White, whatever colour is asked for. */
export const VinTypeIcon = ({ fill: _fill, ...others }: ComponentProps<typeof Svg>) => (
  <Svg width={25} height={19} viewBox="0 0 25 19" {...others}>
    <CutOut shape={HAND} gap={2.6}>
      <Path d={FRAME} stroke={colors.white} strokeWidth={1.8} fill="none" />
      <Path d={DOTS} stroke={colors.white} strokeWidth={1.9} strokeLinecap="round" />
    </CutOut>
    <Path d={HAND} fill={colors.white} />
  </Svg>
);
