import { useState } from 'react';
import { useMutation } from '@/components/kv-mobile-components/hooks/useMutation';
import { KVPicker } from '@/components/kv-mobile-components/pickers/KVPicker';
import { MaskedInput } from '@/components/kv-mobile-components/text-field/MaskedInput';
import { sanitizePhoneNumber } from '@/core/formatters';
import { fetchAllUserData } from '@/core/session/sessionApi';
import { customerInfoSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { FormControl, Text, TextField, View } from '@/design-system';
import { validateSecurityQuestions } from '../../api/rewardsAccountApi';
import { becomeMember, type FlowProps, showCongratulations } from './flow';
import { FlowScreen } from './FlowScreen';
import { FormButtons } from './FormButtons';
import { RewardsIDSupport } from '../../components/customer-service/RewardsIDSupport';
import { getAnswerError, SECURITY_QUESTION_ITEMS } from '../../state/securityQuestions';

/** Makes sure that the rewards account is the customer's own before it is linked. */
export function StandaloneSecurityQuestionScreen({ navigation, route }: FlowProps) {
  const { rewardsNumber = '' } = route.params;
  const { email } = useAppSelector(customerInfoSelector);
  const [index, setIndex] = useState(-1);
  const [answer, setAnswer] = useState('');
  const question = SECURITY_QUESTION_ITEMS[index];

  const { mutate, reset, isLoading, error } = useMutation(async () => {
    if (!question) return;
    await becomeMember(
      validateSecurityQuestions({
        rewardsId: rewardsNumber,
        securityQuestionKey: question.key,
        securityAnswer: question.mask ? sanitizePhoneNumber(answer) : answer,
        isRegisterFlow: true,
      }),
    );
    await fetchAllUserData();
    showCongratulations({ navigation, route });
  });

  const canConfirm = !!question && answer.length >= question.minLength;

  const choose = (chosen: number) => {
    if (chosen !== index) setAnswer('');
    setIndex(Math.max(chosen, 0));
    if (error) reset();
  };

  return (
    <FlowScreen navigation={navigation} title="Link Your Rewards Account to Your Online Account">
      <Text weight="bold">{email}</Text>
      <Text>To confirm your identity, please answer one question below about your Rewards account.</Text>
      <KVPicker.Chooser
        label="Choose a security question"
        items={SECURITY_QUESTION_ITEMS}
        index={index}
        onDone={choose}
        textFieldAccessibility={{ 'aria-label': 'Choose a security question' }}
        style={{ height: 56 }}
      />
      <View>
        <FormControl hasError={!!error}>
          <TextField
            label="Answer"
            required
            disabled={!question}
            inputMode={question?.mask ? 'numeric' : 'text'}
            value={answer}
            onValueChange={setAnswer}
            inputAttributes={{
              maxLength: question?.maxLength,
              autoComplete: 'off',
              autoCorrect: false,
              returnKeyType: 'done',
              onSubmitEditing: () => canConfirm && void mutate(),
              onFocus: () => {
                if (error) reset();
              },
            }}
            renderTextInput={(props) => <MaskedInput {...props} mask={question?.mask} />}
          />
          <FormControl.Error>{getAnswerError(question, error)}</FormControl.Error>
        </FormControl>
      </View>
      <FormButtons
        onCancel={navigation.goBack}
        submitLabel="Confirm"
        submitHint="Look for your Rewards ID"
        onSubmit={() => void mutate()}
        isBusy={isLoading}
        isDisabled={!canConfirm}
      />
      <RewardsIDSupport />
    </FlowScreen>
  );
}
