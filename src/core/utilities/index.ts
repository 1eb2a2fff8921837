import type { StackNavigationOptions } from '@react-navigation/stack';
import { Dimensions } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { USER_TYPE } from '../constants';

// The shared utilities in one place. Code that also runs outside the app can't import it: it reads the screen.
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

/** The account kind of a customer record, which counts from two less than the other replies do. */
export const cleanUserType = (user?: { userType?: number } | null): number =>
  user?.userType ? user.userType + 2 : USER_TYPE.GUEST;

/** Whether two lists hold the same values, in whatever order and however often. */
export function compareArrays<Value>(one: readonly Value[], other: readonly Value[]): boolean {
  const [values, others] = [new Set(one), new Set(other)];
  return values.size === others.size && [...values].every((value) => others.has(value));
}

/** As they were when the app started: turning the phone doesn't change them. */
export const { width: screenWidth, height: screenHeight } = Dimensions.get('window');
