import { type Dispatch, type ReactNode, type SetStateAction, useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import KVMessageTile from '@/components/kv-mobile-components/elements/KVMessageTile';
import { PHONE_MASK } from '@/components/kv-mobile-components/text-field/applyMask';
import { FloatingLabelTextField } from '@/components/kv-mobile-components/text-field/FloatingLabelTextField';
import { Body, Caption } from '@/components/kv-mobile-components/typography';
import {
  emailValidation,
  lastNameValidation,
  phoneNumberValidation,
  zipCodeValidation,
} from '@/components/kv-mobile-components/utilities/validators';
import { HelpNumberLink } from '../../components/customerService';
import type { CustomerLookupState, LookupFormValues } from './lookupState';

const isValid = {
  email: (values: LookupFormValues) => !emailValidation(values.email),
  postalCode: (values: LookupFormValues) => !zipCodeValidation(values.postalCode),
};

/** Either the e-mail address or the ZIP code must be valid. The other field is sent as it is. */
export const canSearch = (values: LookupFormValues) =>
  !lastNameValidation(values.lastName) &&
  !phoneNumberValidation(values.phoneNumber) &&
  (isValid.email(values) || isValid.postalCode(values));

const messages: Partial<Record<CustomerLookupState, ReactNode>> = {
  LOOKUP_SUCCESS_NO_RESULT: (
    <Body style={{ flex: 1 }}>
      We did not find any accounts with the information provided. Please refine your search or call Customer
      Service at <HelpNumberLink />.
    </Body>
  ),
  LOOKUP_FAILURE: (
    <Body style={{ flex: 1 }}>
      Kestrova Rewards ID lookup is not available at this time. Please call Customer Service at{' '}
      <HelpNumberLink /> to get help with your ID.
    </Body>
  ),
};

/**
 * An empty field needs no error once the other field is valid. Any change of `errorMessage` replaces the error that a
 * field shows, even the change from "" to undefined.
 */
const clearErrorOnce = (isEnough: boolean) => (isEnough ? undefined : '');

interface LookupFormProps {
  state: CustomerLookupState;
  values: LookupFormValues;
  onChange: Dispatch<SetStateAction<LookupFormValues>>;
  onSubmit: () => void;
}

export function LookupForm({ state, values, onChange, onSubmit }: LookupFormProps) {
  const phoneNumber = useRef<TextInput>(null);
  const change = (name: keyof LookupFormValues) => (text: string) =>
    onChange((others) => ({ ...others, [name]: text }));
  return (
    <View style={styles.form}>
      {messages[state] && <KVMessageTile type="error" messageComponent={messages[state]} />}
      <FloatingLabelTextField
        label="Last Name"
        showRequiredMark
        value={values.lastName}
        onChangeText={change('lastName')}
        validation={lastNameValidation}
        autoComplete="off"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => phoneNumber.current?.focus()}
      />
      <FloatingLabelTextField
        label="Phone Number"
        showRequiredMark
        value={values.phoneNumber}
        onChangeText={change('phoneNumber')}
        validation={phoneNumberValidation}
        mask={PHONE_MASK}
        maxLength={PHONE_MASK.length}
        keyboardType="numeric"
        autoComplete="off"
        returnKeyType="done"
        textInputRef={phoneNumber}
      />
      <Caption>Please provide one of the following:</Caption>
      <FloatingLabelTextField
        label="Email"
        value={values.email}
        onChangeText={change('email')}
        validation={(text) => (text || !isValid.postalCode(values) ? emailValidation(text) : '')}
        errorMessage={clearErrorOnce(!values.email && isValid.postalCode(values))}
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="off"
        returnKeyType="search"
        onSubmitEditing={onSubmit}
      />
      <View style={styles.divider}>
        <View style={styles.line} />
        <Body bold>or</Body>
        <View style={styles.line} />
      </View>
      <FloatingLabelTextField
        label="ZIP Code"
        value={values.postalCode}
        onChangeText={change('postalCode')}
        validation={(text) => (text || !isValid.email(values) ? zipCodeValidation(text) : '')}
        errorMessage={clearErrorOnce(!values.postalCode && isValid.email(values))}
        keyboardType="numeric"
        maxLength={5}
        autoComplete="off"
        returnKeyType="search"
        onSubmitEditing={onSubmit}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16 },
  divider: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  line: { flex: 1, height: 1, backgroundColor: colors.gray2 },
});
