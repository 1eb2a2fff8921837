import { Fragment, type ReactNode, type RefObject, useRef, useState } from 'react';
import { type LayoutRectangle, type ScrollView, StyleSheet, View } from 'react-native';
import { KVPicker } from '@/components/kv-mobile-components';
import { ContactField } from '@/components/kv-mobile-components/form-fields/ContactField';
import { useIsCramped } from '@/components/kv-mobile-components/hooks/useIsCramped';
import type { FormField } from '@/components/kv-mobile-components/hooks/useFormFields';
import { toZip5 } from '@/core/formatters';
import type { StateOption } from '@/core/session/getStates';
import { useKeyboardGone } from '@/platform/keyboard/useKeyboardGone';
import type { CheckoutAddress } from '../../state/checkoutRecords';
import { AddressLookupList, useAddressLookup } from '../address-lookup';

type Name = keyof CheckoutAddress;

interface AddressFieldsProps {
  /** What the form holds, and how that is changed. */
  form: {
    fields: (FormField | FormField[])[];
    values: Partial<CheckoutAddress>;
    errors: Partial<Record<string, string>>;
    change: (changed: Partial<CheckoutAddress>) => void;
    validateField: (field: FormField) => void;
    blurAllFields: () => void;
  };
  states: StateOption[];
  /** What ends the form. */
  children: ReactNode;
  /** Brings the street to the top while there are addresses to choose from. */
  scrollView?: RefObject<ScrollView | null>;
}

interface StateFieldProps extends Pick<AddressFieldsProps, 'form' | 'states'> {
  field: FormField;
  /** The ZIP code stands beside it. */
  isHalf: boolean;
}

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

/** The fields of an address, and under the street those that it may become. */
export function AddressFields({ form, states, children, scrollView }: AddressFieldsProps) {
  const { fields, values, errors, change } = form;
  const lookup = useAddressLookup();
  useKeyboardGone(form.blurAllFields);
  const isCramped = useIsCramped();
  const [lookupLayout, setLookupLayout] = useState<LayoutRectangle>();
  /** Only what somebody types is completed: neither a chosen address nor the one that the form begins with. */
  const [typedStreet, setTypedStreet] = useState('');
  const top = useRef(0);
  const box = useRef<View>(null);
  const street = useRef<View>(null);

  /** A message above the street moves it, which browsers don't tell. */
  const findStreet = () => {
    if (!box.current) return;
    street.current?.measureLayout(box.current, (x, y, width, height) =>
      lookup.onLayoutAddress(true, { nativeEvent: { layout: { x, y, width, height } } }),
    );
  };
  const scrollToStreet = () =>
    scrollView?.current?.scrollTo({ y: top.current + lookup.addressFieldLayout.y - 12, animated: true });

  const textFields = fields.flat().filter(({ name }) => name !== 'state');
  const renderField = (field: FormField) => {
    const name = field.name as Name;
    if (name === 'state')
      return <StateField key={name} field={field} form={form} states={states} isHalf={!isCramped} />;
    const next = textFields[textFields.indexOf(field) + 1];
    const input = (
      <ContactField
        key={name}
        field={field}
        value={values[name] ?? ''}
        errorMessage={errors[name]}
        isLast={!next}
        onChangeText={(text) => {
          change({ [name]: text.trimStart() });
          if (isStreet(field)) setTypedStreet(text.trimStart());
        }}
        onFocus={() => lookup.onFocusAddress(isStreet(field))}
        onBlur={() => {
          form.validateField(field);
          lookup.onBlurAddress(isStreet(field));
        }}
        onSubmitEditing={() => next?.ref.current?.focus()}
        style={name === 'postalCode' && !isCramped && styles.half}
      />
    );
    if (!isStreet(field)) return input;
    return (
      <Fragment key={name}>
        <View ref={street} onLayout={findStreet}>
          {input}
        </View>
        {/* Here, so that the Tab key comes to it next. */}
        <AddressLookupList
          addressQuery={values.address1 === typedStreet ? typedStreet : ''}
          otherLines={[values.address2, values.city, values.state, values.postalCode].join('\n')}
          hide={lookup.hideAddressLookup}
          layout={lookup.addressFieldLayout}
          onAddressSelect={({ state, postalCode, ...address }) => {
            // Better no state than a wrong one. Without the list, nobody could choose it anew.
            const isKnownState = states.length === 0 || states.some(({ value }) => value === state);
            change({ ...address, state: isKnownState ? state : '', postalCode: toZip5(postalCode) });
            setTypedStreet('');
            scrollToStreet();
          }}
          onShowResults={scrollToStreet}
          onLayout={({ layout }) => setLookupLayout(layout.height > 0 ? layout : undefined)}
          onFocus={() => lookup.onFocusAddress(true)}
          onBlur={() => lookup.onBlurAddress(true)}
        />
      </Fragment>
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
      {(isCramped ? fields.flat() : fields).map((entry) =>
        Array.isArray(entry) ? (
          <View key="row" style={styles.row}>
            {entry.map(renderField)}
          </View>
        ) : (
          renderField(entry)
        ),
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  form: { gap: 16 },
  row: { flexDirection: 'row', gap: 16 },
  half: { flex: 1 },
  chooser: { height: 56 },
});
