import { z } from 'zod';
import { applyMask, PHONE_MASK } from '@/components/kv-mobile-components/text-field/applyMask';

export const nameErrorMessages = {
  nameMaxCharacters: 'You have reached the max character limit.',
  containsAllowedCharacters: 'Only dashes, apostrophes, and tildes are allowed in names.',
  containsSpaces: 'Only one space is allowed in this name.',
};

/** Phone keyboards insert curly apostrophes, and add a space after a name that they complete. */
export const normalizeName = (name: string) => name.replace(/[‘’]/g, "'").trim();

/** Validates a name by the rules of the rewards programme. The first error is the one that the form shows. */
export const nameRule = (required: string, tooShort: string) =>
  z
    .string()
    .overwrite(normalizeName)
    .min(1, required)
    .min(2, tooShort)
    .max(30, nameErrorMessages.nameMaxCharacters)
    .regex(/^[a-zA-Z-'~ ]+$/, nameErrorMessages.containsAllowedCharacters)
    .regex(/^[^ ]* ?[^ ]*$/, nameErrorMessages.containsSpaces);

/** Expects the format of `phoneNumberMask`. */
export const phoneNumberRule = (required: string, invalid: string) =>
  z
    .string()
    .min(1, required)
    .regex(/^\(\d{3}\) \d{3}-\d{4}$/, invalid);

/** Formats a phone number as "(402) 555-0163", or the first part of that while digits are missing. */
export const phoneNumberMask = (text?: string | null) => applyMask(text ?? '', PHONE_MASK);
