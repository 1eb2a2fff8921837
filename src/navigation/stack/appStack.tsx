import type { CommonActions, NavigationAction, NavigationState, Router } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { ErrorBoundary } from '@/components/kv-mobile-components/errors/ErrorBoundary';
import { ProfiledScreen } from '@/platform/vendors/dynatraceProfiler';
import { getScreenTitle } from '../documentTitle';
import { ScreenFailed } from '../screens/ScreenFailed';
import { ScreenFrame } from './ScreenFrame';

type Navigation = ReturnType<typeof CommonActions.navigate>;
const isNavigation = (action: NavigationAction): action is Extract<Navigation, { type: 'NAVIGATE' }> =>
  action.type === 'NAVIGATE';

/** A key begins with the name of its screen. Those of stacks inside aren't always noted in the state, so they don't count. */
const hasClosed = ({ routeNames, routes }: NavigationState, key = '') =>
  routeNames.some((name) => key.startsWith(`${name}-`)) && routes.every((route) => route.key !== key);

/**
 * For the `UNSTABLE_router` of a stack:
 *
 * - Navigating to a screen that is open goes back to it, and closes what lies above. By itself the stack would open the
 *   screen a second time, and with "Tab" all the tabs.
 * - A screen that has closed closes no other one. On a busy phone people press again, beside a sheet or on its X, and the
 *   screen below would go with it.
 */
const createSafeRouter = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction: (state, action, options) => {
    if (action.type === 'GO_BACK' && hasClosed(state, action.source)) return state;
    return original.getStateForAction(
      state,
      isNavigation(action)
        ? { ...action, payload: { ...action.payload, pop: action.payload.pop ?? true } }
        : action,
      options,
    );
  },
});

interface ScreenLayoutProps {
  route: { name: string; params?: object };
  options: { title?: string };
  navigation: { canGoBack: () => boolean; goBack: () => void };
  children: ReactElement;
}

/** What goes around every screen: each stack navigator takes it as its `screenLayout`. */
export const screenLayout = ({ route, options, navigation, children }: ScreenLayoutProps) => (
  <ProfiledScreen name={route.name}>
    <ScreenFrame title={getScreenTitle(options, route)}>
      <ErrorBoundary
        renderFailure={(retry) => (
          <ScreenFailed onRetry={retry} onBack={navigation.canGoBack() ? navigation.goBack : undefined} />
        )}
      >
        {children}
      </ErrorBoundary>
    </ScreenFrame>
  </ProfiledScreen>
);

/** What all stacks of the app have in common: `<Stack.Navigator {...appStack}>`. */
export const appStack = { screenLayout, UNSTABLE_router: createSafeRouter };
