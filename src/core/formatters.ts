import { dayjs } from '@/core/dayjs';

type Amount = number | string | null | undefined;

/**
 * Cuts the decimals after the cents and never rounds, so call `roundToCents` first for a calculated amount. The minus sign
 * is part of `dollars`.
 */
export function splitPrice(amount: Amount): { dollars: string; cents: string } | null {
  if (!amount && amount !== 0) return null;
  // A subtraction may leave 5.5e-17, which would be parsed as five dollars.
  const isNothing = typeof amount === 'number' && Math.abs(amount) < 0.01;
  const text = isNothing ? '0' : String(amount).replace(/[$,\s]/g, '');
  const [, sign, whole = '', decimals = ''] = /^([-+]?)(\d*)\.?(\d*)/.exec(text) ?? [];
  if (!whole && !decimals) return null;
  const cents = decimals.slice(0, 2).padEnd(2, '0');
  const isBelowZero = sign === '-' && /[1-9]/.test(whole + cents);
  return { dollars: (isBelowZero ? '-' : '') + Number(whole), cents };
}

/** "$12.30" or "-$12.30". */
export function formatPrice(amount: Amount, symbol = '$', showCents = true): string | null {
  const price = splitPrice(amount);
  if (!price) return null;
  const sign = price.dollars.startsWith('-') ? '-' : '';
  return sign + symbol + price.dollars.slice(sign.length) + (showCents ? `.${price.cents}` : '');
}

/** For calculated amounts: `formatPrice` would turn 7.999… into 7.99. */
export const roundToCents = (amount: number) => Math.round(amount * 100) / 100;

/** 1st, 2nd, 3rd, 11th. */
export function toOrdinal(count: number): string {
  const isTeen = Math.floor(count / 10) % 10 === 1;
  return count + ((!isTeen && ['', 'st', 'nd', 'rd'][count % 10]) || 'th');
}

/** For whole numbers. Leading zeros and other characters before the number don't change. */
export const applyThousandSeparator = (text: string) =>
  text.replace(/[1-9].*/s, (number) => number.replace(/\d(?=(\d{3})+(?!\d))/g, '$&,'));

export const formatPhoneNumber = (digits?: string | null) =>
  digits ? `(${digits.slice(0, 3)}) ${digits.slice(3, 6)}-${digits.slice(6)}` : '';

/** Blanks, dashes and parentheses are ignored. All parts are empty if there aren't ten digits. */
export function splitPhoneNumber(text?: string | null) {
  const digits = (text ?? '').replace(/[() -]/g, '');
  if (digits.length !== 10) return { phoneAreaCode: '', phonePrefix: '', phoneSuffix: '' };
  return {
    phoneAreaCode: digits.slice(0, 3),
    phonePrefix: digits.slice(3, 6),
    phoneSuffix: digits.slice(6),
  };
}

/** Formats ten plain digits. Any other text stays as it is. */
export function formattedPhoneNumber(text?: string | null): string {
  const isBare = text?.length === 10 && splitPhoneNumber(text).phoneSuffix;
  return isBare ? formatPhoneNumber(text) : (text ?? '');
}

const toWesternDigit = (digit: string) => String(digit.charCodeAt(0) % 16);

export const sanitizePhoneNumber = (text: string) =>
  // Arabic and Persian keyboards type other digits.
  text.replace(/[٠-٩۰-۹]/g, toWesternDigit).replace(/[^0-9]/g, '');

/** The ten digits without the country code, which a wallet or another phone may have added. */
export const toPhoneDigits = (text?: string | null) =>
  sanitizePhoneNumber(text ?? '').replace(/^1(?=\d{10}$)/, '');

/** "98101" from "98101-1234". Forms and orders accept only five digits. */
export const toZip5 = (text?: string | null) => (text ?? '').replace(/\D/g, '').slice(0, 5);

export function formatTransactionDate(pattern: string, text?: string | null): string | null {
  if (!text) return null;
  const date = dayjs(text, pattern);
  return date.isValid() ? date.format('MM/DD/YYYY') : null;
}

export const kebabCase = (text?: string | null) => text?.toLowerCase().replaceAll(' ', '-') ?? '';

/** "Council Bluffs" from "COUNCIL BLUFFS". */
export const toTitleCase = (text: string) =>
  text.replace(/\w\S*/g, (word) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase());
