import type { ReactNode } from 'react';
import type { ViewStyle } from 'react-native';
import { useResponsiveProps } from '../view/useResponsiveProps';

export interface HiddenProps {
  /** The screen widths at which the content is hidden. */
  s?: boolean;
  m?: boolean;
  l?: boolean;
  xl?: boolean;
  /** A function gets the style that hides the content, or undefined while the content is visible. */
  children?: ReactNode | ((style: ViewStyle | undefined) => ReactNode);
}

const hidingStyle: ViewStyle = { display: 'none' };
const classes = { s: 's', m: 'm', l: 'l', xl: 'xl' } as const;

export function Hidden({ children, ...hiddenAt }: HiddenProps) {
  const { responsive } = useResponsiveProps();
  const hidden = hiddenAt[responsive<keyof typeof classes>(classes)];
  if (typeof children === 'function') return children(hidden ? hidingStyle : undefined);
  return hidden ? null : children;
}
