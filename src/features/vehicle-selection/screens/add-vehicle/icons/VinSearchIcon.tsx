import type { ComponentProps } from 'react';
import Svg, { Path } from 'react-native-svg';
import { colors } from '@/components/kv-mobile-components';

const CORNERS =
  'M1 5.5V2.5A1.5 1.5 0 0 1 2.5 1H6M15 1H18.5A1.5 1.5 0 0 1 20 2.5V5.5M20 14.5V17.5A1.5 1.5 0 0 1 18.5 19H15M6 19H2.5A1.5 1.5 0 0 1 1 17.5V14.5';

export const VinSearchIcon = ({ fill = colors.gray6, ...others }: ComponentProps<typeof Svg>) => (
  <Svg width={21} height={20} viewBox="0 0 21 20" {...others}>
    <Path d={CORNERS} stroke={fill} strokeWidth={2} strokeLinecap="round" fill="none" />
    <Path d="M4 10H17" stroke={fill} strokeWidth={2.6} strokeLinecap="round" />
  </Svg>
);
