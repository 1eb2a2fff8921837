import { SCREENS } from '@/analytics/screens/screens';
import { useSignInChoice } from '@/features/sign-in/components/useSignInChoice';

const screenInfoType = SCREENS.VehicleScreen;

/** The ways into an account. */
export function useGarageSignIn(place: 'Manage Vehicle Screen' | 'No Vehicle Screen') {
  const streamlined = { analyticsLinkName: `Streamline SignIn SignUp ${place}`, screenInfoType };
  return useSignInChoice({
    inApp: { ...streamlined, loginInteractionMethod: place.replace('Manage ', '') },
    webView: streamlined,
    signIn: { analyticsLinkName: `SignIn ${place}`, screenInfoType },
    signUp: { analyticsLinkName: `Create Account ${place}`, screenInfoType },
  });
}
