/*
 * Defines the fields of the contact, address and password forms and gathers them in named groups.
 * A form gets its group from `getFormFields`, where an inner array stands for fields in one row,
 * and can check a value with the field's `validation`. The definitions hold no values or errors;
 * these belong to the form, under the field's `name`.
 */
import type { KeyboardTypeOptions, TextInputProps } from 'react-native';
import { addressLines } from '@/platform/autofill';
import { PHONE_MASK } from '../text-field/applyMask';
import { getValidationMessage, isCity, isContactEmail, validateName } from '../utilities/validators';

export interface FormFieldDefinition {
  label: string;
  /** The field's key in the values and errors of its form. */
  name: string;
  testId: string;
  accessibilityLabel: string;
  /** The message applies only if `isValid` is false. A field without a validation is optional. */
  validation?: (value?: string) => { isValid: boolean; message: string };
  keyboardType?: KeyboardTypeOptions;
  maxLength?: number;
  /**
   * The mask's own characters count toward `maxLength`, which is why `phoneNumber` takes its limit
   * from the length of the mask.
   */
  mask?: string;
  autoComplete?: TextInputProps['autoComplete'];
}

/** A field, or several fields side by side. */
type FormFieldEntry = FormFieldDefinition | readonly FormFieldDefinition[];

/**
 * Builds a validation from a test and two messages. A missing value is treated as an empty one.
 * For the ZIP code, "6810" fails because it has four characters, and no value at all fails with
 * "ZIP Code is required".
 */
const check =
  (isValid: (value: string) => boolean, invalid: string, required: string) =>
  (value = '') => ({ isValid: isValid(value), message: getValidationMessage(value, invalid, required) });

/**
 * The tests expect `validateName` to accept "Mary Ann-Lee" and to refuse "Ann2" and a name of 41
 * letters.
 */
const firstName: FormFieldDefinition = {
  label: 'First Name',
  name: 'firstName',
  testId: 'firstNameFloatingLabelTextField',
  accessibilityLabel: 'First Name',
  keyboardType: 'default',
  autoComplete: 'given-name',
  validation: check(validateName, 'Please enter a valid First Name', 'First Name is required'),
};

const lastName: FormFieldDefinition = {
  label: 'Last Name',
  name: 'lastName',
  testId: 'lastNameFloatingLabelTextField',
  accessibilityLabel: 'Last Name',
  keyboardType: 'default',
  autoComplete: 'family-name',
  validation: check(validateName, 'Please enter a valid Last Name', 'Last Name is required'),
};

/**
 * The value includes the characters of the mask, so they are removed before the count: "(402)
 * 555-0142" leaves ten characters and passes, while "(402) 555-014" leaves nine and fails.
 */
const phoneNumber: FormFieldDefinition = {
  label: 'Phone',
  name: 'phoneNumber',
  testId: 'phoneFloatingLabelTextField',
  accessibilityLabel: 'Phone Number',
  keyboardType: 'numeric',
  autoComplete: 'tel-national',
  maxLength: PHONE_MASK.length,
  mask: PHONE_MASK,
  validation: check(
    (value) => value.replace(/[() -]/g, '').length === 10,
    'Phone Number must be ten digits',
    'Phone Number is required',
  ),
};

const email: FormFieldDefinition = {
  label: 'Email',
  name: 'email',
  testId: 'emailFloatingLabelTextField',
  accessibilityLabel: 'Email',
  keyboardType: 'email-address',
  autoComplete: 'email',
  validation: check(isContactEmail, 'Please enter a valid Email address.', 'Email is required'),
};

/**
 * Two characters are enough, so "12" passes and "1" doesn't.
 */
const address1: FormFieldDefinition = {
  label: 'Address 1',
  name: 'address1',
  testId: 'address1FloatingLabelTextField',
  accessibilityLabel: 'Address 1',
  keyboardType: 'default',
  autoComplete: addressLines.street,
  validation: check((value) => value.length > 1, 'Please enter a valid address.', 'Address 1 is required'),
};

/**
 * Optional, as it has no validation; `ContactField` therefore shows no required mark.
 */
const address2: FormFieldDefinition = {
  label: 'Address - Apt, Suite, Floor',
  name: 'address2',
  testId: 'address2FloatingLabelTextField',
  accessibilityLabel: 'Address 2 Apartment, Suite, Floor or Box number',
  keyboardType: 'default',
  autoComplete: addressLines.extra,
};

const city: FormFieldDefinition = {
  label: 'City',
  name: 'city',
  testId: 'cityFloatingLabelTextField',
  accessibilityLabel: 'City',
  keyboardType: 'default',
  autoComplete: addressLines.city,
  validation: check(isCity, 'Please enter a valid city name.', 'City is required'),
};

/**
 * The check looks at the length alone: "NE" passes and "N" doesn't.
 */
const state: FormFieldDefinition = {
  label: 'State',
  name: 'state',
  testId: 'StatePicker',
  accessibilityLabel: 'State Picker',
  validation: check((value) => value.length >= 2, 'Invalid state name.', 'State is required'),
};

/**
 * `maxLength` stops longer input, but the check still has to refuse shorter values, and "00000" in
 * spite of its five characters.
 */
const postalCode: FormFieldDefinition = {
  label: 'ZIP Code',
  name: 'postalCode',
  testId: 'zipCodeFloatingLabelTextField',
  accessibilityLabel: 'Zip Code',
  keyboardType: 'numeric',
  autoComplete: 'postal-code',
  maxLength: 5,
  validation: check(
    (value) => value.length === 5 && value !== '00000',
    'Please enter a valid ZIP Code',
    'ZIP Code is required',
  ),
};

/**
 * Without a validation, this definition sets no rule for the password and doesn't compare it with
 * the repeated one.
 */
const password: FormFieldDefinition = {
  label: 'New Password',
  name: 'password',
  testId: 'passwordFloatingLabelTextField',
  accessibilityLabel: 'Password',
  keyboardType: 'default',
};

/**
 * Needs a `name` of its own, or both passwords would share one key in the form's values and
 * errors.
 */
const repeatedPassword: FormFieldDefinition = {
  ...password,
  label: 'Confirm New Password',
  name: 'repeatedPassword',
  testId: 'repeatedPasswordFloatingLabelTextField',
};

const nameFields = [firstName, lastName];
/**
 * The inner array puts state and ZIP code side by side. Code that walks through the entries must
 * handle both shapes or call `flat` first.
 */
const addressFields = [address1, address2, city, [state, postalCode]];

/**
 * Groups share definitions: `email` in CARTBASICFIELDS and in EMAILFIELDS is the same object, so a
 * change to it affects both. `satisfies` checks the entries but keeps the exact keys, which the
 * types below are built on.
 */
const groups = {
  CARTBASICFIELDS: [...nameFields, phoneNumber, email, ...addressFields],
  NAMEFIELDS: nameFields,
  EMAILFIELDS: [email],
  PHONEFIELDS: [phoneNumber],
  ADDRESSFIELDS: addressFields,
  PASSWORDFIELDS: [password, repeatedPassword],
} satisfies Record<string, readonly FormFieldEntry[]>;

/**
 * Each name equals its key. The `satisfies` clause requires an entry for every group, so a group
 * added above but not here fails the type check, as does a misspelled value.
 */
export const FORMGROUPTYPES = {
  CARTBASICFIELDS: 'CARTBASICFIELDS',
  NAMEFIELDS: 'NAMEFIELDS',
  EMAILFIELDS: 'EMAILFIELDS',
  PHONEFIELDS: 'PHONEFIELDS',
  ADDRESSFIELDS: 'ADDRESSFIELDS',
  PASSWORDFIELDS: 'PASSWORDFIELDS',
} as const satisfies { [Group in keyof typeof groups]: Group };

/**
 * `getFormFields` accepts any string all the same and returns an empty list for a name that isn't
 * a group. `Object.hasOwn` keeps inherited names such as "toString" from passing as groups.
 */
export type FormGroupType = keyof typeof FORMGROUPTYPES;

/** The text fields of a form group. All forms share these objects, so they must not be changed. */
export const getFormFields = (group: string): readonly FormFieldEntry[] =>
  Object.hasOwn(groups, group) ? groups[group as FormGroupType] : [];
