import { colors } from '@/components/kv-mobile-components';
import { Path, Svg } from '@/platform/svg';

/** A path from the Material Design Icons (Apache-2.0), see src/design-system/icons/NOTICE.md. */
const SWAP = 'M9,3L5,7H8V14H10V7H13M16,17V10H14V17H11L15,21L19,17H16Z';

export const SortIcon = () => (
  <Svg viewBox="5 3 14 18" width={14} height={18} aria-hidden>
    <Path d={SWAP} fill={colors.orange2} />
  </Svg>
);
