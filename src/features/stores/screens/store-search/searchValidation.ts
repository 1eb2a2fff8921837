const INVALID_CHARACTERS = /[!"#$%&'()*+/:;<=>?@[\\\]^{|}]/;

/** Returns the error for a typed place, or undefined. */
export function searchValidation(text: string): string | undefined {
  if (!text) return 'This is a required field';
  if (INVALID_CHARACTERS.test(text) || /^\s+$/.test(text)) return 'Please remove invalid characters';
  if (/\d/.test(text) && !/[a-z]/i.test(text) && !/^\d{5}$/.test(text)) return 'Zip code must be 5 digits';
  return undefined;
}
