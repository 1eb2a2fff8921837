import { useState } from 'react';
import { type LayoutRectangle, StyleSheet, View } from 'react-native';
import { KVPicker } from '@/components/kv-mobile-components';
import { FORMGROUPTYPES } from '@/components/kv-mobile-components/form-fields/formFields';
import type { FormField } from '@/components/kv-mobile-components/hooks/useFormFields';
import { toZip5 } from '@/core/formatters';
import { customerAddressInfo } from '@/core/session/userSlice';
import { useStates } from '@/core/session/useStates';
import { useAppSelector } from '@/core/store/hooks';
import { AddressField } from '@/features/checkout/components/address-form/AddressField';
import { AddressLookupList, useAddressLookup } from '@/features/checkout/components/address-lookup';
import { showAlert } from '@/platform/alert';
import { Modes } from '../../state/modes';
import { UpdateButton } from './UpdateButton';
import { useProfileForm } from './useProfileForm';

type Name = 'address1' | 'address2' | 'city' | 'state' | 'postalCode';
export type HomeAddress = Record<Name, string>;

const isStreet = ({ name }: FormField) => name === 'address1';

export function EditAddress({ onSavedButtonClick }: { onSavedButtonClick: (address: HomeAddress) => void }) {
  const home = useAppSelector(customerAddressInfo);
  const form = useProfileForm<Name>({
    mode: Modes.EDIT_ADDRESS_MODE,
    formGroup: FORMGROUPTYPES.ADDRESSFIELDS,
    initialValues: {
      address1: home.address1 ?? '',
      address2: home.address2,
      city: home.city ?? '',
      state: home.state ?? '',
      postalCode: toZip5(home.postalCode),
    },
  });
  const { values, errors, change } = form;
  const states = useStates(form.isOpen, showAlert) ?? [];
  const lookup = useAddressLookup();
  const [lookupLayout, setLookupLayout] = useState<LayoutRectangle>();

  function submit() {
    form.blurAllFields();
    onSavedButtonClick(values);
  }

  const textFields = form.fields.flat().filter(({ name }) => name !== 'state');
  const renderField = (field: FormField) => {
    const name = field.name as Name;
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
            onDone={(index) => change({ state: states[index]!.value })}
          />
        </View>
      );
    const next = textFields[textFields.indexOf(field) + 1];
    return (
      <AddressField
        key={name}
        field={field}
        value={values[name]}
        errorMessage={errors[name]}
        isLast={!next}
        onChangeText={(text) => change({ [name]: text.trimStart() })}
        onFocus={() => lookup.onFocusAddress(isStreet(field))}
        onBlur={() => {
          form.validateField(field);
          lookup.onBlurAddress(isStreet(field));
        }}
        onSubmitEditing={() => next?.ref.current?.focus()}
        onLayout={(event) => lookup.onLayoutAddress(isStreet(field), event)}
        style={name === 'postalCode' && styles.half}
      />
    );
  };

  return (
    // The list under the street must end inside the form, else nobody can press its last lines.
    <View style={[styles.form, { minHeight: lookupLayout && lookupLayout.y + lookupLayout.height }]}>
      {form.fields.map((entry) =>
        Array.isArray(entry) ? (
          <View key="row" style={styles.row}>
            {entry.map(renderField)}
          </View>
        ) : (
          renderField(entry)
        ),
      )}
      <UpdateButton isEnabled={form.isComplete} onPress={submit} />
      <AddressLookupList
        addressQuery={values.address1}
        hide={lookup.hideAddressLookup}
        layout={lookup.addressFieldLayout}
        onAddressSelect={({ address1, address2, city, state, postalCode }) => {
          // Better no state than a wrong one. Without the list, nobody could choose it anew.
          const isKnownState = states.length === 0 || states.some(({ value }) => value === state);
          change({
            address1,
            address2,
            city,
            state: isKnownState ? state : '',
            postalCode: toZip5(postalCode),
          });
        }}
        onLayout={({ layout }) => setLookupLayout(layout.height > 0 ? layout : undefined)}
        onFocus={() => lookup.onFocusAddress(true)}
        onBlur={() => lookup.onBlurAddress(true)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16 },
  row: { flexDirection: 'row', gap: 16 },
  half: { flex: 1 },
  chooser: { height: 56 },
});
