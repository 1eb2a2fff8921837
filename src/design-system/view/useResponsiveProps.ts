import { useCallback, useContext } from 'react';
import { Dimensions } from 'react-native';
import { SafeAreaFrameContext } from 'react-native-safe-area-context';

/** A value for each range of screen widths. A range without a value uses that of the next larger one. */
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

/** The largest widths of phones, tablets in portrait and tablets in landscape. */
export const breakpoints: Limits = { s: 480, m: 768, l: 1024 };
export const verticalBreakpoints: Limits = { s: 640, m: 800, l: 1024 };

const limited = ['s', 'm', 'l'] as const;

const isResponsive = <Value>(value: Responsive<Value>): value is ResponsiveValue<Value> =>
  typeof value === 'object' &&
  value !== null &&
  !Array.isArray(value) &&
  [...limited, 'xl'].some((key) => key in value);

/** Returns the whole object when it has no fitting entry, so callers that need a number have to check. */
function resolve<Value>(
  value: Responsive<Value>,
  size: number,
  limits: Limits,
  isSet: (entry: unknown) => boolean,
): Value {
  if (!isResponsive(value)) return value;
  const key = limited.find((name) => isSet(value[name]) && size <= limits[name]) ?? 'xl';
  return (isSet(value[key]) ? value[key] : value) as Value;
}

const isGiven = (entry: unknown) => entry !== undefined;

export function useResponsiveProps() {
  // Outside `Orvex`, such as in a test of one component, this uses the window.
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
