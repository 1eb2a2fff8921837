/** Whether the named field has an error, or without a name, whether any field has one. */
export const hasErrors = (errors: object, name?: string) =>
  name === undefined ? Object.keys(errors).length > 0 : name in errors;

/** Whether the named field has a value, or without a name, whether any field has one. */
export const hasValues = (values: Record<string, string>, name?: string) =>
  name === undefined ? Object.values(values).some((value) => value !== '') : values[name] !== '';
