import { StyleSheet } from 'react-native';
import { colors } from '../colors/colors';

/** What every card looks like, but for the space above and below it. */
export const { cardLook } = StyleSheet.create({
  cardLook: {
    marginHorizontal: 16,
    paddingBottom: 12,
    borderRadius: 2,
    backgroundColor: colors.white,
    elevation: 2,
    shadowColor: colors.darkBlack,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.4,
    shadowRadius: 1,
  },
});
