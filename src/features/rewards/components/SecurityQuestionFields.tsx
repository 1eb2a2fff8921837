import { View } from 'react-native';
import { KVPicker } from '@/components/kv-mobile-components/pickers/KVPicker';
import { MaskedInput } from '@/components/kv-mobile-components/text-field/MaskedInput';
import { FormControl, TextField } from '@/design-system';
import { SECURITY_QUESTION_ITEMS } from '../state/securityQuestions';
import type { useSecurityAnswer } from '../state/useSecurityAnswer';

interface SecurityQuestionFieldsProps {
  entry: ReturnType<typeof useSecurityAnswer>;
  /** Why the answer wasn't accepted. */
  errorMessage?: string | false;
  /** Called when the customer starts to correct the form, so that the error can be cleared. */
  onRetry: () => void;
  /** Called when the customer submits from the keyboard. */
  onSubmit: () => void;
}

export const SecurityQuestionFields = ({
  entry: { index, question, choose, answer, setAnswer },
  errorMessage,
  onRetry,
  onSubmit,
}: SecurityQuestionFieldsProps) => (
  <>
    <KVPicker.Chooser
      label="Choose a security question"
      items={SECURITY_QUESTION_ITEMS}
      index={index}
      onDone={(chosen) => {
        choose(chosen);
        onRetry();
      }}
      textFieldAccessibility={{ 'aria-label': 'Choose a security question' }}
      style={{ height: 56 }}
    />
    <FormControl hasError={!!errorMessage}>
      {/* Without this view, the gap of the form would separate the message from its field. */}
      <View>
        <TextField
          label="Answer"
          required
          disabled={!question}
          inputMode={question?.mask ? 'numeric' : 'text'}
          value={answer}
          onValueChange={(text) => {
            // On a phone the field keeps its focus when a button is pressed, so `onFocus` isn't called again.
            onRetry();
            setAnswer(text);
          }}
          inputAttributes={{
            testID: 'answer-text-field-input',
            maxLength: question?.maxLength,
            autoComplete: 'off',
            autoCorrect: false,
            returnKeyType: 'done',
            onSubmitEditing: onSubmit,
            onFocus: onRetry,
          }}
          renderTextInput={(props) => <MaskedInput {...props} mask={question?.mask} />}
        />
        <FormControl.Error>{errorMessage}</FormControl.Error>
      </View>
    </FormControl>
  </>
);
