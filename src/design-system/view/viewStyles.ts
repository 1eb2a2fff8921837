import type { DimensionValue, ViewStyle } from 'react-native';
import type { Theme } from '../theme/theme';

/** All four sides, or top, right, bottom (by default as top) and left (by default as right). */
export type Padding = number | [top: number, right: number, bottom?: number, left?: number];

export function getPaddingStyles(padding: Padding | undefined): ViewStyle {
  const [top, right, bottom = top, left = right] = Array.isArray(padding) ? padding : [padding, padding];
  return { paddingTop: top, paddingRight: right, paddingBottom: bottom, paddingLeft: left };
}

export type Sizing = Pick<ViewStyle, 'width' | 'height' | 'maxWidth' | 'maxHeight'>;

const cap = (size: DimensionValue | undefined, maximum: DimensionValue | undefined) =>
  typeof size === 'number' && typeof maximum === 'number' ? Math.min(size, maximum) : size;

export const getSizingStyles = ({ width, height, maxWidth, maxHeight }: Sizing): Sizing => ({
  width: cap(width, maxWidth),
  height: cap(height, maxHeight),
  maxWidth,
  maxHeight,
});

export type BorderRadius = 'small' | 'round';

/** Half the width of a square. Other views get a large radius, which turns their short sides into half circles. */
export function getBorderRadius(
  radius: BorderRadius | undefined,
  { width, height }: Pick<ViewStyle, 'width' | 'height'>,
  theme: Theme,
): number | undefined {
  if (radius === 'small') return theme['radius-small'];
  if (radius !== 'round') return undefined;
  return typeof width === 'number' && width === height ? width / 2 : 9999;
}
