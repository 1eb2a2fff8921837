import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Path, Svg } from '@/platform/svg';

const BARS = 'M0 2.5h26v2H0zM0 7.5h26v2H0zM0 12.5h26v2H0z';
/** From the left end to the right one, each on its bar. */
const KNOBS = [
  [18, 3.5],
  [8, 8.5],
  [14, 13.5],
]
  .map(([x, y]) => `M${x! - 2.5} ${y}a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0-5 0z`)
  .join('');

export const getSettingsIcon = (active = false) => (
  <Svg viewBox="0 0 26 17" width={26} height={17} aria-hidden>
    <Path d={BARS + KNOBS} fill={active ? colors.gray1 : colors.black} />
  </Svg>
);
