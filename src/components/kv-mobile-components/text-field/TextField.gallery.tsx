/*
 * Supplies named samples of the text field: a form, hints and errors, accessories, and a masked
 * input inside the design system's own field. The samples hold their text in local state, because
 * the fields show the `value` they are given and report edits through a callback.
 */
import { type ComponentProps, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TextField } from '@/design-system';
import { colors } from '../colors/colors';
import { KVIconList } from '../icons/KVIconList';
import SharedIcon from '../icons/SharedIcon';
import { PHONE_MASK } from './applyMask';
import FloatingLabelTextField from './FloatingLabelTextField';
import { MaskedInput } from './MaskedInput';

type FieldProps = ComponentProps<typeof FloatingLabelTextField>;

/**
 * `value` is only the starting text here. The state takes over from then on, and its props come
 * last so that a sample can't replace them.
 */
const Field = ({ value: start = '', ...others }: FieldProps) => {
  const [value, setValue] = useState(start);
  return <FloatingLabelTextField {...others} value={value} onChangeText={setValue} />;
};

/**
 * Passes the design system's props on to `MaskedInput` and adds just the mask, so the formatted
 * text reaches `onValueChange` through the props of that field.
 */
const DesignSystemField = () => {
  const [value, setValue] = useState('(206) 555-0142');
  return (
    <TextField
      label="Phone Number"
      value={value}
      onValueChange={setValue}
      renderTextInput={(props) => <MaskedInput {...props} mask={PHONE_MASK} />}
    />
  );
};

/**
 * The notes need both heights: the box is otherwise 56 points high, and the input fills it. The
 * margin of 8 keeps the first line below the raised label.
 */
const styles = StyleSheet.create({
  form: { gap: 12 },
  notes: { height: 140 },
  notesInput: { height: 120, marginTop: 8 },
  accessory: { alignSelf: 'center', margin: 12 },
});
/**
 * An empty string means that the text is valid. This runs when editing ends, so an incomplete
 * number isn't reported during typing.
 */
const checkVin = (text: string) => (text.length === 17 ? '' : 'Please enter a valid VIN number');

/**
 * Some values are chosen to sit at an edge. "Midnight blue metal" has 19 characters, so one more
 * reaches the limit of 20 and shows the message. "License Plate " ends with a blank, which the
 * label removes before it adds the asterisk.
 */
export default {
  'a form': (
    <View style={styles.form}>
      <Field label="First Name" showRequiredMark value="Rosalind" />
      <Field label="Last Name" showRequiredMark />
      <Field label="Phone" mask="(999) 999-9999" type="phoneNumber" value="5550142" />
      <Field label="ZIP Code" type="numeric" maxLength={5} />
      <Field label="Password" type="password" value="correct horse" />
      <Field
        label="Notes"
        multiline
        textAlignVertical="top"
        textInputContainerStyle={styles.notes}
        textInputStyle={styles.notesInput}
      />
    </View>
  ),
  'hints and errors': (
    <View style={styles.form}>
      <Field
        label="VIN"
        helperText="Example: 4Y1SL65848Z411439"
        validation={checkVin}
        autoCapitalize="characters"
      />
      <Field
        label="Color"
        value="Midnight blue metal"
        maxLength={20}
        maxLengthMessage="Color must be 20 characters or less"
      />
      <Field label="Email" errorMessage="Please enter a valid Email address." value="rosalind@" />
      <Field label="License Plate " showRequiredMark errorMessage="License Plate is required" />
      <Field label="Address - Apartment, Suite, Floor, Building or the name of the Garage" />
    </View>
  ),
  "a mask in the design system's field": <DesignSystemField />,
  accessories: (
    <View style={styles.form}>
      <Field
        label="Search"
        leftAccesoryView={
          <SharedIcon
            icon={KVIconList.searchAndroid}
            size={24}
            color={colors.gray5}
            style={styles.accessory}
          />
        }
        rightAccesoryView={<SharedIcon icon={KVIconList.barcodeScan} size={24} color={colors.gray5} />}
      />
    </View>
  ),
};
