import { useMutation } from '@/components/kv-mobile-components/hooks/useMutation';
import { fetchAllUserData } from '@/core/session/sessionApi';
import { customerInfoSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { Text } from '@/design-system';
import { RewardsIDSupport } from '../../components/customerService';
import { SecurityQuestionFields } from '../../components/SecurityQuestionFields';
import { useSecurityAnswer } from '../../state/useSecurityAnswer';
import { getAnswerError } from '../../state/securityQuestions';
import { confirmMembership, type FlowProps, showCongratulations } from './flow';
import { FlowScreen } from './FlowScreen';
import { FormButtons } from './FormButtons';

/** Verifies that the rewards account belongs to the customer before it is linked. */
export function StandaloneSecurityQuestionScreen({ navigation, route }: FlowProps) {
  const { rewardsNumber = '' } = route.params;
  const { email } = useAppSelector(customerInfoSelector);
  const entry = useSecurityAnswer();
  const { question, answer } = entry;
  const canConfirm = !!question && answer.length >= question.minLength;

  const { mutate, reset, isLoading, error } = useMutation(async () => {
    await confirmMembership(entry.verify(rewardsNumber), navigation);
    await fetchAllUserData();
    showCongratulations({ navigation, route });
  });
  const confirm = () => {
    if (canConfirm) void mutate();
  };

  return (
    <FlowScreen navigation={navigation} title="Link Your Rewards Account to Your Online Account">
      <Text weight="bold">{email}</Text>
      <Text>To confirm your identity, please answer one question below about your Rewards account.</Text>
      <SecurityQuestionFields
        entry={entry}
        errorMessage={!!error && getAnswerError(question, error)}
        onRetry={() => {
          if (error) reset();
        }}
        onSubmit={confirm}
      />
      <FormButtons
        onCancel={navigation.goBack}
        submitLabel="Confirm"
        submitHint="Look for your Rewards ID"
        onSubmit={confirm}
        isBusy={isLoading}
        isDisabled={!canConfirm}
      />
      <RewardsIDSupport />
    </FlowScreen>
  );
}
