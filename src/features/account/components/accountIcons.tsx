import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Path, Svg } from '@/platform/svg';

/** A person in a circle. */
export const AccountIcon = () => (
  <Svg aria-hidden viewBox="0 0 24 24" width={24} height={24}>
    <Path
      fill="none"
      stroke={colors.orange2}
      strokeWidth={1.8}
      d="M12 1.9a10.1 10.1 0 1 1 0 20.2a10.1 10.1 0 0 1 0-20.2z"
    />
    <Path fill={colors.orange2} d="M12 5.500a3.900 3.900 0 1 1 0 7.800a3.900 3.900 0 0 1 0-7.800z" />
    <Path
      fill={colors.orange2}
      d="M4.500 18.500c1.500-2.600 4.300-3.700 7.500-3.700s6 1.100 7.500 3.700a10 10 0 0 1-15 0z"
    />
  </Svg>
);

/** A person with a headset. */
export const ContactIcon = () => (
  <Svg aria-hidden viewBox="0 0 26 23" width={26} height={23}>
    <Path fill={colors.gray5} d="M13 4.200a4.300 4.300 0 1 1 0 8.600a4.300 4.300 0 0 1 0-8.600z" />
    <Path fill={colors.gray5} d="M3.500 23c0-4.800 4.200-7.400 9.500-7.400s9.500 2.600 9.500 7.400z" />
    <Path
      fill="none"
      stroke={colors.gray5}
      strokeWidth={1.6}
      d="M6.300 8a6.700 6.700 0 0 1 13.400 0M19.700 11c0 2.200-1.500 3.300-3.700 3.300"
    />
    <Path fill={colors.gray5} d="M5 7.500h2.600v4H5zM18.400 7.500H21v4h-2.600z" />
  </Svg>
);

/** Two speech bubbles. */
export const FeedbackIcon = () => (
  <Svg aria-hidden viewBox="0 0 26 23" width={26} height={23}>
    <Path
      fill={colors.gray5}
      d="M10 0h14a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2h-.500v4l-4-4H19V8a3 3 0 0 0-3-3H8V2a2 2 0 0 1 2-2z"
    />
    <Path
      fill={colors.gray5}
      d="M2 6.800h13.200a2 2 0 0 1 2 2v7.200a2 2 0 0 1-2 2H8.500l-4.500 4.500V18H2a2 2 0 0 1-2-2V8.800a2 2 0 0 1 2-2z"
    />
  </Svg>
);

export const RatingIcon = () => (
  <Svg aria-hidden viewBox="0 0 26 23" width={26} height={23}>
    <Path
      fill={colors.gray5}
      d="M13 0l3.700 7.700 8.400 1.200-6.100 5.900 1.500 8.400L13 19.200l-7.500 4 1.500-8.400L.900 8.900l8.400-1.200z"
    />
  </Svg>
);
