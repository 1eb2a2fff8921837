/** Whether a field, or without a name any of them, has a message. */
export const hasErrors = (errors: object, name?: string) =>
  name === undefined ? Object.keys(errors).length > 0 : name in errors;

/** Whether a field, or without a name any of them, is filled. */
export const hasValues = (values: Record<string, string>, name?: string) =>
  name === undefined ? Object.values(values).some((value) => value !== '') : values[name] !== '';
