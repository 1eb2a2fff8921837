import { StackActions } from '@react-navigation/native';
import { appNavigationContainerRef } from '@/navigation/navigationRef';
import type { ModalRoutes } from '@/navigation/routes';

type SignInRoute = keyof Pick<
  ModalRoutes,
  'StreamlinedLogin' | 'StreamlinedLoginModal' | 'SignInModal' | 'SignUpModal'
>;

/**
 * Closes the sign-in screen and the screens below it, `count` in total, but never the tabs. Screens above it stay open.
 * Does nothing if the customer has already closed it.
 */
export function closeAuthModal(route: SignInRoute, count = 1): void {
  const state = appNavigationContainerRef.getRootState();
  const source = state?.routes.findLast(({ name }) => name === route)?.key;
  if (state && source)
    appNavigationContainerRef.dispatch({ ...StackActions.pop(count || 1), source, target: state.key });
}
