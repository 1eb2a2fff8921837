import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { SheetScrollView } from '@/components/kv-mobile-components/bottom-sheet/SheetScrollView';
import { SCREENS, trackScreen } from '@/analytics';
import { LinkButton } from '@/components/kv-mobile-components';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import { Subtitle, Title } from '@/components/kv-mobile-components/typography';
import { useIsFirstConfigLoading } from '@/core/configuration/useIsFirstConfigLoading';
import type { RootRoutes } from '@/navigation/routes';
import { SignInChoice } from '../../components/SignInChoice';
import { useSignInChoice } from '../../components/useSignInChoice';
import { RewardsSlideV2 } from './RewardsSlideV2';

const screenInfoType = SCREENS.InitialRewardsScreen;
const entryPoint = {
  screenInfoType,
  analyticsLinkName: 'SignIn Rewards Program Prompt',
  inApp: { numberOfScreensToGoBack: 3 },
  signUp: { analyticsLinkName: 'Create Account Rewards Program Prompt' },
};

/** Invites a guest to join the rewards programme. `shouldShowRewardsPrompt` says when. */
export function SignInSignUpRewards({ navigation }: StackScreenProps<RootRoutes, 'SignInSignUpRewards'>) {
  const choice = useSignInChoice(entryPoint, navigation.goBack);
  useEffect(() => void trackScreen(screenInfoType), []);

  return (
    <SheetScrollView contentContainerStyle={styles.content}>
      <RewardsSlideV2 height={241} />
      <Title size={3} role="heading" style={styles.text}>
        Join Kestrova Rewards
      </Title>
      <Subtitle size={3} style={styles.text}>
        {'Manage your orders, vehicles, \n and maintenance projects for free'}
      </Subtitle>
      <SignInChoice {...choice} />
      <LinkButton title="Maybe Later" onPress={navigation.goBack} style={styles.later} />
      <Loading isLoading={useIsFirstConfigLoading()} />
    </SheetScrollView>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16, paddingHorizontal: 16 },
  text: { textAlign: 'center' },
  later: { alignSelf: 'center', minHeight: 44, justifyContent: 'center' },
});
