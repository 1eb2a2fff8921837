/*
 * Draws a shield with a white mark, whose colour and shape follow the status of a warranty. The
 * drawing is hidden from screen readers, so it tells them nothing by itself.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { Path, Svg } from '@/platform/svg';
import type { WarrantyStatus } from '../state/warrantyRecords';

/**
 * Drawn in the same 24 by 24 box as the marks, so both scale together. The default size of 6 gives
 * 6 * 4 = 24 pixels.
 */
const SHIELD = 'M12 1l9 4v6c0 5.500-3.800 10.600-9 12c-5.200-1.400-9-6.500-9-12v-6z';

const drawings: Record<WarrantyStatus, { color: string; mark: string }> = {
  ACTIVE: { color: colors.stateGreen, mark: 'M7.500 12l3 3l6-6.500' },
  EXPIRED: { color: colors.stateRed, mark: 'M12 6.500v6.500M12 16v1.500' },
  CANCELLED: { color: colors.gray5, mark: 'M8.500 8.500l7 7M15.500 8.500l-7 7' },
};

interface WarrantyStatusIconProps {
  status: WarrantyStatus;
  /** In units of 4 pixels. */
  size?: number;
  style?: StyleProp<ViewStyle>;
}

export function WarrantyStatusIcon({ status, size = 6, style }: WarrantyStatusIconProps) {
  // The fallback covers a status that the type doesn't know. Without it, reading `color` of
  // undefined would throw.
  const { color, mark } = drawings[status] ?? drawings.CANCELLED;
  return (
    <View style={style}>
      <Svg aria-hidden viewBox="0 0 24 24" width={size * 4} height={size * 4}>
        <Path d={SHIELD} fill={color} />
        <Path d={mark} fill="none" stroke={colors.white} strokeWidth={2.4} />
      </Svg>
    </View>
  );
}
