import type { Router, NavigationAction, NavigationState } from '@react-navigation/native';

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
      action.type === 'NAVIGATE' ? { ...action, payload: { pop: true, ...action.payload } } : action,
      options,
    ),
});
