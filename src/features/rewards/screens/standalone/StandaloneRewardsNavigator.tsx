import { createStackNavigator, type StackScreenProps } from '@react-navigation/stack';
import { ModalToolbar } from '@/components/kv-mobile-components/modal/ModalToolbar';
import { visitorSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import type { RootRoutes } from '@/navigation/routes';
import { appStack } from '@/navigation/stack/appStack';
import { useCloseWhen } from '@/navigation/useCloseWhen';
import type { StandaloneRewardsRoutes } from '../../state/rewardsRoutes';
import { StandaloneChooseRewardsIDScreen } from './StandaloneChooseRewardsIDScreen';
import { StandaloneCompleteLinkRewardsScreen } from './StandaloneCompleteLinkRewardsScreen';
import { StandaloneEnterMyIDScreen } from './StandaloneEnterMyIDScreen';
import { StandaloneHasRewardsScreen } from './StandaloneHasRewardsScreen';
import { StandaloneLookupMyIDScreen } from './StandaloneLookupMyIDScreen';
import { StandaloneNoRewardsScreen } from './StandaloneNoRewardsScreen';
import { StandaloneSecurityQuestionScreen } from './StandaloneSecurityQuestionScreen';

const Stack = createStackNavigator<StandaloneRewardsRoutes>();

/** Links a rewards account to the online account, or creates one. The caller chooses the first screen. */
export function StandaloneRewardsNavigator({
  navigation,
}: StackScreenProps<RootRoutes, 'StandaloneRewardsNavigator'>) {
  // When the session ends, the next customer must not see the results of this one.
  useCloseWhen(useAppSelector(visitorSelector) === 'guest');

  return (
    <Stack.Navigator
      {...appStack}
      screenOptions={{ header: () => <ModalToolbar onClose={navigation.goBack} />, animation: 'none' }}
    >
      <Stack.Screen
        name="StandaloneHasRewardsScreen"
        component={StandaloneHasRewardsScreen}
        options={{ title: 'Link Rewards' }}
      />
      <Stack.Screen
        name="StandaloneNoRewardsScreen"
        component={StandaloneNoRewardsScreen}
        options={{ title: 'Join Rewards' }}
      />
      <Stack.Screen
        name="StandaloneLookupMyIDScreen"
        component={StandaloneLookupMyIDScreen}
        options={{ title: 'Look Up Rewards ID' }}
      />
      <Stack.Screen
        name="StandaloneEnterMyIDScreen"
        component={StandaloneEnterMyIDScreen}
        options={{ title: 'Enter Rewards ID' }}
      />
      <Stack.Screen
        name="StandaloneChooseRewardsIDScreen"
        component={StandaloneChooseRewardsIDScreen}
        options={{ title: 'Choose Rewards ID' }}
      />
      <Stack.Screen
        name="StandaloneSecurityQuestionScreen"
        component={StandaloneSecurityQuestionScreen}
        options={{ title: 'Security Question' }}
      />
      <Stack.Screen
        name="StandaloneCompleteLinkRewardsScreen"
        component={StandaloneCompleteLinkRewardsScreen}
        options={{ title: 'Rewards Linked' }}
      />
    </Stack.Navigator>
  );
}
