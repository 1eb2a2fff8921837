/*
 * Two orange icons of fixed size. Both are hidden from screen readers, so the text next to them
 * has to carry the meaning.
 */
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Path, Svg } from '@/platform/svg';

/**
 * Width and height equal the `viewBox`, so the drawing isn't scaled; keep their ratio when
 * resizing.
 */
export const TruckIcon = () => (
  <Svg aria-hidden viewBox="0 0 22 16" width={22} height={16}>
    <Path
      d="M1 0h12a1 1 0 0 1 1 1v2h3.500l4.500 4.500v5.500h-2.100a3 3 0 0 1-5.800 0h-4.200a3 3 0 0 1-5.800 0h-3.100a1 1 0 0 1-1-1v-11a1 1 0 0 1 1-1zM16 5v3h3.600l-3-3zM7 10.700a1.600 1.600 0 1 0 0 3.200a1.600 1.600 0 1 0 0-3.200zM17 10.700a1.600 1.600 0 1 0 0 3.200a1.600 1.600 0 1 0 0-3.200z"
      fill={colors.primaryOrange}
    />
  </Svg>
);

/**
 * Needs two paths, because the zigzag outline is only stroked while the printed lines inside it
 * are filled.
 */
export const IndicatorReceiptIcon = () => (
  <Svg aria-hidden viewBox="0 0 22 20" width={22} height={20}>
    <Path
      d="M3 1l2.600 1.500l2.700-1.500l2.700 1.500l2.700-1.500l2.700 1.500l2.600-1.500v18l-2.600-1.500l-2.700 1.500l-2.700-1.500l-2.700 1.500l-2.700-1.500l-2.600 1.500z"
      fill="none"
      stroke={colors.primaryOrange}
      strokeWidth={1.6}
    />
    <Path
      d="M6 6.500h7v1.600h-7zM6 11h7v1.600h-7zM14.500 6.500h1.600v1.600h-1.600zM14.500 11h1.600v1.600h-1.600z"
      fill={colors.primaryOrange}
    />
  </Svg>
);
