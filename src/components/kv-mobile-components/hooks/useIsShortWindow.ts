import { useState } from 'react';
import { useWindowDimensions } from 'react-native';

const SHORT_WINDOW_HEIGHT = 480;
/** The maximum height of a full-width picture in a short window. */
export const SHORT_WINDOW_PICTURE_HEIGHT = 140;

/**
 * Whether the window is too short for a panel pinned to the bottom, such as on a phone in landscape or a zoomed page.
 */
export const useIsShortWindow = () => useWindowDimensions().height < SHORT_WINDOW_HEIGHT;

/**
 * Like `useIsShortWindow`, but a browser's open keyboard doesn't make the window short. Use it for hiding a field, or
 * the field would disappear as soon as it gets the focus.
 */
export function useIsShortWindowWithoutKeyboard() {
  const { width, height } = useWindowDimensions();
  const [fullSize, setFullSize] = useState({ width, height });
  if (width !== fullSize.width || height > fullSize.height) setFullSize({ width, height });
  return fullSize.height < SHORT_WINDOW_HEIGHT;
}
