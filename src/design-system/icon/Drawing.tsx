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
  testID,
  'aria-hidden': isSilent,
  children,
  ...attributes
}: CanvasProps) {
  // Most icons are silent and plain. They need no view, and half the elements of a list are icons.
  const hasSize = typeof width === 'number' && typeof height === 'number';
  if (isSilent && hasSize && !style && Object.keys(attributes).length === 0)
    return (
      <Svg aria-hidden testID={testID} width={width} height={height} viewBox={viewBox} color={color}>
        {children}
      </Svg>
    );
  const spoken = title && !isSilent;
  return (
    <View
      {...attributes}
      testID={testID}
      aria-hidden={isSilent}
      {...(spoken && { accessible: true, role: 'img', 'aria-label': title })}
      style={[{ width, height }, style]}
    >
      <Svg aria-hidden width="100%" height="100%" viewBox={viewBox} color={color}>
        {children}
      </Svg>
    </View>
  );
}
