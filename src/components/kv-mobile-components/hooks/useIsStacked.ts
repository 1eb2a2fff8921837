import { useWindowDimensions } from 'react-native';

/** In points, as texts of the usual size see them. */
const NARROW = 280;

/** Whether texts are so large, or the window so narrow, that things side by side belong below each other. */
export function useIsStacked(): boolean {
  const { width, fontScale } = useWindowDimensions();
  return width / fontScale < NARROW;
}
