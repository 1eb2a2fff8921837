import { sanitizePhoneNumber, toPhoneDigits } from '@/core/formatters';

export const PHONE_MASK = '(999) 999-9999';
/** Month and year. */
export const DATE_MASK = '99/99';

/** A mask has a 9 for each digit: "(999) 999-9999" takes a phone number, "99999" a ZIP code. */
const isPhone = (mask: string) => mask.includes('(');

function readDigits(text: string, mask: string): string {
  // A phone that fills in a number by itself writes the country code before it, and so do many who paste one.
  if (isPhone(mask)) return toPhoneDigits(text.replace(/^\s*\+1/, ''));
  if (mask !== DATE_MASK) return sanitizePhoneNumber(text);
  // A saved card may come with its whole year, such as "09/2031".
  const digits = sanitizePhoneNumber(text.replace(/(\/\s*)20(?=\d\d\s*$)/, '$1'));
  // No month begins with a digit above 1.
  return digits.charAt(0) > '1' ? `0${digits}` : digits;
}

function fill(mask: string, digits: string): string {
  let used = 0;
  let masked = '';
  for (const place of mask) {
    if (used === digits.length) break;
    masked += place === '9' ? digits[used++] : place;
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
 * What a masked field makes of an edit that has left the cursor at this place. Digits that find no room are refused where
 * they were put in: those behind the cursor stay.
 */
export function editMasked(typed: string, cursor: number, mask: string) {
  const places = mask.replace(/[^9]/g, '').length;
  const behind = sanitizePhoneNumber(typed.slice(cursor)).slice(0, places);
  const digits = readDigits(typed, mask);
  const kept = digits.length > places ? digits.slice(0, places - behind.length) + behind : digits;
  const text = fill(mask, kept);
  return {
    text,
    cursor: findEndOfDigit(text, Math.max(0, kept.length - behind.length)),
    /** What was typed on at the end. */
    rest: behind ? '' : digits.slice(places),
  };
}
