/*
 * Connects a `FormField` to a text field. Label, keyboard and length limit are copied from the
 * field, while mask, autofill and capitalization depend on its name. The value and the handlers
 * come from the parent and pass through unchanged.
 */
import type { RefObject } from 'react';
import type { StyleProp, TextInput, TextInputProps, ViewStyle } from 'react-native';
import type { FormField } from '@/components/kv-mobile-components/hooks/useFormFields';
import { PHONE_MASK } from '@/components/kv-mobile-components/text-field/applyMask';
import { FloatingLabelTextField } from '@/components/kv-mobile-components/text-field/FloatingLabelTextField';

/** What the phone or the browser may fill in by itself. */
const autoComplete: Record<string, TextInputProps['autoComplete']> = {
  firstName: 'given-name',
  lastName: 'family-name',
  phoneNumber: 'tel-national',
  email: 'email',
  address1: 'address-line1',
  address2: 'address-line2',
  postalCode: 'postal-code',
};

interface AddressFieldProps {
  field: FormField;
  value: string;
  errorMessage?: string;
  isLast: boolean;
  onChangeText: (text: string) => void;
  onFocus: () => void;
  onBlur: () => void;
  onSubmitEditing: () => void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Until the last field, "submit" keeps the keyboard open so that the parent can move the focus on;
 * the last field closes it. Focusing the street selects its text, so typing replaces it. Names
 * without an `autoComplete` entry, such as the city, get no hint.
 */
export const AddressField = ({ field, isLast, ...input }: AddressFieldProps) => (
  <FloatingLabelTextField
    {...input}
    textInputRef={field.ref as RefObject<TextInput | null>}
    label={field.label}
    testID={field.testId}
    accessibilityLabel={field.accessibilityLabel}
    keyboardType={field.keyboardType}
    maxLength={field.maxLength}
    mask={field.name === 'phoneNumber' ? PHONE_MASK : undefined}
    showRequiredMark={!!field.validation}
    autoComplete={autoComplete[field.name]}
    autoCapitalize={field.name === 'email' ? 'none' : 'words'}
    autoCorrect={false}
    selectTextOnFocus={field.name === 'address1'}
    returnKeyType={isLast ? 'done' : 'next'}
    submitBehavior={isLast ? 'blurAndSubmit' : 'submit'}
  />
);
