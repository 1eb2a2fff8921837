import type { StackScreenProps } from '@react-navigation/stack';
import { Button, Text } from '@/design-system';
import { EmailDisplay } from '../../components/EmailDisplay';
import { KeyboardAwareScreenWrapper } from '../../components/KeyboardAwareScreenWrapper';
import { StepTitle } from '../../components/StepTitle';
import { StreamlinedHeader } from '../../components/StreamlinedHeader';
import type { StreamlinedRoutes } from '../../state/streamlinedRoutes';

/** For whom a store has opened an account: its password is chosen on the web site. */
export const CompleteAccountScreen = ({
  navigation,
  route,
}: StackScreenProps<StreamlinedRoutes, 'CompleteAccountScreen'>) => (
  <KeyboardAwareScreenWrapper>
    <StreamlinedHeader />
    <StepTitle>Check Your Email And Complete Your Account</StepTitle>
    <EmailDisplay email={route.params.email} onChangeClick={navigation.goBack} />
    <Text>
      Looks like you signed up in-store. Check your email for a link to finish setting up your online account.
    </Text>
    <Text weight="bold">Return to the app after setting up your account.</Text>
    <Button size="large" onPress={navigation.goBack}>
      Sign in
    </Button>
  </KeyboardAwareScreenWrapper>
);
