import { sanitizePhoneNumber, toPhoneDigits } from '@/core/formatters';

export const PHONE_MASK = '(999) 999-9999';
export const DATE_MASK = '99/99';

/** A mask has a 9 for each digit: "(999) 999-9999" for a phone number, "99999" for a ZIP code. */
const isPhone = (mask: string) => mask.includes('(');

function readDigits(text: string, mask: string): string {
  // Autofilled and pasted phone numbers often begin with the country code.
  if (isPhone(mask)) return toPhoneDigits(text.replace(/^\s*\+1/, ''));
  if (mask !== DATE_MASK) return sanitizePhoneNumber(text);
  // A saved card may be filled in with a year of four digits, such as "09/2031".
  const digits = sanitizePhoneNumber(text.replace(/(\/\s*)20(?=\d\d\s*$)/, '$1'));
  // A month can't begin with a digit above 1, so a 0 is added.
  return digits.charAt(0) > '1' ? `0${digits}` : digits;
}

function fill(mask: string, digits: string): string {
  let used = 0;
  let masked = '';
  for (const character of mask) {
    if (used === digits.length) break;
    masked += character === '9' ? digits[used++] : character;
  }
  return masked;
}

export const applyMask = (text: string, mask: string) => fill(mask, readDigits(text, mask));

function findEndOfDigit(text: string, count: number): number {
  let end = 0;
  for (let found = 0; found < count; end++) if (/\d/.test(text[end]!)) found++;
  return end;
}

/**
 * Formats an edited text and returns the new cursor position. If there are too many digits, the ones just typed are
 * dropped and those after the cursor stay.
 */
export function editMasked(typed: string, cursor: number, mask: string) {
  const maxDigits = mask.replace(/[^9]/g, '').length;
  const digitsAfterCursor = sanitizePhoneNumber(typed.slice(cursor)).slice(0, maxDigits);
  const digits = readDigits(typed, mask);
  const keptDigits =
    digits.length > maxDigits
      ? digits.slice(0, maxDigits - digitsAfterCursor.length) + digitsAfterCursor
      : digits;
  const text = fill(mask, keptDigits);
  return {
    text,
    cursor: findEndOfDigit(text, Math.max(0, keptDigits.length - digitsAfterCursor.length)),
    /** Extra digits that were typed at the end. */
    rest: digitsAfterCursor ? '' : digits.slice(maxDigits),
  };
}
