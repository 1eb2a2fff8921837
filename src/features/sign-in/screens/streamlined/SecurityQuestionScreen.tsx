import type { StackScreenProps } from '@react-navigation/stack';
import { useMutation } from '@/components/kv-mobile-components/hooks/useMutation';
import { REQUEST_FAILED } from '@/core/constants';
import { getErrorText } from '@/core/http/serviceErrors';
import { Button, Text } from '@/design-system';
import { RewardsIDSupport } from '@/features/rewards/components/customerService';
import { SecurityQuestionFields } from '@/features/rewards/components/SecurityQuestionFields';
import { useSecurityAnswer } from '@/features/rewards/state/useSecurityAnswer';
import { getAnswerError } from '@/features/rewards/state/securityQuestions';
import { useCaptcha } from '@/core/captcha/useCaptcha';
import type { StreamlinedRoutes } from '../../state/streamlinedRoutes';
import { useCreateAccount } from '../../state/useCreateAccount';
import { StepScreen } from './StepScreen';

/** Verifies that the rewards account belongs to the customer before an online account is created for it. */
export function SecurityQuestionScreen({
  navigation,
  route,
}: StackScreenProps<StreamlinedRoutes, 'SecurityQuestionScreen'>) {
  const { params } = route;
  const { email, rewardsNumber, authInfo } = params;
  const entry = useSecurityAnswer();
  const { question, answer } = entry;
  const { captcha, sendWithCaptcha } = useCaptcha();
  const account = useCreateAccount({ authProps: params, sendWithCaptcha });

  const check = useMutation(
    async () => {
      if (question && !account.mayExist()) await entry.verify(rewardsNumber);
    },
    { onSuccess: () => question && account.mutate(authInfo) },
  );
  const failure = check.error ?? account.error ?? account.signInError;
  const reset = () => {
    if (!failure) return;
    check.reset();
    account.reset();
    account.resetSignIn();
  };
  const getFailureText = () =>
    check.error ? getAnswerError(question, check.error) : getErrorText(failure, REQUEST_FAILED);

  return (
    <StepScreen navigation={navigation} title="Security Question">
      <Text weight="bold">{email}</Text>
      <Text size="087">
        To confirm your identity, please answer one question below about your Rewards account.
      </Text>
      <SecurityQuestionFields
        entry={entry}
        errorMessage={!!failure && getFailureText()}
        onRetry={reset}
        onSubmit={() => answer && void check.mutate()}
      />
      <Button
        size="large"
        loading={check.isLoading || account.isLoading || account.signInLoading}
        disabled={answer === ''}
        onPress={() => void check.mutate()}
        attributes={{ testID: 'cta-link-accounts-button' }}
      >
        Link Accounts
      </Button>
      {captcha}
      <RewardsIDSupport />
    </StepScreen>
  );
}
