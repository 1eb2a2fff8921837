/*
 * Shows the Kestrova logo in a chosen variant. The component resolves responsive sizes first, then
 * limits the width, and hands the result to a drawing prepared for that variant.
 */
import type { DimensionValue, StyleProp, ViewProps, ViewStyle } from 'react-native';
import { toAria } from '../accessibility/toAria';
import type { DrawingComponent } from '../icon/Drawing';
import { type Responsive, useResponsiveProps } from '../view/useResponsiveProps';
import { createLogo } from './createLogo';
import { logoVariants } from './logoVariants';

type Variant = keyof typeof logoVariants;

/**
 * Built once, when the module loads. Creating a component during a render would give React a new
 * type each time, and it would mount the drawing again.
 */
const drawings = Object.fromEntries(
  Object.entries(logoVariants).map(([variant, compose]) => [variant, createLogo('KestrovaLogo', compose)]),
) as Record<Variant, DrawingComponent>;

export interface KestrovaLogoProps {
  variant?: Variant;
  width?: Responsive<DimensionValue>;
  height?: Responsive<DimensionValue>;
  maxWidth?: number;
  title?: string;
  style?: StyleProp<ViewStyle>;
  attributes?: ViewProps;
}

export function KestrovaLogo({
  variant = 'regular',
  width,
  height,
  maxWidth,
  title = 'Kestrova Logo',
  style,
  attributes = {},
}: KestrovaLogoProps) {
  const { responsive } = useResponsiveProps();
  // A variant name that is unknown at run time falls back to the regular logo.
  const Logo = drawings[variant] ?? drawings.regular;
  const shownWidth = responsive(width);
  // Only a number can be compared with the maximum. A width such as '50%', or no width at all,
  // passes through without a limit.
  const capped = typeof shownWidth === 'number' && maxWidth !== undefined && shownWidth > maxWidth;
  return (
    <Logo
      testID="qz-kestrova-logo"
      {...toAria(attributes)}
      title={title}
      focusable={false}
      color="#000000"
      width={capped ? maxWidth : shownWidth}
      height={responsive(height)}
      style={style}
    />
  );
}
