/*
 * Provides the editors for the name, phone number and email, which share one generic form. Each
 * editor reads its current values from the store and chooses the mode and field group.
 * `EditFields` builds the inputs and returns the values on submit, which the editor wraps as
 * `info` for its parent. Saving is left to that parent.
 */
import { StyleSheet, View } from 'react-native';
import { ContactField } from '@/components/kv-mobile-components/form-fields/ContactField';
import { FORMGROUPTYPES, type FormGroupType } from '@/components/kv-mobile-components/form-fields/formFields';
import { Subtitle } from '@/components/kv-mobile-components/typography';
import { customerInfoSelector } from '@/core/session/userSlice';
import { useAppSelector } from '@/core/store/hooks';
import { type Mode, Modes } from '../../state/modes';
import { UpdateButton } from './UpdateButton';
import { type EditorProps, useProfileForm } from './useProfileForm';

interface EditFieldsProps<Name extends string> {
  mode: Mode;
  formGroup: FormGroupType;
  /**
   * The keys must match the field names of `formGroup`, because a field looks up its value by its
   * name. The cast to `Name` hides a mismatch from the compiler.
   */
  initialValues: Record<Name, string>;
  /** Shown above the fields. */
  notice?: string;
  /**
   * Gets the bare values. The editors below add the `info` key that their parent expects.
   */
  onSavedButtonClick: (values: Record<Name, string>) => void;
}

/**
 * `options` carries the mode, field group and initial values to the hook unchanged. Spaces at the
 * start are removed on every change, but others stay, so that a name like "Mary Ann" can be typed.
 */
function EditFields<Name extends string>({ notice, onSavedButtonClick, ...options }: EditFieldsProps<Name>) {
  const form = useProfileForm(options);
  // The fields come in groups. A flat list gives each field its neighbour: with two names,
  // submitting the first focuses the second, and after the last, `fields[index + 1]` is undefined
  // and no focus moves.
  const fields = form.fields.flat();

  function submit() {
    form.blurAllFields();
    onSavedButtonClick(form.values);
  }

  return (
    <View style={styles.form}>
      {!!notice && (
        <Subtitle size={3} style={styles.notice}>
          {notice}
        </Subtitle>
      )}
      {fields.map((field, index) => (
        <ContactField
          key={field.name}
          field={field}
          value={form.values[field.name as Name]}
          errorMessage={form.errors[field.name]}
          isLast={index === fields.length - 1}
          onChangeText={(text) => form.change({ [field.name]: text.trimStart() } as Record<Name, string>)}
          onBlur={() => form.validateField(field)}
          onSubmitEditing={() => fields[index + 1]?.ref.current?.focus()}
        />
      ))}
      <UpdateButton isEnabled={form.isComplete} onPress={submit} />
    </View>
  );
}

/**
 * A missing name starts as an empty text, since the form needs a string for every key.
 */
export function EditFullName({ onSavedButtonClick }: EditorProps) {
  const { firstName, lastName } = useAppSelector(customerInfoSelector);
  return (
    <EditFields
      mode={Modes.EDIT_NAME_MODE}
      formGroup={FORMGROUPTYPES.NAMEFIELDS}
      initialValues={{ firstName: firstName ?? '', lastName: lastName ?? '' }}
      onSavedButtonClick={(info) => onSavedButtonClick({ info })}
    />
  );
}

/**
 * The one editor here with a notice, which tells the customer who may get the number before it is
 * saved.
 */
export function EditPhoneNumber({ onSavedButtonClick }: EditorProps) {
  const { phoneNumber } = useAppSelector(customerInfoSelector);
  return (
    <EditFields
      mode={Modes.EDIT_PHONE_NUMBER_MODE}
      formGroup={FORMGROUPTYPES.PHONEFIELDS}
      initialValues={{ phoneNumber: phoneNumber ?? '' }}
      notice="Kestrova may share your phone number with our local delivery partners. In some cases, you may be contacted by the delivery driver for any special drop-off instruction."
      onSavedButtonClick={(info) => onSavedButtonClick({ info })}
    />
  );
}

export function EditEmail({ onSavedButtonClick }: EditorProps) {
  const { email } = useAppSelector(customerInfoSelector);
  return (
    <EditFields
      mode={Modes.EDIT_EMAIL_MODE}
      formGroup={FORMGROUPTYPES.EMAILFIELDS}
      initialValues={{ email: email ?? '' }}
      onSavedButtonClick={(info) => onSavedButtonClick({ info })}
    />
  );
}

const styles = StyleSheet.create({ form: { gap: 16 }, notice: { fontWeight: '400' } });
