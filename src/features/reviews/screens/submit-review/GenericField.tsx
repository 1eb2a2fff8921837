import { StyleSheet, View } from 'react-native';
import { KVPicker } from '@/components/kv-mobile-components/pickers/KVPicker';
import FloatingLabelTextField from '@/components/kv-mobile-components/text-field/FloatingLabelTextField';
import { Body } from '@/components/kv-mobile-components/typography';
import { GenericFieldType, type ReviewFormField } from '../../state/reviewRecords';

interface GenericFieldProps {
  field: ReviewFormField;
  value: string;
  onChangeValue: (value: string) => void;
}

/** An additional question of the reviews service. */
export function GenericField({
  field: { type, id, label, options },
  value,
  onChangeValue,
}: GenericFieldProps) {
  switch (type) {
    case GenericFieldType.Select:
      return (
        <View testID={id} style={styles.field}>
          <Body bold numberOfLines={2} testID="generic-field-label">
            {label}
          </Body>
          <KVPicker.Chooser
            items={options}
            index={options.findIndex((option) => option.value === value)}
            unselectedText="Select"
            onDone={(index) => onChangeValue(options[index]!.value)}
            textFieldAccessibility={{ accessibilityLabel: label }}
            style={styles.select}
            valueStyle={styles.value}
          />
        </View>
      );
    case GenericFieldType.Text:
      return (
        <View style={styles.field}>
          <Body bold aria-hidden>
            {label}
          </Body>
          <FloatingLabelTextField
            accessibilityLabel={label}
            value={value}
            onChangeText={onChangeValue}
            testID={id}
          />
        </View>
      );
    case GenericFieldType.Boolean:
      return <View testID="to-be-implemented" />;
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  field: { gap: 8 },
  select: { height: 56 },
  value: { fontSize: 16, lineHeight: 20 },
});
