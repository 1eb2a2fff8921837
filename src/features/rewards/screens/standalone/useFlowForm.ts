import { type DefaultValues, useWatch } from 'react-hook-form';
import type { z } from 'zod';
import { useSchemaForm } from '@/features/sign-in/components/useSchemaForm';
import { hasErrors } from '../../state/formChecks';

/** A form of which every field is required. */
export function useFlowForm<Values extends Record<string, string>>(
  schema: z.ZodType<Values, Values>,
  defaultValues: DefaultValues<Values>,
) {
  const form = useSchemaForm(schema, defaultValues);
  const { errors } = form.formState;
  const values = useWatch({ control: form.control });
  /** Whether it can be sent, as far as is known by now. */
  const isComplete = Object.values(values).every(Boolean) && !hasErrors(errors);
  return { form, isComplete };
}
