import type { ViewStyle } from 'react-native';

/** All four sides, or top, right, bottom (else as top), left (else as right). */
export type Padding = number | [top: number, right: number, bottom?: number, left?: number];

export function getPaddingStyles(padding: Padding | undefined): ViewStyle {
  const [top, right, bottom = top, left = right] = Array.isArray(padding) ? padding : [padding, padding];
  return { paddingTop: top, paddingRight: right, paddingBottom: bottom, paddingLeft: left };
}
