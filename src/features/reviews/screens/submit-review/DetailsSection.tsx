import type { ReactNode, RefObject } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { colors } from '@/components/kv-mobile-components/colors/colors';
import { LinkButton } from '@/components/kv-mobile-components/elements/LinkButton';
import ErrorsBox from '@/components/kv-mobile-components/errors/ErrorsBox';
import FloatingLabelTextField from '@/components/kv-mobile-components/text-field/FloatingLabelTextField';
import { Caption } from '@/components/kv-mobile-components/typography';
import { emailValidation, nameValidation } from '@/components/kv-mobile-components/utilities/validators';
import { TERMS_CONDITIONS_ERROR } from '@/core/store/errors';
import { Checkbox } from '@/design-system/checkbox/Checkbox';

export const ThinSeparator = () => <View style={styles.line} />;

type Input = RefObject<TextInput | null>;

interface DetailsSectionProps {
  name: string;
  setName: (name: string) => void;
  nameError?: string;
  nameInput: Input;
  email: string;
  setEmail: (email: string) => void;
  emailError?: string;
  emailInput: Input;
  termsAndConditions: boolean;
  setTermsAndConditions: (isAgreed: boolean) => void;
  openTermsConditions: () => void;
  termsConditionsError?: string;
  /** The additional questions of the reviews service. */
  children?: ReactNode;
}

/** The name and email of the customer, and the agreement to the terms. */
export const DetailsSection = ({
  name,
  setName,
  nameError,
  nameInput,
  email,
  setEmail,
  emailError,
  emailInput,
  termsAndConditions,
  setTermsAndConditions,
  openTermsConditions,
  termsConditionsError,
  children,
}: DetailsSectionProps) => (
  <View style={styles.section}>
    <View style={styles.fields}>
      <FloatingLabelTextField
        label="First Name "
        showRequiredMark
        accessibilityLabel="First Name"
        value={name}
        onChangeText={setName}
        validation={nameValidation}
        errorMessage={nameError}
        textInputRef={nameInput}
        autoComplete="given-name"
        testID="name-input"
      />
      <FloatingLabelTextField
        label="Email "
        showRequiredMark
        accessibilityLabel="Email"
        value={email}
        onChangeText={setEmail}
        validation={emailValidation}
        errorMessage={emailError}
        textInputRef={emailInput}
        keyboardType="email-address"
        autoCapitalize="none"
        autoComplete="email"
        testID="email-input"
      />
    </View>
    <ThinSeparator />
    {children}
    <Caption color={colors.gray5}>
      You may receive e-mails regarding this submission. Any emails will include the ability to opt out of
      future communications.
    </Caption>
    {/* The link is outside of the check box, because screen readers find nothing inside of one. */}
    <View style={styles.terms}>
      <Checkbox
        checked={termsAndConditions}
        onToggle={() => setTermsAndConditions(!termsAndConditions)}
        label="I agree to the "
        ariaLabel="I agree to the Terms & Conditions"
      />
      <LinkButton
        title="Terms & Conditions"
        color={colors.stateBlue}
        onPress={openTermsConditions}
        testID="tc-button"
        // No slop at the sides, because a press on the end of the check box's label would open the terms.
        hitSlop={{ top: 14, bottom: 14 }}
      />
    </View>
    {!!termsConditionsError && (
      <ErrorsBox errors={[{ id: TERMS_CONDITIONS_ERROR, message: termsConditionsError }]} style={null} />
    )}
  </View>
);

const styles = StyleSheet.create({
  line: { height: 1, backgroundColor: colors.gray2 },
  section: { gap: 16, padding: 16 },
  fields: { gap: 16 },
  terms: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', minHeight: 44 },
});
