import type { StackScreenProps } from '@react-navigation/stack';
import { Button, Text } from '@/design-system';
import { EmailDisplay } from '../../components/EmailDisplay';
import type { StreamlinedRoutes } from '../../state/streamlinedRoutes';
import { StepScreen } from './StepScreen';

/** For a customer whose account was created in a store. They set its password on the web site. */
export const CompleteAccountScreen = ({
  navigation,
  route,
}: StackScreenProps<StreamlinedRoutes, 'CompleteAccountScreen'>) => (
  <StepScreen title="Check Your Email And Complete Your Account">
    <EmailDisplay email={route.params.email} onChangeClick={navigation.goBack} />
    <Text>
      Looks like you signed up in-store. Check your email for a link to finish setting up your online account.
    </Text>
    <Text weight="bold">Return to the app after setting up your account.</Text>
    <Button size="large" onPress={navigation.goBack}>
      Sign in
    </Button>
  </StepScreen>
);
