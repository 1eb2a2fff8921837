import type { UseFormReturn } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { Title } from '@/components/kv-mobile-components/typography';
import { FormTextField } from '../../components/forms/FormTextField';
import type { ServiceValues } from './serviceForm';

const groups: { title: string; fields: { name: keyof ServiceValues; label: string; isCost?: boolean }[] }[] =
  [
    {
      title: 'Part',
      fields: [
        { name: 'brand', label: 'Brand' },
        { name: 'partProvider', label: 'Part Provider' },
        { name: 'partCost', label: 'Part Cost', isCost: true },
        { name: 'partNumber', label: 'Part Number' },
      ],
    },
    {
      title: 'Labor',
      fields: [
        { name: 'laborProvider', label: 'Labor Provider' },
        { name: 'laborCost', label: 'Labor Cost', isCost: true },
      ],
    },
    {
      title: 'Other',
      fields: [
        { name: 'otherItem', label: 'Other Item' },
        { name: 'otherCost', label: 'Other Cost', isCost: true },
      ],
    },
  ];

export const additionalFields = groups.flatMap(({ fields }) => fields.map(({ name }) => name));

/** The optional fields of a service, such as costs and providers. */
export const AdditionalDetails = ({ form }: { form: UseFormReturn<ServiceValues> }) =>
  groups.map(({ title, fields }) => (
    <View key={title} style={styles.group}>
      <Title size={4} role="heading">
        {title}
      </Title>
      {fields.map(({ name, label, isCost }) => (
        <FormTextField
          key={name}
          form={form}
          name={name}
          label={label}
          keyboardType={isCost ? 'decimal-pad' : undefined}
        />
      ))}
    </View>
  ));

const styles = StyleSheet.create({ group: { gap: 16, marginTop: 8, marginBottom: 16 } });
