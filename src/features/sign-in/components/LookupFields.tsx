import type { UseFormReturn } from 'react-hook-form';
import { Text } from '@/design-system';
import type { LookUpMyIDFormValues } from '@/features/rewards/state/lookUpMyIDSchema';
import { FormField } from './FormField';
import { PersonField } from './PersonField';

interface LookupFieldsProps {
  form: UseFormReturn<LookUpMyIDFormValues>;
  /** Also called when the customer submits from the keyboard. */
  onSubmit: () => void;
}

/** The fields to find a rewards account without its id. */
export const LookupFields = ({ form, onSubmit }: LookupFieldsProps) => (
  <>
    <PersonField form={form} name="lastName" next="phoneNumber" showsCheckmark />
    <PersonField form={form} name="phoneNumber" next="zipMail" showsCheckmark />
    <Text weight="bold">Please either provide your ZIP code or email address</Text>
    <FormField
      form={form}
      name="zipMail"
      label="ZIP Code or Email Address"
      testID="zip-mail-text-field"
      type="email"
      showsCheckmark
      inputAttributes={{
        autoCapitalize: 'none',
        autoCorrect: false,
        returnKeyType: 'search',
        onSubmitEditing: onSubmit,
      }}
    />
  </>
);
