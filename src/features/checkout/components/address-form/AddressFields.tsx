/*
 * Renders an address form from a list of fields, in which an inner array stands for fields side by
 * side. The values and errors belong to the caller's `form`: typing is reported through `change`,
 * and leaving a field has it validated. The street also reports to `useStreetLookup`, which
 * supplies the suggestions below it and props for the surrounding view. While that hook fills in
 * an address, the form is covered just as during sending.
 */
import { Fragment, type ReactNode, type RefObject } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { KVPicker } from '@/components/kv-mobile-components';
import { ContactField } from '@/components/kv-mobile-components/form-fields/ContactField';
import { useIsStacked } from '@/components/kv-mobile-components/hooks/useIsStacked';
import type { FormField } from '@/components/kv-mobile-components/hooks/useFormFields';
import { Loading } from '@/components/kv-mobile-components/loading/Loading';
import type { StateOption } from '@/core/session/getStates';
import type { CheckoutAddress } from '../../state/addresses';
import { AddressLookupList } from '../address-lookup/AddressLookupList';
import { useStreetLookup } from './useStreetLookup';

type Name = keyof CheckoutAddress;

export interface AddressFieldsProps {
  form: {
    fields: (FormField | FormField[])[];
    values: Partial<CheckoutAddress>;
    errors: Partial<Record<string, string>>;
    /**
     * Receives only the fields that changed, such as the state alone, so the other values have to
     * be kept by the form.
     */
    change: (changedValues: Partial<CheckoutAddress>) => void;
    validateField: (field: FormField) => void;
    blurAllFields: () => void;
  };
  states: StateOption[];
  /** Covers the form while the address is sent, because changes would be lost. */
  isSending?: boolean;
  /** The end of the form, such as its button. */
  children: ReactNode;
  /** Scrolls to the street when there are suggestions. */
  scrollView?: RefObject<ScrollView | null>;
}

interface StateFieldProps extends Pick<AddressFieldsProps, 'form' | 'states'> {
  field: FormField;
  /** The ZIP code is beside it. */
  isHalf: boolean;
}

/**
 * The state is chosen from a list, so it has no text input to focus. The index is -1 while no
 * option matches the form's value. Opening the list blurs the text fields first.
 */
const StateField = ({ field, form, states, isHalf }: StateFieldProps) => (
  <View style={isHalf && styles.half}>
    <KVPicker.Chooser
      label={field.label}
      items={states}
      index={states.findIndex(({ value }) => value === form.values.state)}
      errorMessage={form.errors.state}
      showRequiredMark
      style={styles.chooser}
      textFieldAccessibility={{ accessibilityLabel: field.accessibilityLabel }}
      onPress={form.blurAllFields}
      onDone={(index) => form.change({ state: states[index]!.value })}
    />
  </View>
);

export const isStreet = ({ name }: FormField) => name === 'address1';

/** The fields of an address, with suggestions below the street. */
export function AddressFields({ form, states, isSending, children, scrollView }: AddressFieldsProps) {
  const { fields, values, errors, change } = form;
  const street = useStreetLookup({ form, states, scrollView });
  const isStacked = useIsStacked();

  // The order in which the keyboard's button moves through the form. The state is left out because
  // it can't take the focus, so the button goes from the field before it straight to the one after
  // it.
  const textFields = fields.flat().filter(({ name }) => name !== 'state');
  const renderField = (field: FormField) => {
    const name = field.name as Name;
    if (name === 'state')
      return <StateField key={name} field={field} form={form} states={states} isHalf={!isStacked} />;
    // Undefined for the last text field, which then gets `isLast` and moves the focus nowhere.
    // `indexOf` compares identity, so these must be the same objects as in `fields`.
    const next = textFields[textFields.indexOf(field) + 1];
    const input = (
      <ContactField
        key={name}
        field={field}
        value={values[name] ?? ''}
        errorMessage={errors[name]}
        isLast={!next}
        onChangeText={(text) => {
          // Removes only leading spaces. Trimming the end as well would make it impossible to type
          // "24 Oakland", as the space would vanish before the next letter.
          change({ [name]: text.trimStart() });
          if (isStreet(field)) street.onType(text.trimStart());
        }}
        onFocus={() => isStreet(field) && street.onFocus()}
        onBlur={() => {
          form.validateField(field);
          if (isStreet(field)) street.onBlur();
        }}
        onSubmitEditing={() => next?.ref.current?.focus()}
        style={name === 'postalCode' && !isStacked && styles.half}
      />
    );
    if (!isStreet(field)) return input;
    return (
      <Fragment key={name}>
        <View {...street.field}>{input}</View>
        {/* Placed here so that the Tab key reaches it next. */}
        <AddressLookupList {...street.list} />
      </Fragment>
    );
  };

  // When stacked, inner arrays are flattened, so each field gets its own line and the half width
  // is dropped. The fixed key "row" allows for one inner array; a second would need a key of its
  // own.
  return (
    <View {...street.form} style={[styles.form, { minHeight: street.minHeight }]}>
      {(isStacked ? fields.flat() : fields).map((entry) =>
        Array.isArray(entry) ? (
          <View key="row" style={styles.row}>
            {entry.map(renderField)}
          </View>
        ) : (
          renderField(entry)
        ),
      )}
      {children}
      <Loading isLoading={isSending || street.isFilling} />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16 },
  row: { flexDirection: 'row', gap: 16 },
  half: { flex: 1 },
  chooser: { height: 56 },
});
