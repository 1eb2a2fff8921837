import type { UseFormReturn } from 'react-hook-form';
import { Text } from '@/design-system';
import type { LookUpMyIDFormValues } from '@/features/rewards/state/lookUpMyIDSchema';
import { FormField } from './FormField';
import { PersonField } from './PersonField';

interface LookupFieldsProps {
  form: UseFormReturn<LookUpMyIDFormValues>;
  /** Also called by the keyboard's own button. */
  onSubmit: () => void;
}

/** What a rewards account is found by, for somebody who doesn't know its id. */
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
