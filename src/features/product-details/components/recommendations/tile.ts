import type { ViewStyle } from 'react-native';

/** The maximum width of a tile. */
export const PRODUCT_REC_WIDTH = 158;

export const tile: ViewStyle = {
  width: PRODUCT_REC_WIDTH - 16,
  maxWidth: PRODUCT_REC_WIDTH,
  marginVertical: 8,
  marginHorizontal: 16,
};
