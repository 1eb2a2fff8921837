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

/**
 * Whether a screen of this stack is closed. A key such as "Cart-x7Gk" begins with the screen's name. Screens of nested
 * stacks don't count, because the state may not list them.
 */
const hasClosed = ({ routeNames, routes }: NavigationState, key = '') =>
  routeNames.some((name) => key.startsWith(`${name}-`)) && routes.every((route) => route.key !== key);

/**
 * For the `UNSTABLE_router` of a stack:
 *
 * - Navigating to an open screen goes back to it. By default, the stack would open the screen a second time. For "Tab", that
 *   would be a second copy of all tabs.
 * - `goBack` of a closed screen does nothing. On a busy phone, people press the X of a sheet twice. The second press would
 *   close the screen below.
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

/** Wraps every screen of a stack: performance reports, focus, and an error screen. */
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

/** The common props of all stacks: `<Stack.Navigator {...appStack}>`. */
export const appStack = { screenLayout, UNSTABLE_router: createSafeRouter };
