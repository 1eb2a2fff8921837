import type { ComponentProps } from 'react';
import Svg, { Path } from 'react-native-svg';
import { colors } from '@/components/kv-mobile-components';
import { CutOut } from './CutOut';

const CAR =
  'M3 7.5 4.7 2.4H15.3L17 7.5M15.5 13A1.6 1.6 0 1 1 15.5 9.8 1.6 1.6 0 0 1 15.5 13M4.5 13A1.6 1.6 0 1 1 4.5 9.8 1.6 1.6 0 0 1 4.5 13M17 1.7A1.7 1.7 0 0 0 15.4.6H4.6A1.7 1.7 0 0 0 3 1.7L.7 8.4V17.2A1.1 1.1 0 0 0 1.8 18.3H2.9A1.1 1.1 0 0 0 4 17.2V16.1H16V17.2A1.1 1.1 0 0 0 17.1 18.3H18.2A1.1 1.1 0 0 0 19.3 17.2V8.4Z';
const GLASS = 'M18.6 10.4A4.3 4.3 0 1 1 18.6 19 4.3 4.3 0 0 1 18.6 10.4M21.8 17.9 25 21';

export const VehicleSearchIcon = ({ fill = colors.gray6, ...others }: ComponentProps<typeof Svg>) => (
  <Svg width={26} height={22} viewBox="0 0 26 22" {...others}>
    <CutOut shape={GLASS} gap={5}>
      <Path d={CAR} fill={fill} fillRule="evenodd" />
    </CutOut>
    <Path d={GLASS} stroke={fill} strokeWidth={2} strokeLinecap="round" fill="none" />
  </Svg>
);
