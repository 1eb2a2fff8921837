import type { ComponentType, ReactNode } from 'react';
import { type DimensionValue, type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { Svg } from '@/platform/svg';

/** What `Icon` hands to the drawing it shows. */
export interface DrawingProps extends Omit<ViewProps, 'style' | 'children'> {
  width?: DimensionValue;
  height?: DimensionValue;
  color?: string;
  title?: string;
  style?: StyleProp<ViewStyle>;
}

export type DrawingComponent = ComponentType<DrawingProps>;

interface CanvasProps extends DrawingProps {
  viewBox: string;
  children: ReactNode;
}

/**
 * Shapes inside take the colour as "currentColor". The view around them speaks for the drawing: an SVG element says
 * nothing to a phone's screen reader.
 */
export function Drawing({
  viewBox,
  width,
  height,
  color,
  title,
  style,
  focusable: _focusable,
  children,
  ...attributes
}: CanvasProps) {
  const spoken = title && !attributes['aria-hidden'];
  return (
    <View
      {...attributes}
      {...(spoken && { accessible: true, role: 'img', 'aria-label': title })}
      style={[{ width, height }, style]}
    >
      <Svg aria-hidden width="100%" height="100%" viewBox={viewBox} color={color}>
        {children}
      </Svg>
    </View>
  );
}
