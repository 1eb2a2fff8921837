/*
 * Validates the search form for a rewards account and supplies its error texts. The name and phone
 * rules are shared with the sign-up form, while the combined ZIP code or email field is checked
 * here. That field is trimmed first, so the later checks and the parsed result see the text
 * without outer spaces.
 */
import { z } from 'zod';
import { EMAIL } from '@/components/kv-mobile-components/utilities/validators';
import { nameErrorMessages, nameRule, phoneNumberRule } from './fieldRules';

export const errorMessages = {
  nameErrorMessages: { nameMinCharacters: 'Invalid last name', ...nameErrorMessages },
  lastNameRequired: 'Last name is required.',
  emailOrZipCodeRequired: 'Email or ZIP code is required.',
  phoneNumberRequired: 'Phone number is required.',
  validZipCodeOrEmail: 'Please enter the 5-digit ZIP code or email address on your account.',
  validPhoneNumber: 'Please enter your ten-digit phone number.',
};

/**
 * "68102" passes as five digits. "6810" fails that test and then has to match the email pattern.
 */
const isZipCodeOrEmail = (text: string) => /^\d{5}$/.test(text) || EMAIL.test(text);

/** The form that finds a rewards account by the details that the customer gave when joining. */
export const LookUpMyIDSchema = z.object({
  lastName: nameRule(errorMessages.lastNameRequired, errorMessages.nameErrorMessages.nameMinCharacters),
  phoneNumber: phoneNumberRule(errorMessages.phoneNumberRequired, errorMessages.validPhoneNumber),
  zipMail: z
    .string()
    .trim()
    .min(1, errorMessages.emailOrZipCodeRequired)
    .refine(isZipCodeOrEmail, errorMessages.validZipCodeOrEmail),
});

export type LookUpMyIDFormValues = z.infer<typeof LookUpMyIDSchema>;
