/*
 * Runs the validations of the required contact fields on good, bad and missing values.
 */
import { getFormFields } from './formFields';

/**
 * State and ZIP code lie in an inner array, which `flat` opens so that `find` can see them.
 */
const fields = getFormFields('CARTBASICFIELDS').flat();

test.each([
  [
    'firstName',
    ['Mary Ann-Lee', 'José'],
    ['Mary Ann Lee-Fox', 'A'.repeat(41), 'Ann2'],
    'First Name is required',
  ],
  ['phoneNumber', ['(402) 555-0142'], ['(402) 555-014'], 'Phone Number is required'],
  ['email', ['jo@shop.example'], ['jo@shop'], 'Email is required'],
  ['address1', ['12'], ['1'], 'Address 1 is required'],
  ['city', ['St. Paul'], ['LA', 'Area 51'], 'City is required'],
  ['state', ['NE'], ['N'], 'State is required'],
  ['postalCode', ['68102'], ['00000', '6810'], 'ZIP Code is required'],
])(
  'the field %s accepts valid values, and has a message for invalid and missing ones',
  (name, good, bad, required) => {
    const { validation } = fields.find((field) => field.name === name)!;
    // One comparison covers both lists: a refused good value would be missing from the result, and
    // an accepted bad one would be extra.
    expect([...good, ...bad].filter((value) => validation!(value).isValid)).toEqual(good);
    // The first bad value is never empty, so its message must differ from the one for a missing
    // value.
    expect(validation!(bad[0]).message).not.toBe(required);
    expect(validation!()).toEqual({ isValid: false, message: required });
  },
);
