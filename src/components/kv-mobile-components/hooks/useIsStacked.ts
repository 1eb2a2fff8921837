import { useWindowDimensions } from 'react-native';

/** In points at the default font size. */
const NARROW = 280;

/** Whether the text is so large, or the window so narrow, that columns must be stacked. */
export function useIsStacked(): boolean {
  const { width, fontScale } = useWindowDimensions();
  return width / fontScale < NARROW;
}
