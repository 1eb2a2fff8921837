/**
 * Breaks `no-explicit-any` with the type of the parameter.
 */
export const keep = (value: any) => value;
