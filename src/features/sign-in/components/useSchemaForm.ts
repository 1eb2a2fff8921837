import { zodResolver } from '@hookform/resolvers/zod';
import { type DefaultValues, type FieldValues, useForm } from 'react-hook-form';
import type { z } from 'zod';

/** Validates the form on every change. `FormField` decides when to show the errors. */
export const useSchemaForm = <Values extends FieldValues>(
  schema: z.ZodType<Values, Values>,
  defaultValues: DefaultValues<Values>,
) => useForm<Values, unknown, Values>({ resolver: zodResolver(schema), mode: 'all', defaultValues });
