import { colors } from '@/components/kv-mobile-components';
import { Path, Svg } from '@/platform/svg';

interface IconProps {
  width?: number;
  height?: number;
  fill?: string;
}

export const DeliveryIcon = ({ width = 18, height = 18, fill = colors.black }: IconProps) => (
  <Svg aria-hidden viewBox="0 0 18 18" width={width} height={height}>
    <Path
      d="M9 0L17 4V14L9 18L1 14V4ZM9 1.9L4.2 4.3L9 6.7L13.8 4.3ZM2.7 5.4V13L8.1 15.7V8.1ZM15.3 5.4L9.9 8.1V15.7L15.3 13Z"
      fill={fill}
    />
  </Svg>
);

export const PhoneSignalIcon = ({ width = 27, height = 30, fill = colors.primaryOrange }: IconProps) => (
  <Svg aria-hidden viewBox="0 0 27 30" width={width} height={height}>
    <Path
      d="M3 0H13A3 3 0 0 1 16 3V27A3 3 0 0 1 13 30H3A3 3 0 0 1 0 27V3A3 3 0 0 1 3 0ZM2.5 4.5V24H13.5V4.5ZM6.5 26V27.5H9.5V26ZM19 9.2A8 8 0 0 1 19 18.8L20.6 20A10 10 0 0 0 20.6 8ZM22.4 6.6A12.3 12.3 0 0 1 22.4 21.4L24 22.6A14.3 14.3 0 0 0 24 5.4Z"
      fill={fill}
    />
  </Svg>
);

export const PickupStoreIcon = ({ width = 24, height = 24, fill = colors.black }: IconProps) => (
  <Svg aria-hidden viewBox="0 0 24 24" width={width} height={height}>
    <Path
      d="M4 3H20L22 9A3 3 0 0 1 20 11.8V21H4V11.8A3 3 0 0 1 2 9ZM6 12V19H13V14H17V19H18V12A3 3 0 0 1 15 10.8A3.2 3.2 0 0 1 9 10.8A3 3 0 0 1 6 12Z"
      fill={fill}
    />
  </Svg>
);
