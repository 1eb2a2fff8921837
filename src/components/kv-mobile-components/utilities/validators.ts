/** The e-mail pattern of sign-in and rewards. */
export const EMAIL =
  /^(([^<>()[\]\\.,;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*)|(".+"))@((\[[0-9]{1,3}\.[0-9]{1,3}\.[0-9]{1,3}\.[0-9]{1,3}\])|(([a-zA-Z\-0-9]+\.)+[a-zA-Z]{2,}))$/;
export const USERNAME = /^(([^<>()[\]\\.,;:\s"]+(\.[^<>()[\]\\.,;:\s@"]+)*)|(".+"))$/;

const CITY = /^[-.‘’', a-zA-Z]+$/;
const FULL_NAME = /^(?=.{1,40}$)[a-zÀ-ÿ]+[- '`‘’]?[a-zÀ-ÿ]*[- '`‘’]?[a-zÀ-ÿ]*$/i;
const NAME_CHARACTERS = /^[a-zA-Z '-]*$/;

/**
 * Checks only the beginning of the text. Repeated groups in the pattern must not overlap: backtracking over a long
 * pasted number would freeze the app.
 */
export const isEmail = (text: string) => /^[\w\-.]+@[\w-][\w\-.]*\.[\w\-.]+/.test(text);
/** Also accepts all addresses that are valid for signing up, such as those with a plus sign. */
export const isContactEmail = (text: string) => isEmail(text) || EMAIL.test(text.trim());
export const isCity = (text: string) => CITY.test(text) && text.length > 2;
export const isName = (text = '') => /^[a-zA-Z]{2,25}$/.test(text);
/** Accepts accents and up to two hyphens, blanks or apostrophes. */
export const validateName = (text = '') => FULL_NAME.test(text);
export const isOnlyNumber = (text = '') => /^[0-9]+$/.test(text);

// These return the error message, or undefined for a valid text.
export const emailValidation = (text = '') =>
  isContactEmail(text) ? '' : 'Please enter a valid email address';
export const nameValidation = (text?: string) => (isName(text) ? '' : 'Please enter a valid name');
export const lastNameValidation = (text = '') =>
  isName(text.trim()) ? '' : 'Please enter a valid last name';
export const titleValidation = (text = '') => (text && text.length <= 50 ? '' : 'Please enter a valid title');
export const descriptionValidation = (text: string) =>
  text.length < 5 ? 'Please enter a valid description' : '';
export const phoneNumberValidation = (text = '') =>
  text.replace(/[() -]/g, '').length === 10 ? '' : 'Phone number must be ten digits';
export const zipCodeValidation = (text = '') => (text.length === 5 ? '' : 'ZIP code must be five digits');

/** Returns the message for an invalid value, or the one for a missing value if it is empty. */
export const getValidationMessage = (value: unknown, message: string, requiredMessage?: string) =>
  value ? message : requiredMessage || 'This field is required.';

const hasAtMostWords = (text: string, words: number) =>
  NAME_CHARACTERS.test(text) && text.split(' ').length <= words;

const fieldTests = {
  firstName: (text: string) => hasAtMostWords(text, 2),
  lastName: (text: string) => hasAtMostWords(text, 4),
  zipCode: (text: string) => /^\d/.test(text),
  email: (text: string) => /^[a-zA-Z0-9.\-_@]*$/.test(text),
  city: (text: string) => CITY.test(text),
};

/** Whether a partly typed text is allowed in the field. */
export const validateFormField = (kind: keyof typeof fieldTests, value = '') => fieldTests[kind](value);
