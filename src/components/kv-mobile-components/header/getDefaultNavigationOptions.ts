import type { StackNavigationOptions } from '@react-navigation/stack';
import { colors } from '../colors/colors';

/** The colours and margins of a plain header. */
export const getDefaultNavigationOptions = () =>
  ({
    headerTintColor: colors.orange2,
    headerTitleStyle: { color: colors.black, marginLeft: 16, marginRight: 46 },
  }) satisfies StackNavigationOptions;
