import { SCREENS } from '@/analytics/screens/screens';
import { useSignInChoice } from '@/features/sign-in/components/useSignInChoice';

/**
 * Removing "Manage " gives "Vehicle Screen" for the first name, while "No Vehicle Screen" has
 * nothing to remove and stays whole.
 */
export const useGarageSignIn = (screenName: 'Manage Vehicle Screen' | 'No Vehicle Screen') =>
  useSignInChoice({
    screenInfoType: SCREENS.VehicleScreen,
    analyticsLinkName: `Streamline SignIn SignUp ${screenName}`,
    inApp: { loginInteractionMethod: screenName.replace('Manage ', '') },
    signIn: { analyticsLinkName: `SignIn ${screenName}` },
    signUp: { analyticsLinkName: `Create Account ${screenName}` },
  });
