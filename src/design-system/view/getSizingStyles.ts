import type { DimensionValue, ViewStyle } from 'react-native';

export type Sizing = Pick<ViewStyle, 'width' | 'height' | 'maxWidth' | 'maxHeight'>;

const cap = (size: DimensionValue | undefined, maximum: DimensionValue | undefined) =>
  typeof size === 'number' && typeof maximum === 'number' ? Math.min(size, maximum) : size;

export const getSizingStyles = ({ width, height, maxWidth, maxHeight }: Sizing): Sizing => ({
  width: cap(width, maxWidth),
  height: cap(height, maxHeight),
  maxWidth,
  maxHeight,
});
