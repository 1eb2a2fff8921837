import { Path, Svg } from '@/platform/svg';
import { letters } from './letters';

/** Stands beside payments that were made on the other kind of phone. */
export const ApplePayIcon = () => (
  <Svg aria-hidden viewBox="0 0 121 52" width="100%" height="100%">
    <Path
      d="M24 17c-4-3-14-2-14 10c0 9 6 17 10 17c2 0 2-1 4-1s2 1 4 1c4 0 8-5 9-11c-6-3-6-10-1-13c-3-4-8-5-12-3zM24 14c0-5 3-8 7-9c1 5-3 9-7 9z"
      fill="#000000"
    />
    <Path
      d={letters.pay}
      fill="none"
      stroke="#000000"
      strokeWidth={0.8}
      transform="translate(50 12) scale(6.8 7)"
    />
  </Svg>
);
