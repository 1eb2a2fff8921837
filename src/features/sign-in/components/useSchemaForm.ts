import { zodResolver } from '@hookform/resolvers/zod';
import { type DefaultValues, type FieldValues, useForm } from 'react-hook-form';
import type { z } from 'zod';

/** A form that knows at each moment what is wrong with it. `FormField` says so when the time has come. */
export const useSchemaForm = <Values extends FieldValues>(
  schema: z.ZodType<Values, Values>,
  defaultValues: DefaultValues<Values>,
) => useForm<Values, unknown, Values>({ resolver: zodResolver(schema), mode: 'all', defaultValues });
