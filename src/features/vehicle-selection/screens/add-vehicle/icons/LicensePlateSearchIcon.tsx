import type { ComponentProps } from 'react';
import Svg, { Path } from 'react-native-svg';
import { colors } from '@/components/kv-mobile-components';
import { CutOut } from './CutOut';

const PLATE = 'M3 1H25A2 2 0 0 1 27 3V16A2 2 0 0 1 25 18H3A2 2 0 0 1 1 16V3A2 2 0 0 1 3 1Z';
const LETTERS =
  'M4.8 12.6 7.6 5.2 10.4 12.6M5.9 10.2H9.3M13 5.2V12.6H15.1A2 2 0 0 0 15.1 8.7H13H14.8A1.75 1.75 0 0 0 14.8 5.2Z';
const GLASS = 'M23.5 11.5A4.9 4.9 0 1 1 23.5 21.3 4.9 4.9 0 0 1 23.5 11.5M27.2 20.1 31 24.4';

export const LicensePlateSearchIcon = ({ fill = colors.gray6, ...others }: ComponentProps<typeof Svg>) => (
  <Svg width={32} height={26} viewBox="0 0 32 26" {...others}>
    <CutOut shape={GLASS} gap={5}>
      <Path d={PLATE} stroke={fill} strokeWidth={2} fill="none" />
      <Path
        d={LETTERS}
        stroke={fill}
        strokeWidth={1.8}
        strokeLinecap="round"
        strokeLinejoin="round"
        fill="none"
      />
    </CutOut>
    <Path d={GLASS} stroke={fill} strokeWidth={2} strokeLinecap="round" fill="none" />
  </Svg>
);
