import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Path, Svg } from '@/platform/svg';

/** A card with a ribbon. */
export const GiftCardIcon = ({ width = 22 }: { width?: number }) => (
  <Svg aria-hidden viewBox="0 0 22 14" width={width} height={(width * 14) / 22}>
    <Path
      d="M1.5 0h19a1.5 1.5 0 0 1 1.5 1.5v11a1.5 1.5 0 0 1-1.5 1.5h-19a1.5 1.5 0 0 1-1.5-1.5v-11a1.5 1.5 0 0 1 1.5-1.5z"
      fill={colors.orange2}
    />
    <Path d="M6 0h2v14h-2zM0 6h22v2h-22z" fill={colors.white} />
    <Path d="M7 7l-3.5-3.2v3.400zM7 7l3.5-3.2v3.400z" fill={colors.darkBlack} />
  </Svg>
);
