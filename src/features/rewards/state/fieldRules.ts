import { z } from 'zod';
import { applyMask, PHONE_MASK } from '@/components/kv-mobile-components/text-field/applyMask';

export const nameErrorMessages = {
  nameMaxCharacters: 'You have reached the max character limit.',
  containsAllowedCharacters: 'Only dashes, apostrophes, and tildes are allowed in names.',
  containsSpaces: 'Only one space is allowed in this name.',
};

/** Keyboards of phones curl the apostrophe, and put a blank after a name that they complete. */
export const cleanName = (name: string) => name.replace(/[‘’]/g, "'").trim();

/** A name as the rewards programme takes it. The first message that applies is shown. */
export const nameRule = (required: string, tooShort: string) =>
  z
    .string()
    .overwrite(cleanName)
    .min(1, required)
    .min(2, tooShort)
    .max(30, nameErrorMessages.nameMaxCharacters)
    .regex(/^[a-zA-Z-'~ ]+$/, nameErrorMessages.containsAllowedCharacters)
    .regex(/^[^ ]* ?[^ ]*$/, nameErrorMessages.containsSpaces);

/** A phone number as `phoneNumberMask` writes it. */
export const phoneNumberRule = (required: string, invalid: string) =>
  z
    .string()
    .min(1, required)
    .regex(/^\(\d{3}\) \d{3}-\d{4}$/, invalid);

/** "(402) 555-0163", as far as the digits reach. */
export const phoneNumberMask = (text?: string | null) => applyMask(text ?? '', PHONE_MASK);
