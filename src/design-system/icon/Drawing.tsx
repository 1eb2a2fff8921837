import type { ComponentType, ReactNode } from 'react';
import { type DimensionValue, type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { Svg } from '@/platform/svg';

/** The props that `Icon` passes to its drawing. */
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
 * The canvas of an icon or a logo. The shapes inside use `color` as "currentColor". The accessible name is on a view,
 * as a phone's screen reader ignores SVG elements.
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
  'aria-hidden': isHidden,
  children,
  ...attributes
}: CanvasProps) {
  // Most icons have neither a name nor a style, and need no view. This saves many views in lists.
  const hasSize = typeof width === 'number' && typeof height === 'number';
  if (isHidden && hasSize && !style && Object.keys(attributes).length === 0)
    return (
      <Svg aria-hidden testID={testID} width={width} height={height} viewBox={viewBox} color={color}>
        {children}
      </Svg>
    );
  const hasName = title && !isHidden;
  return (
    <View
      {...attributes}
      testID={testID}
      aria-hidden={isHidden}
      {...(hasName && { accessible: true, role: 'img', 'aria-label': title })}
      style={[{ width, height }, style]}
    >
      <Svg aria-hidden width="100%" height="100%" viewBox={viewBox} color={color}>
        {children}
      </Svg>
    </View>
  );
}
