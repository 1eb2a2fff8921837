import { useState } from 'react';
import { useWindowDimensions } from 'react-native';

const LOWEST = 480;
/** How high a picture across the screen may be in a low window. */
export const LOW_PICTURE = 140;

/**
 * Whether the window is so low that a panel pinned to its bottom would hide all else, as on a phone that lies on its side
 * or in an enlarged page.
 */
export const useIsShortWindow = () => useWindowDimensions().height < LOWEST;

/** The same for a field, which must not vanish as soon as it brings up a browser's keyboard: that takes height alone. */
export function useIsShortWindowWithoutKeyboard() {
  const { width, height } = useWindowDimensions();
  const [usual, setUsual] = useState({ width, height });
  if (width !== usual.width || height > usual.height) setUsual({ width, height });
  return usual.height < LOWEST;
}
