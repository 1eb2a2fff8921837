/*
 * Turns a field definition into a text field. The definition supplies the label, keyboard, mask
 * and autofill, while the parent supplies the value, the error and the handlers.
 */
import type { ComponentProps, RefObject } from 'react';
import type { TextInput } from 'react-native';
import type { FormField } from '../hooks/useFormFields';
import { FloatingLabelTextField } from '../text-field/FloatingLabelTextField';

interface ContactFieldProps extends Pick<
  ComponentProps<typeof FloatingLabelTextField>,
  'value' | 'errorMessage' | 'onChangeText' | 'onFocus' | 'onBlur' | 'onSubmitEditing' | 'style'
> {
  /**
   * Two names have a meaning here: "email" turns off capitals, and "address1" selects its text on
   * focus. Renaming them in the definitions would lose this.
   */
  field: FormField;
  /**
   * The last field closes the keyboard on return. The others keep the focus, so the keyboard stays
   * open until `onSubmitEditing` moves on.
   */
  isLast: boolean;
}

/** A field for a name, a phone number, an e-mail address or a line of an address. */
export const ContactField = ({ field, isLast, ...input }: ContactFieldProps) => (
  <FloatingLabelTextField
    {...input}
    textInputRef={field.ref as RefObject<TextInput | null>}
    label={field.label}
    testID={field.testId}
    accessibilityLabel={field.accessibilityLabel}
    keyboardType={field.keyboardType}
    maxLength={field.maxLength}
    mask={field.mask}
    showRequiredMark={!!field.validation}
    autoComplete={field.autoComplete}
    autoCapitalize={field.name === 'email' ? 'none' : 'words'}
    autoCorrect={false}
    selectTextOnFocus={field.name === 'address1'}
    returnKeyType={isLast ? 'done' : 'next'}
    submitBehavior={isLast ? 'blurAndSubmit' : 'submit'}
  />
);
