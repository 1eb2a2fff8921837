import { View } from 'react-native';
import { KVPicker } from '@/components/kv-mobile-components/pickers/KVPicker';
import { MaskedInput } from '@/components/kv-mobile-components/text-field/MaskedInput';
import { FormControl, TextField } from '@/design-system';
import { SECURITY_QUESTION_ITEMS } from '../state/securityQuestions';
import type { useSecurityAnswer } from '../state/useSecurityAnswer';

interface SecurityQuestionFieldsProps {
  entry: ReturnType<typeof useSecurityAnswer>;
  /** Why the answer hasn't led on. */
  errorMessage?: string | false;
  /** The customer tries something else. */
  onRetry: () => void;
  /** Called by the keyboard's own button. */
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
      {/* Keeps the message beside its field. */}
      <View>
        <TextField
          label="Answer"
          required
          disabled={!question}
          inputMode={question?.mask ? 'numeric' : 'text'}
          value={answer}
          onValueChange={(text) => {
            // On a phone the field still has the focus after a press on the button.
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
