import { StyleSheet, View } from 'react-native';
import { ContactField } from '@/components/kv-mobile-components/form-fields/ContactField';
import type { FormGroupType } from '@/components/kv-mobile-components/form-fields/formFields';
import { Subtitle } from '@/components/kv-mobile-components/typography';
import type { Mode } from '../../state/modes';
import { UpdateButton } from './UpdateButton';
import { useProfileForm } from './useProfileForm';

interface EditFieldsProps<Name extends string> {
  mode: Mode;
  formGroup: FormGroupType;
  initialValues: Record<Name, string>;
  /** Stands above the fields. */
  notice?: string;
  onSavedButtonClick: (values: Record<Name, string>) => void;
}

/** The editor for a name, a phone number or an e-mail address. */
export function EditFields<Name extends string>({
  notice,
  onSavedButtonClick,
  ...options
}: EditFieldsProps<Name>) {
  const form = useProfileForm(options);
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

const styles = StyleSheet.create({ form: { gap: 16 }, notice: { fontWeight: '400' } });
