import type { StackScreenProps } from '@react-navigation/stack';
import { useState } from 'react';
import { View } from 'react-native';
import { useMutation } from '@/components/kv-mobile-components/hooks/useMutation';
import { KVPicker } from '@/components/kv-mobile-components';
import { MaskedInput } from '@/components/kv-mobile-components/text-field/MaskedInput';
import { REQUEST_FAILED } from '@/core/constants';
import { sanitizePhoneNumber } from '@/core/formatters';
import { getErrorText } from '@/core/http/serviceErrors';
import { Button, FormControl, Text, TextField } from '@/design-system';
import { validateSecurityQuestions } from '@/features/rewards/api/rewardsAccountApi';
import { RewardsIDSupport } from '@/features/rewards/components/customer-service/RewardsIDSupport';
import {
  getAnswerError,
  SECURITY_QUESTION_ITEMS as questions,
} from '@/features/rewards/state/securityQuestions';
import { KeyboardAwareScreenWrapper } from '../../components/KeyboardAwareScreenWrapper';
import { StepTitle } from '../../components/StepTitle';
import { StreamlinedHeader } from '../../components/StreamlinedHeader';
import { useCaptcha } from '../../components/useCaptcha';
import { useCreateAccount } from '../../components/useCreateAccount';
import type { StreamlinedRoutes } from '../../state/streamlinedRoutes';

/** Makes sure that the rewards account is the customer's own before their online account is opened with it. */
export function SecurityQuestionScreen({
  navigation,
  route,
}: StackScreenProps<StreamlinedRoutes, 'SecurityQuestionScreen'>) {
  const { params } = route;
  const { email, rewardsNumber, authInfo } = params;
  const [index, setIndex] = useState(-1);
  const [answer, setAnswer] = useState('');
  const question = questions[index];
  const { captcha, sendAsHuman } = useCaptcha();
  const account = useCreateAccount({ authProps: params, sendAsHuman });

  const check = useMutation(
    async () => {
      if (!question || account.isCreated()) return;
      await validateSecurityQuestions({
        rewardsId: rewardsNumber,
        securityQuestionKey: question.key,
        securityAnswer: question.mask ? sanitizePhoneNumber(answer) : answer,
        isRegisterFlow: true,
      });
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
  const choose = (chosen: number) => {
    if (chosen !== index) setAnswer('');
    setIndex(chosen);
    reset();
  };

  return (
    <KeyboardAwareScreenWrapper>
      <StreamlinedHeader navigation={navigation} />
      <StepTitle>Security Question</StepTitle>
      <Text weight="bold">{email}</Text>
      <Text size="087">
        To confirm your identity, please answer one question below about your Rewards account.
      </Text>
      <KVPicker.Chooser
        label="Choose a security question"
        items={questions}
        index={index}
        onDone={choose}
        textFieldAccessibility={{ 'aria-label': 'Choose a security question' }}
        style={{ height: 56 }}
      />
      <FormControl hasError={!!failure}>
        <View>
          <TextField
            label="Answer"
            required
            inputMode={question?.mask ? 'numeric' : 'text'}
            value={answer}
            onValueChange={setAnswer}
            inputAttributes={{
              testID: 'answer-text-field-input',
              autoComplete: 'off',
              autoCorrect: false,
              returnKeyType: 'done',
              onSubmitEditing: () => answer && void check.mutate(),
              onFocus: reset,
            }}
            renderTextInput={(props) => <MaskedInput {...props} mask={question?.mask} />}
          />
          <FormControl.Error>
            {check.error ? getAnswerError(question, check.error) : getErrorText(failure, REQUEST_FAILED)}
          </FormControl.Error>
        </View>
      </FormControl>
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
    </KeyboardAwareScreenWrapper>
  );
}
