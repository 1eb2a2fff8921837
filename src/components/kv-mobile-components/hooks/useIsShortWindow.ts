import { useState } from 'react';
import { useWindowDimensions } from 'react-native';

const LOWEST = 480;
/** The maximum height of a full-width picture in a short window. */
export const LOW_PICTURE = 140;

/**
 * Whether the window is too short for a panel pinned to the bottom, such as on a phone in landscape or a zoomed page.
 */
export const useIsShortWindow = () => useWindowDimensions().height < LOWEST;

/**
 * The same without the height that a browser's keyboard takes. A field that is hidden in short windows would
 * otherwise disappear as soon as it gets the focus.
 */
export function useIsShortWindowWithoutKeyboard() {
  const { width, height } = useWindowDimensions();
  const [usual, setUsual] = useState({ width, height });
  if (width !== usual.width || height > usual.height) setUsual({ width, height });
  return usual.height < LOWEST;
}
