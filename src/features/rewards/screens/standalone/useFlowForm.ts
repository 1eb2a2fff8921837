import { zodResolver } from '@hookform/resolvers/zod';
import { type DefaultValues, useForm, useWatch } from 'react-hook-form';
import type { z } from 'zod';
import { hasErrors } from '../../state/formChecks';

/** A form of which every field is required. */
export function useFlowForm<Values extends Record<string, string>>(
  schema: z.ZodType<Values, Values>,
  defaultValues: DefaultValues<Values>,
) {
  const {
    control,
    handleSubmit,
    formState: { errors },
    setFocus,
  } = useForm<Values, unknown, Values>({
    resolver: zodResolver(schema),
    mode: 'all',
    defaultValues,
  });
  const values = useWatch({ control });
  return {
    control,
    setFocus,
    handleSubmit,
    /** Whether it can be sent, as far as is known by now. */
    isComplete: Object.values(values).every(Boolean) && !hasErrors(errors),
  };
}
