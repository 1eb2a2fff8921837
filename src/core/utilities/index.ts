import type { StackNavigationOptions } from '@react-navigation/stack';
import { Dimensions } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { USER_TYPE } from '../constants';

// This file reads the screen size, so code that also runs in plain Node can't import it.
export { awaitAlert } from '@/components/kv-mobile-components/alerts/awaitAlert';
export { mapCategoryIcon } from '@/components/kv-mobile-components/icons/mapCategoryIcon';
export { COUNTRY_CODE_USA } from '../constants';
export { isEmail } from '@/components/kv-mobile-components/utilities/validators';
export { URLBuilderNew } from '../endpoints/urlBuilderNew';
export { URLBuilderRA } from '../endpoints/urlBuilderRA';
export { getSalesChannel } from '../environment/salesChannel';

/** The colours and margins of a plain header. */
export const getDefaultNavigationOptions = () =>
  ({
    headerTintColor: colors.orange2,
    headerTitleStyle: { color: colors.black, marginLeft: 16, marginRight: 46 },
  }) satisfies StackNavigationOptions;

/** A `USER_TYPE`. Customer records have values that are lower by two. */
export const cleanUserType = (user?: { userType?: number } | null): number =>
  user?.userType ? user.userType + 2 : USER_TYPE.GUEST;

/** Whether two lists contain the same values. Order and duplicates don't matter. */
export function compareArrays<Value>(first: readonly Value[], second: readonly Value[]): boolean {
  const [values, others] = [new Set(first), new Set(second)];
  return values.size === others.size && [...values].every((value) => others.has(value));
}

/** The size at the start of the app. Turning the phone doesn't change it. */
export const { width: screenWidth, height: screenHeight } = Dimensions.get('window');
