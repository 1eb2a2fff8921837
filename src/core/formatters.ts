import dayjs from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';

dayjs.extend(customParseFormat);

type Amount = number | string | null | undefined;

/** Cents are cut, never rounded: add amounts up in cents, or a sum of 7.999… loses one. */
export function splitPrice(amount: Amount): { dollars: string; cents: string } | null {
  if (!amount && amount !== 0) return null;
  // What is left of a subtraction may be written "5.5e-17", which would read as five dollars.
  const isNothing = typeof amount === 'number' && Math.abs(amount) < 0.01;
  const [whole = '', decimals = ''] = isNothing ? ['0'] : String(amount).split('.');
  const dollars = Number.parseInt(whole === '' && decimals ? '0' : whole, 10);
  if (Number.isNaN(dollars)) return null;
  return { dollars: String(dollars), cents: decimals.slice(0, 2).padEnd(2, '0') };
}

export function formatPrice(amount: Amount, symbol = '$', showCents = true): string | null {
  const price = splitPrice(amount);
  if (!price) return null;
  return symbol + price.dollars + (showCents ? `.${price.cents}` : '');
}

/** Groups the digits of a whole number. Leading zeros and whatever else comes before it stay as they are. */
export const applyThousandSeparator = (text: string) =>
  text.replace(/[1-9].*/s, (number) => number.replace(/\d(?=(\d{3})+(?!\d))/g, '$&,'));

export const formatPhoneNumber = (digits?: string | null) =>
  digits ? `(${digits.slice(0, 3)}) ${digits.slice(3, 6)}-${digits.slice(6)}` : '';

export const sanitizePhoneNumber = (text: string) => text.replace(/[^0-9]/g, '');

export function formatTransactionDate(pattern: string, text?: string | null): string | null {
  if (!text) return null;
  const date = dayjs(text, pattern);
  return date.isValid() ? date.format('MM/DD/YYYY') : null;
}

export const kebabCase = (text?: string | null) => text?.toLowerCase().replaceAll(' ', '-') ?? '';
