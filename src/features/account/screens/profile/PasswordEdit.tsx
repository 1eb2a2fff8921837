/*
 * Lets the customer choose a new password and type it twice, while a list shows which rules it
 * meets. Every change goes into the form's values; the rules are computed from them again on each
 * render and also enable the save button. Whether the two entries match is checked on submit, and
 * just then. The parent receives one password and never the repeated one.
 */
import type { RefObject } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { colors, FloatingLabelTextField, KVIconList, SharedIcon } from '@/components/kv-mobile-components';
import { FORMGROUPTYPES } from '@/components/kv-mobile-components/form-fields/formFields';
import type { FormField } from '@/components/kv-mobile-components/hooks/useFormFields';
import { Body } from '@/components/kv-mobile-components/typography';
import { customerInfoSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { LoginForPasswordManager } from '@/features/sign-in/components/PasswordField';
import { roleForLabel } from '@/platform/screen-reader';
import { Modes } from '../../state/modes';
import { UpdateButton } from './UpdateButton';
import { type EditorProps, useProfileForm } from './useProfileForm';
import { type PasswordChecks, passwordRules, validatePassword } from './validatePassword';

/**
 * Both start empty, and the keys also define the type `Name`. Being a constant, the object is the
 * same on every render.
 */
const initialValues = { password: '', repeatedPassword: '' };
type Name = keyof typeof initialValues;

/** `isMet` is undefined until the customer types something. */
function Rule({ text, isMet }: { text: string; isMet?: boolean }) {
  // There are three looks: a gray check mark before typing, a green one when the rule is met, and
  // a red info icon when it isn't. Screen readers hear "Incomplete" for the first and the last.
  const color = isMet ? colors.stateGreen : colors.gray7;
  return (
    <View
      accessible
      aria-label={`${text}, ${isMet ? 'Completed' : 'Incomplete'}`}
      role={roleForLabel}
      style={styles.rule}
    >
      {isMet === false ? (
        <SharedIcon icon={KVIconList.mfInfo} size={12} color={colors.red2} />
      ) : (
        <SharedIcon icon={KVIconList.checkcircleOutline} size={12} color={color} />
      )}
      <Body>{text}</Body>
    </View>
  );
}

export function PasswordEdit({ onSavedButtonClick }: EditorProps) {
  const form = useProfileForm({
    mode: Modes.EDIT_PASSWORD_MODE,
    formGroup: FORMGROUPTYPES.PASSWORDFIELDS,
    initialValues,
  });
  const { values, errors } = form;
  /** Leading spaces are never saved, but the rules count them. */
  const getText = (name: Name) => values[name].trimStart();
  const { login } = useAppSelector(customerInfoSelector);
  /** `errors` has an entry for every edited field, even if it is valid or empty again. */
  const isTyped = errors.password !== undefined;
  // Undefined checks leave the rules neutral and the save button disabled. An emptied field is
  // checked, so it shows all rules as unmet.
  const checks = isTyped ? validatePassword(values.password) : undefined;

  function submit() {
    // Compares the texts as they are displayed, so a difference the customer can't see doesn't
    // count.
    const isRepeated = getText('password') === getText('repeatedPassword');
    // The empty text clears a message from an earlier attempt. Without it, "Passwords do not
    // match" would stay after the customer has corrected the entry.
    form.showError('repeatedPassword', isRepeated ? '' : 'Passwords do not match');
    // Leaves the fields focused as they were, so the customer can correct the entry right away.
    if (!isRepeated) return;
    form.blurAllFields();
    onSavedButtonClick({ info: { password: getText('password') } });
  }

  // The cast relies on the field group having exactly these two fields in this order. Swapped, the
  // "next" key and the rule list would belong to the wrong field.
  const [password, repeated] = form.fields.flat() as [FormField, FormField];
  // Gives both fields the same behaviour. `as const` keeps texts such as 'password' as literal
  // types, which the text field's props need.
  const getProps = ({ name, ref, label, testId }: FormField) =>
    ({
      type: 'password',
      ref: ref as RefObject<TextInput | null>,
      label,
      testID: testId,
      // No `maxLength`, which would cut a longer password that is pasted. The customer couldn't sign in with the full
      // one.
      value: getText(name as Name),
      errorMessage: errors[name],
      autoCapitalize: 'none',
      autoCorrect: false,
      autoComplete: 'new-password',
      // Stores the text as typed; `getText` trims it for display. The entry in `errors` that
      // follows a change is what makes the rules appear.
      onChangeText: (text: string) => form.change({ [name]: text }),
    }) as const;

  return (
    <View style={styles.form}>
      <LoginForPasswordManager login={login ?? ''} />
      <FloatingLabelTextField
        {...getProps(password)}
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => repeated.ref.current?.focus()}
      />
      <View>
        <Body>Your password must have:</Body>
        {Object.entries(passwordRules).map(([rule, text]) => (
          <Rule key={rule} text={text} isMet={checks?.[rule as keyof PasswordChecks]} />
        ))}
      </View>
      <FloatingLabelTextField {...getProps(repeated)} returnKeyType="done" />
      <UpdateButton
        isEnabled={!!checks && Object.values(checks).every(Boolean)}
        onPress={submit}
        testID="login-save-changes-button"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16 },
  rule: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 4 },
});
