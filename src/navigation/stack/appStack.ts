import { steadyRouter } from './steadyRouter';
import { screenLayout } from './screenLayout';

/** What all stacks of the app have in common: `<Stack.Navigator {...appStack}>`. */
export const appStack = { screenLayout, UNSTABLE_router: steadyRouter };
