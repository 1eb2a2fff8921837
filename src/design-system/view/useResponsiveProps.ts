import { useCallback, useContext } from 'react';
import { Dimensions } from 'react-native';
import { SafeAreaFrameContext } from 'react-native-safe-area-context';

/** A value for each class of screen widths. A class without an entry takes that of the next larger one. */
export interface ResponsiveValue<Value> {
  s?: Value;
  m?: Value;
  l?: Value;
  xl?: Value;
}

export type Responsive<Value> = Value | ResponsiveValue<Value>;

interface Limits {
  s: number;
  m: number;
  l: number;
}

/** Phones, tablets upright, tablets on their side. */
export const breakpoints: Limits = { s: 480, m: 768, l: 1024 };
export const verticalBreakpoints: Limits = { s: 640, m: 800, l: 1024 };

const limited = ['s', 'm', 'l'] as const;

const isResponsive = <Value>(value: Responsive<Value>): value is ResponsiveValue<Value> =>
  typeof value === 'object' &&
  value !== null &&
  !Array.isArray(value) &&
  [...limited, 'xl'].some((key) => key in value);

/** A record without a fitting entry comes back as it is, so a caller that needs a number has to look. */
function resolve<Value>(
  value: Responsive<Value>,
  size: number,
  limits: Limits,
  counts: (entry: unknown) => boolean,
): Value {
  if (!isResponsive(value)) return value;
  const key = limited.find((name) => counts(value[name]) && size <= limits[name]) ?? 'xl';
  return (counts(value[key]) ? value[key] : value) as Value;
}

const isGiven = (entry: unknown) => entry !== undefined;

export function useResponsiveProps() {
  // Without the kit's root above (a component looked at alone) the window is the screen.
  const { width, height } = useContext(SafeAreaFrameContext) ?? Dimensions.get('window');
  return {
    responsive: useCallback(
      <Value>(value: Responsive<Value>) => resolve(value, width, breakpoints, isGiven),
      [width],
    ),
    responsiveVertical: useCallback(
      <Value>(value: Responsive<Value>) => resolve(value, height, verticalBreakpoints, Boolean),
      [height],
    ),
  };
}
