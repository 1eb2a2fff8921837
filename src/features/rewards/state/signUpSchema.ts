/*
 * Validates the sign-up form and supplies its error texts. Both names follow the same shared rule
 * and differ only in the message for an empty field. In each field the check for an empty value
 * comes first, so its "required" message precedes the one about the format.
 */
import { z } from 'zod';
import { nameErrorMessages, nameRule, phoneNumberRule } from './fieldRules';

export const errorMessages = {
  nameErrorMessages: { nameMinCharacters: 'Invalid name', ...nameErrorMessages },
  validZipCode: 'Enter a valid Zip code.',
  validPhoneNumber: 'Please enter your ten-digit phone number.',
};

const { nameMinCharacters } = errorMessages.nameErrorMessages;

/** The details that a customer gives to join the rewards programme. */
export const SignUpSchema = z.object({
  firstName: nameRule('First name is required.', nameMinCharacters),
  lastName: nameRule('Last name is required.', nameMinCharacters),
  zipCode: z
    .string()
    .min(1, 'Zip Code is required.')
    .regex(/^\d{5}$/, errorMessages.validZipCode),
  phoneNumber: phoneNumberRule('Phone number is required.', errorMessages.validPhoneNumber),
});

/**
 * Derived from the schema, so a field added there also appears in this type.
 */
export type SignUpFormValues = z.infer<typeof SignUpSchema>;
