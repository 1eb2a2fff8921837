import type { CommonActions, Router, NavigationAction, NavigationState } from '@react-navigation/native';

type Navigation = ReturnType<typeof CommonActions.navigate>;
const isNavigation = (action: NavigationAction): action is Extract<Navigation, { type: 'NAVIGATE' }> =>
  action.type === 'NAVIGATE';

/**
 * For the `UNSTABLE_router` of a stack: navigating to a screen that is open goes back to it, and closes what lies above.
 * By itself the stack would open the screen a second time, and with "Tab" all the tabs.
 */
export const returnToOpenScreens = <State extends NavigationState, Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction: (state, action, options) =>
    original.getStateForAction(
      state,
      isNavigation(action)
        ? { ...action, payload: { ...action.payload, pop: action.payload.pop ?? true } }
        : action,
      options,
    ),
});
