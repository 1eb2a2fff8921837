import { useWindowDimensions } from 'react-native';

/**
 * Whether the window is so low that a panel pinned to its bottom would hide all else, as on a phone that lies on its side
 * or in an enlarged page.
 */
export const useIsLow = () => useWindowDimensions().height < 480;
