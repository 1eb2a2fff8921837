import { type RefObject, useEffect, useEffectEvent, useRef, useState } from 'react';
import { type LayoutRectangle, type ScrollView, StyleSheet, View } from 'react-native';
import { trackEvent } from '@/analytics';
import { KVPicker } from '@/components/kv-mobile-components';
import { useDynamicHeightBottomSheet } from '@/components/kv-mobile-components/bottom-sheet/BottomSheetContext';
import { AlertNotification } from '@/components/kv-mobile-components/errors/AlertNotification';
import { LinkButton } from '@/components/kv-mobile-components/elements/LinkButton';
import type { FormField } from '@/components/kv-mobile-components/hooks/useFormFields';
import { isUserLoggedSelector } from '@/core/session/userSlice';
import { useStates } from '@/core/session/useStates';
import { useAppSelector } from '@/core/store/hooks';
import { Button, Checkbox } from '@/design-system';
import { AddressLookupList, useAddressLookup } from '@/features/checkout/components/address-lookup';
import { AddressVerification } from '@/features/checkout/components/address-verification/AddressVerification';
import type { AddressVerificationInfo, SaveAddressResponse } from '@/features/checkout/state/addressRecords';
import type { CheckoutAddress } from '@/features/checkout/state/checkoutRecords';
import { type AddressValues, sanitizeAddressData } from '@/features/checkout/state/sanitizeAddressData';
import { showAlert } from '@/platform/alert';
import { AddressField } from './AddressField';
import { type SubmissionOptions, useAddressSubmission } from './useAddressSubmission';
import { useAddressValues } from './useAddressValues';

interface AddressFormContentProps extends Pick<SubmissionOptions, 'changeOrder' | 'onSent'> {
  /** Of the screen that shows the form. */
  navigation: { isFocused: () => boolean; navigate: (name: 'Cart') => void };
  /** The order has the address. */
  onSuccess: () => void;
  /** The form can't be filled in. */
  onClose: () => void;
  isBilling?: boolean;
  initialAddress?: CheckoutAddress;
  addressVerificationInfo?: AddressVerificationInfo;
  saveAddressResponse?: SaveAddressResponse;
  submitButtonText?: string;
  /** Whether the bill goes to the same address as the parcel. */
  updateBillingWithShipping?: boolean;
  keyboardAwareScrollViewRef?: RefObject<ScrollView | null>;
}

const isStreet = ({ name }: FormField) => name === 'address1';

/** Where the order is sent, or its bill. */
export function AddressFormContent({
  navigation,
  changeOrder,
  onSent,
  onSuccess,
  onClose,
  isBilling = false,
  initialAddress,
  addressVerificationInfo,
  saveAddressResponse,
  submitButtonText,
  updateBillingWithShipping = true,
  keyboardAwareScrollViewRef,
}: AddressFormContentProps) {
  const form = useAddressValues(initialAddress);
  const { formFields, values, errors, change } = form;
  const isSignedIn = useAppSelector(isUserLoggedSelector);
  const [saveToProfile, setSaveToProfile] = useState(false);
  const { isOpen } = useDynamicHeightBottomSheet();
  const states =
    useStates(isOpen, (text) => showAlert('Kestrova', text, [{ text: 'OK', onPress: onClose }])) ?? [];
  const lookup = useAddressLookup();
  const [lookupLayout, setLookupLayout] = useState<LayoutRectangle>();
  const top = useRef(0);
  const box = useRef<View>(null);
  const street = useRef<View>(null);
  const isStarted = useRef(false);

  const submission = useAddressSubmission({
    changeOrder,
    onSent,
    isBilling,
    updateBillingWithShipping,
    saveToProfile,
    isStarted: () => isStarted.current,
    isFocused: navigation.isFocused,
    onSuccess,
    onReplace: form.reset,
  });

  const showKnownProblem = useEffectEvent(() => {
    if (saveAddressResponse) submission.handleAddressErrorResponse(saveAddressResponse);
    else if (addressVerificationInfo && initialAddress)
      void submission.handleAddressVerificationResponse(
        addressVerificationInfo,
        sanitizeAddressData(initialAddress),
      );
  });
  useEffect(() => showKnownProblem(), []);

  function enter(changed: Partial<AddressValues>) {
    change(changed);
    if (isStarted.current) return;
    isStarted.current = true;
    if (isBilling) trackEvent('billing_form_start', { customLinkName: 'Billing Info Start- Checkout' });
    else trackEvent('shipping_form_start', { customLinkName: 'Shipping Form Start- Checkout' });
  }

  /** A message above the street moves it, which browsers don't tell. */
  const findStreet = () => {
    if (!box.current) return;
    street.current?.measureLayout(box.current, (x, y, width, height) =>
      lookup.onLayoutAddress(true, { nativeEvent: { layout: { x, y, width, height } } }),
    );
  };

  const scrollToStreet = () =>
    keyboardAwareScrollViewRef?.current?.scrollTo({
      y: top.current + lookup.addressFieldLayout.y - 12,
      animated: true,
    });

  function submit() {
    form.blurAllFields();
    void submission.submit(values);
  }

  const textFields = formFields.flat().filter(({ name }) => name !== 'state');
  const renderField = (field: FormField) => {
    const name = field.name as keyof AddressValues;
    if (name === 'state')
      return (
        <View key={name} style={styles.half}>
          <KVPicker.Chooser
            label={field.label}
            items={states}
            index={states.findIndex(({ value }) => value === values.state)}
            errorMessage={errors.state}
            showRequiredMark
            style={styles.chooser}
            textFieldAccessibility={{ accessibilityLabel: field.accessibilityLabel }}
            onPress={form.blurAllFields}
            onDone={(index) => enter({ state: states[index]!.value })}
          />
        </View>
      );
    const next = textFields[textFields.indexOf(field) + 1];
    const input = (
      <AddressField
        key={name}
        field={field}
        value={values[name]}
        errorMessage={errors[name]}
        isLast={!next}
        onChangeText={(text) => enter({ [name]: text.trimStart() })}
        onFocus={() => lookup.onFocusAddress(isStreet(field))}
        onBlur={() => {
          form.validateField(field);
          lookup.onBlurAddress(isStreet(field));
        }}
        onSubmitEditing={() => next?.ref.current?.focus()}
        style={name === 'postalCode' && styles.half}
      />
    );
    if (!isStreet(field)) return input;
    return (
      <View key={name} ref={street} onLayout={findStreet}>
        {input}
      </View>
    );
  };

  return (
    <View
      ref={box}
      onLayout={({ nativeEvent }) => {
        top.current = nativeEvent.layout.y;
        findStreet();
      }}
      // The list under the street must end inside the form, else nobody can press its last lines.
      style={[styles.form, { minHeight: lookupLayout && lookupLayout.y + lookupLayout.height }]}
    >
      <AlertNotification visible={submission.restriction !== ''} message={submission.restriction}>
        <LinkButton title="View Cart" onPress={() => navigation.navigate('Cart')} />
      </AlertNotification>
      {formFields.map((entry) =>
        Array.isArray(entry) ? (
          <View key="row" style={styles.row}>
            {entry.map(renderField)}
          </View>
        ) : (
          renderField(entry)
        ),
      )}
      {isSignedIn && (
        <Checkbox
          value="save"
          label="Save address to profile"
          checked={saveToProfile}
          onToggle={() => setSaveToProfile(!saveToProfile)}
        />
      )}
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
      <AddressLookupList
        addressQuery={values.address1}
        hide={lookup.hideAddressLookup}
        layout={lookup.addressFieldLayout}
        onAddressSelect={(address) => {
          const isKnownState = states.some(({ value }) => value === address.state);
          enter({ ...address, state: isKnownState ? address.state : '' });
          scrollToStreet();
        }}
        onShowResults={scrollToStreet}
        onLayout={({ layout }) => setLookupLayout(layout.height > 0 ? layout : undefined)}
        onFocus={() => lookup.onFocusAddress(true)}
        onBlur={() => lookup.onBlurAddress(true)}
      />
      {submission.verification && <AddressVerification isVisible {...submission.verification} />}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16 },
  row: { flexDirection: 'row', gap: 16 },
  half: { flex: 1 },
  chooser: { height: 56 },
  submit: { marginTop: 8 },
});
