import { SCREENS } from '@/analytics/screens/screens';
import { useSignInChoice } from '@/features/sign-in/components/useSignInChoice';

export const useGarageSignIn = (place: 'Manage Vehicle Screen' | 'No Vehicle Screen') =>
  useSignInChoice({
    screenInfoType: SCREENS.VehicleScreen,
    analyticsLinkName: `Streamline SignIn SignUp ${place}`,
    inApp: { loginInteractionMethod: place.replace('Manage ', '') },
    signIn: { analyticsLinkName: `SignIn ${place}` },
    signUp: { analyticsLinkName: `Create Account ${place}` },
  });
