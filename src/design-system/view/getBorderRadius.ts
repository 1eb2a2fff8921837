import type { ViewStyle } from 'react-native';
import type { Theme } from '../theme/theme';

export type BorderRadius = 'small' | 'round';

/** Half the side of a square; of anything else so much that its short sides become half circles. */
export function getBorderRadius(
  radius: BorderRadius | undefined,
  { width, height }: Pick<ViewStyle, 'width' | 'height'>,
  theme: Theme,
): number | undefined {
  if (radius === 'small') return theme['radius-small'];
  if (radius !== 'round') return undefined;
  return typeof width === 'number' && width === height ? width / 2 : 9999;
}
