import { StackActions } from '@react-navigation/native';
import { appNavigationContainerRef } from '@/navigation/navigationRef';
import type { ModalRoutes } from '@/navigation/routes';

type SignInRoute = keyof Pick<
  ModalRoutes,
  'StreamlinedLogin' | 'StreamlinedLoginModal' | 'SignInModal' | 'SignUpModal'
>;

/**
 * Closes a way of signing in and, of the screens that led to it, as many as make up the count; never the tabs. What has
 * opened above it meanwhile stays open. If the customer has closed it themselves, there is nothing left to do.
 */
export function closeAuthModal(route: SignInRoute, count = 1): void {
  const state = appNavigationContainerRef.getRootState();
  const source = state?.routes.findLast(({ name }) => name === route)?.key;
  if (state && source)
    appNavigationContainerRef.dispatch({ ...StackActions.pop(count || 1), source, target: state.key });
}
