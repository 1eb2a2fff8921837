/*
 * Draws the address form and ties its values, its submission and its sheet together. Typing passes
 * through `enter` into the form's values, and the button hands those values to the submission
 * hook, which posts them to the order and, for a shipping address, verifies them. The outcome
 * comes back as a restriction shown above the button, a question shown by `AddressVerification`,
 * or a call of `onSuccess`. A recommended or emptied address flows the other way, through
 * `form.reset`. Problems that were known beforehand are shown once, on mount.
 */
import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, type TextInput, View } from 'react-native';
import { trackEvent } from '@/analytics';
import { AlertNotification } from '@/components/kv-mobile-components/errors/AlertNotification';
import { LinkButton } from '@/components/kv-mobile-components/elements/LinkButton';
import { isUserLoggedSelector } from '@/core/session/userSlice';
import { useStates } from '@/core/session/useStates';
import { useAppSelector } from '@/core/store/hooks';
import { Button, Checkbox } from '@/design-system';
import { showAlert } from '@/platform/alert';
import { openKeyboard } from '@/platform/keyboard';
import {
  type AddressVerificationInfo,
  type CheckoutAddress,
  sanitizeAddressData,
  type SaveAddressResponse,
} from '../../state/addresses';
import { AddressVerification } from '../address-verification/AddressVerification';
import { AddressFields, isStreet } from './AddressFields';
import { type SubmissionOptions, useAddressSubmission } from './useAddressSubmission';
import { useAddressForm } from './useAddressForm';

interface AddressFormContentProps extends Pick<SubmissionOptions, 'changeOrder' | 'onSent'> {
  /** The navigation of the screen that shows the form. */
  navigation: { isFocused: () => boolean; navigate: (name: 'Cart') => void };
  /** Called when the order has the address. */
  onSuccess: () => void;
  /**
   * A billing address is posted without the verification step, and a shipping restriction in the
   * answer isn't shown as one.
   */
  isBilling?: boolean;
  initialAddress?: CheckoutAddress;
  addressVerificationInfo?: AddressVerificationInfo;
  /**
   * Takes precedence over `addressVerificationInfo` if both are given.
   */
  saveAddressResponse?: SaveAddressResponse;
  /**
   * An empty text also gives the default label, because the fallback uses `||`.
   */
  submitButtonText?: string;
  /** Whether the billing address changes together with the shipping address. */
  updateBillingWithShipping?: boolean;
  keyboardAwareScrollViewRef?: RefObject<ScrollView | null>;
}

/**
 * The time after which the question's modal has closed. Until then, Android shows no keyboard for a field behind it.
 */
const MODAL_CLOSE_MS = 300;

/** The form for the order's shipping or billing address. */
export function AddressFormContent({
  navigation,
  changeOrder,
  onSent,
  onSuccess,
  isBilling = false,
  initialAddress,
  addressVerificationInfo,
  saveAddressResponse,
  submitButtonText,
  updateBillingWithShipping = true,
  keyboardAwareScrollViewRef,
}: AddressFormContentProps) {
  const form = useAddressForm(initialAddress);
  const isSignedIn = useAppSelector(isUserLoggedSelector);
  const [saveToProfile, setSaveToProfile] = useState(false);
  // The state below is set during rendering. The check of `saveToProfile` is what stops a loop:
  // after the update it is false, so the next render sets nothing.
  const { isOpen } = form;
  // The checkbox is cleared when the sheet closes, because the next address may be somebody else's.
  if (!isOpen && saveToProfile) setSaveToProfile(false);
  const states = useStates(isOpen, (text) => showAlert('Kestrova', text)) ?? [];
  // A ref, because starting to type needs no new render. It stays true as long as the component is
  // mounted, so the start of the form is tracked once.
  const isStarted = useRef(false);

  const submission = useAddressSubmission({
    changeOrder,
    onSent,
    initialAddress,
    isOpen,
    isBilling,
    updateBillingWithShipping,
    saveToProfile,
    // Passed as a function so that the submission reads the ref when the address is accepted, not
    // when this component renders.
    isStarted: () => isStarted.current,
    isFocused: navigation.isFocused,
    onSuccess,
    onReplace: form.reset,
  });

  // An effect event, so the effect below can run once on mount and still use the props without
  // listing them. The verification result also needs `initialAddress`, since the question shows
  // the customer's own lines beside the suggestion. It is sanitized just as `submit` does with
  // typed values.
  const showKnownProblem = useEffectEvent(() => {
    if (saveAddressResponse) submission.handleAddressErrorResponse(saveAddressResponse);
    else if (addressVerificationInfo && initialAddress)
      void submission.handleAddressVerificationResponse(
        addressVerificationInfo,
        sanitizeAddressData(initialAddress),
      );
  });
  useEffect(() => showKnownProblem(), []);

  /** After rejecting the address, the customer types another one. */
  const focusOnEmptyStreet = useEffectEvent(() => {
    // Clearing the address in the question sets `address1` to an empty string. After any other
    // answer the street is still filled, and the focus stays where it is.
    if (form.values.address1) return;
    // `flat` also finds the street if it shares a row with other fields. The keyboard is opened
    // after the delay only if the street still has the focus, so a customer who has moved on isn't
    // interrupted.
    const street = form.fields.flat().find(isStreet)?.ref.current as TextInput | null | undefined;
    street?.focus();
    setTimeout(() => street?.isFocused() && openKeyboard(street), MODAL_CLOSE_MS);
  });
  // The effect returns `focusOnEmptyStreet` as its cleanup instead of calling it. It therefore
  // runs when the question disappears, not when it appears.
  const isAsked = !!submission.verification;
  useEffect(() => (isAsked ? focusOnEmptyStreet : undefined), [isAsked]);

  // Stands in for `form.change`, so only edits made through the fields count as a start.
  // `form.reset`, used for a recommended address or a late profile, bypasses it and leaves
  // `isStarted` as it was.
  function enter(changedValues: Partial<CheckoutAddress>) {
    form.change(changedValues);
    if (isStarted.current) return;
    isStarted.current = true;
    if (isBilling) trackEvent('billing_form_start', { customLinkName: 'Billing Info Start- Checkout' });
    else trackEvent('shipping_form_start', { customLinkName: 'Shipping Form Start- Checkout' });
  }

  function submit() {
    form.blurAllFields();
    void submission.submit(form.values);
  }

  // `change` must come after the spread, or the fields would call `form.change` directly and the
  // start would go unnoticed.
  return (
    <AddressFields
      form={{ ...form, change: enter }}
      states={states}
      isSending={submission.isBusy}
      scrollView={keyboardAwareScrollViewRef}
    >
      {isSignedIn && (
        <Checkbox
          value="save"
          label="Save address to profile"
          checked={saveToProfile}
          onToggle={() => setSaveToProfile(!saveToProfile)}
        />
      )}
      {/* The alert is near the button, because the top of the form may be out of view. */}
      <AlertNotification visible={submission.restriction !== ''} message={submission.restriction}>
        <LinkButton title="View Cart" onPress={() => navigation.navigate('Cart')} />
      </AlertNotification>
      <View testID="continue-button-view" style={styles.submit}>
        <Button
          size="large"
          loading={submission.isBusy}
          disabled={!form.isComplete}
          onPress={submit}
          attributes={{ testID: 'continue-button' }}
        >
          {submitButtonText || 'CONTINUE'}
        </Button>
      </View>
      {submission.verification && <AddressVerification isVisible {...submission.verification} />}
    </AddressFields>
  );
}

const styles = StyleSheet.create({ submit: { marginTop: 8 } });
