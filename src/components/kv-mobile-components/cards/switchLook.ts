import { colors } from '../colors/colors';

export const switchLook = {
  trackColor: { false: colors.gray3, true: colors.orange2 },
  thumbColor: colors.white,
};
