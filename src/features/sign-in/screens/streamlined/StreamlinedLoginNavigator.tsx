/*
 * Puts the steps to sign in or create an account on one stack and holds the state they have in
 * common. That state lives above the stack, in a context, so it outlasts a step that is popped and
 * starts afresh when the navigator is mounted again. What one step hands to the next travels in
 * the route parameters instead, typed by `StreamlinedRoutes`. The toolbar above the steps closes
 * the flow as a whole.
 */
import { createStackNavigator } from '@react-navigation/stack';
import { useMemo, useState } from 'react';
import { ModalToolbar } from '@/components/kv-mobile-components/modal/ModalToolbar';
import { appStack } from '@/navigation/stack/appStack';
import { closeAuthModal } from '../../state/closeAuthModal';
import {
  type LoginMode,
  emptyPerson,
  type OneTimePasscodeStatus,
  OneTimePasscodeStatuses,
  StreamlinedLoginContext,
} from '../../state/StreamlinedLoginContext';
import type { StreamlinedRoutes } from '../../state/streamlinedRoutes';
import { CodeSentScreen } from './CodeSentScreen';
import { CompleteAccountScreen } from './CompleteAccountScreen';
import { CreateAccountScreen } from './CreateAccountScreen';
import { EnterMyIDScreen } from './EnterMyIDScreen';
import { LookupMyIDScreen } from './LookupMyIDScreen';
import { ChooseRewardsIDScreen } from './ChooseRewardsIDScreen';
import { SecurityQuestionScreen } from './SecurityQuestionScreen';
import { EmailScreen } from './EmailScreen';
import { ForgotPasswordScreen } from './ForgotPasswordScreen';
import { PasswordScreen } from './PasswordScreen';
import { ResetPasswordScreen } from './ResetPasswordScreen';

/**
 * Created once, outside the component: a stack made during a render would be a new component type
 * each time, and React would remount the steps and lose what was typed.
 */
const Stack = createStackNavigator<StreamlinedRoutes>();

/**
 * Names the route of the whole flow, not of a step, so closing from a later step removes all steps
 * at once. Being defined out here, the function also stays the same between renders.
 */
const header = () => (
  <ModalToolbar shouldDisplayShadow={false} onClose={() => closeAuthModal('StreamlinedLogin')} />
);

/** The flow to sign in or create an account. The first step asks for the login and chooses the next one. */
export function StreamlinedLoginNavigator() {
  const [loginMode, setLoginMode] = useState<LoginMode>('use-password');
  const [oneTimePasscodeStatus, setOneTimePasscodeStatus] = useState<OneTimePasscodeStatus>(
    OneTimePasscodeStatuses.NOT_REQUESTED,
  );
  // Starts with an empty string in each field, so a form that is filled from it has defined
  // values.
  const [person, setPerson] = useState(emptyPerson);
  // Without the memo, each render of the navigator would make a new object and so render each step
  // that reads the context. The setters are missing from the dependencies because React keeps them
  // the same between renders.
  const shared = useMemo(
    () => ({
      loginMode,
      setLoginMode,
      oneTimePasscodeStatus,
      setOneTimePasscodeStatus,
      person,
      setPerson,
    }),
    [loginMode, oneTimePasscodeStatus, person],
  );
  // `screenOptions` comes after the spread, so it replaces any that `appStack` has; the two are
  // not merged.
  return (
    <StreamlinedLoginContext value={shared}>
      <Stack.Navigator {...appStack} screenOptions={{ header, animation: 'none' }}>
        <Stack.Screen
          name="EmailScreen"
          component={EmailScreen}
          options={{ title: 'Sign In or Create Your Account' }}
        />
        <Stack.Screen
          name="PasswordScreen"
          component={PasswordScreen}
          options={{ title: 'Choose a Sign-In Option' }}
        />
        <Stack.Screen
          name="CreateAccountScreen"
          component={CreateAccountScreen}
          options={{ title: 'Create Account' }}
        />
        <Stack.Screen
          name="EnterMyIDScreen"
          component={EnterMyIDScreen}
          options={{ title: 'Enter Rewards ID' }}
        />
        <Stack.Screen
          name="LookupMyIDScreen"
          component={LookupMyIDScreen}
          options={{ title: 'Find Rewards ID' }}
        />
        <Stack.Screen
          name="ChooseRewardsIDScreen"
          component={ChooseRewardsIDScreen}
          options={{ title: 'Choose Rewards ID' }}
        />
        <Stack.Screen
          name="SecurityQuestionScreen"
          component={SecurityQuestionScreen}
          options={{ title: 'Security Question' }}
        />
        <Stack.Screen
          name="CodeSentScreen"
          component={CodeSentScreen}
          options={{ title: 'Enter Your Code' }}
        />
        <Stack.Screen
          name="ForgotPasswordScreen"
          component={ForgotPasswordScreen}
          options={{ title: 'Forgot Password' }}
        />
        <Stack.Screen
          name="ResetPasswordScreen"
          component={ResetPasswordScreen}
          options={{ title: 'New Password' }}
        />
        <Stack.Screen
          name="CompleteAccountScreen"
          component={CompleteAccountScreen}
          options={{ title: 'Complete Your Account' }}
        />
      </Stack.Navigator>
    </StreamlinedLoginContext>
  );
}
