import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SCREENS, trackScreen } from '@/analytics';
import { showOneTrustConsent } from '@/analytics/consent/oneTrustConsent';
import { notifyAboutError } from '@/analytics/reporting/notifyAboutError';
import { colors, LinkButton } from '@/components/kv-mobile-components';
import { KestrovaWordmark } from '@/components/kv-mobile-components/icons/KestrovaWordmark';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { openInAppBrowser } from '@/components/kv-mobile-components/web-view/openInAppBrowser';
import { useIsFirstConfigLoading } from '@/core/configuration/useIsFirstConfigLoading';
import { LOADING_TAGS, PRIVACY_POLICY_URL } from '@/core/constants';
import { isUserLoggedSelector } from '@/core/session/userSlice';
import { oneTrustInitialized } from '@/core/store/appSlice';
import { useAppSelector, useIsLoading } from '@/core/store/hooks';
import { Link, Text } from '@/design-system';
import type { RootRoutes } from '@/navigation/routes';
import { useCloseWhen } from '@/navigation/useCloseWhen';
import { OneTrust } from '@/platform/vendors/oneTrust';
import { SignInChoice } from '../../components/SignInChoice';
import { useSignInChoice } from '../../components/useSignInChoice';
import { SlidePager } from './SlidePager';

/** Whether the customer's region requires a consent that they haven't given or refused yet. */
export function useShouldShowOneTrust(): boolean {
  const isStarted = useAppSelector(oneTrustInitialized);
  const [shouldShow, setShouldShow] = useState(false);
  useEffect(() => {
    if (isStarted) OneTrust.shouldShowBanner().then(setShouldShow, notifyAboutError);
  }, [isStarted]);
  return shouldShow;
}

const screenInfoType = SCREENS.OnboardingScreen;
const numberOfScreensToGoBack = 2;
const entryPoint = {
  screenInfoType,
  analyticsLinkName: 'Streamline SignIn SignUp Onboarding Screen',
  inApp: { loginInteractionMethod: 'Onboarding Screen' },
  webView: { numberOfScreensToGoBack },
  signIn: { analyticsLinkName: 'SignIn Onboarding Screen', numberOfScreensToGoBack },
  signUp: { analyticsLinkName: 'Create Account Onboarding Screen', numberOfScreensToGoBack },
};

/** Welcomes a customer who opens the app for the first time. */
export function FirstTimeScreen({ navigation }: StackScreenProps<RootRoutes, 'FirstTime'>) {
  const { top, bottom } = useSafeAreaInsets();
  const choice = useSignInChoice(entryPoint);
  const isConfiguring = useIsLoading(LOADING_TAGS.GLOBAL_CONFIG);
  const hasPrivacyLinks = useShouldShowOneTrust();

  useEffect(() => {
    if (!isConfiguring) void trackScreen(screenInfoType);
  }, [isConfiguring]);

  // A signed-in customer needs no invitation to sign in.
  useCloseWhen(useAppSelector(isUserLoggedSelector));

  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: bottom + 16 }]}>
      <LinkButton title="Skip" onPress={navigation.goBack} style={styles.skip} />
      {/* The loading indicator covers only this part, so that "Skip" always works. */}
      <View style={styles.invitation}>
        <View style={styles.logo}>
          <KestrovaWordmark />
        </View>
        <SlidePager />
        <View style={styles.choice}>
          <SignInChoice {...choice} />
          <View style={styles.privacy}>
            {hasPrivacyLinks && (
              <>
                <Text size="075" align="center">
                  By continuing, you agree to Kestrova's{' '}
                  <Link onPress={() => openInAppBrowser({ url: PRIVACY_POLICY_URL, navigation })}>
                    Privacy Policy
                  </Link>
                  .
                </Text>
                <Text size="075" align="center">
                  <Link onPress={showOneTrustConsent}>Do Not Sell or Share My Personal Information</Link>
                </Text>
              </>
            )}
          </View>
        </View>
        <Loading isLoading={useIsFirstConfigLoading()} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  skip: { alignSelf: 'flex-end', minHeight: 44, justifyContent: 'center', paddingHorizontal: 16 },
  invitation: { flex: 1 },
  logo: { alignItems: 'center', paddingHorizontal: 16 },
  choice: { gap: 12, marginTop: 24, paddingHorizontal: 16 },
  // The links appear late. The reserved height keeps the buttons in place while the customer presses them.
  privacy: { gap: 12, minHeight: 50 },
});
