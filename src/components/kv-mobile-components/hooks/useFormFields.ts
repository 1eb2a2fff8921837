import { createRef, type RefObject, useMemo } from 'react';
import type { TextInput } from 'react-native';
import { type FormFieldDefinition, getFormFields } from '../form-fields/formFields';

type FocusHandle = Pick<TextInput, 'focus' | 'blur'>;
export type FormField = FormFieldDefinition & { ref: RefObject<FocusHandle | null> };

const addRef = (field: FormFieldDefinition): FormField => ({ ...field, ref: createRef<FocusHandle>() });

/** The fields of a form, each with its own ref for moving the focus. Rows of fields stay rows. */
export const useFormFields = ({ formGroup }: { formGroup: string }): (FormField | FormField[])[] =>
  useMemo(
    () => getFormFields(formGroup).map((entry) => ('name' in entry ? addRef(entry) : entry.map(addRef))),
    [formGroup],
  );
