export type CardType = 'VISA' | 'MASTERCARD' | 'AMERICANEXPRESS' | 'DISCOVER';

/** The type is known from the first digits, while the customer types. Only Mastercard needs all digits. */
const patterns: Record<CardType, RegExp> = {
  VISA: /^4\d{0,15}$/,
  MASTERCARD: /^(5[1-5]\d{2}|222[1-9]|22[3-9]\d|2[3-6]\d{2}|27[01]\d|2720)\d{12}$/,
  AMERICANEXPRESS: /^3[47]\d{0,13}$/,
  DISCOVER: /^6(011|[25]\d{0,2})\d{0,12}$/,
};

export const cardNumberLengthsByProvider: Record<CardType, number> = {
  VISA: 16,
  MASTERCARD: 16,
  AMERICANEXPRESS: 15,
  DISCOVER: 16,
};

/** `number` must have only digits. */
export function detectCardType(number?: string | null): CardType | null {
  const start = (number ?? '').slice(0, 16);
  const match = Object.entries(patterns).find(([, pattern]) => pattern.test(start));
  return match ? (match[0] as CardType) : null;
}

/** The Luhn algorithm. */
function hasValidCheckDigit(number: string): boolean {
  const sum = Array.from(number, Number)
    .reverse()
    .map((digit, index) => (index % 2 ? digit * 2 : digit))
    .reduce((total, digit) => total + (digit > 9 ? digit - 9 : digit), 0);
  return sum % 10 === 0;
}

/** Spaces are ignored. */
export function isValidCardNumber(text: string): boolean {
  const number = text.replace(/\s/g, '');
  const type = detectCardType(number);
  return !!type && number.length === cardNumberLengthsByProvider[type] && hasValidCheckDigit(number);
}

export const CREDIT_CARD_ERROR_PLEASE_CHECK_CVV = 'Please check the card CVV and try again.';
export const CREDIT_CARD_ERROR_PLEASE_CHECK_EXPIRATION_DATE =
  'Please check the card expiration date and try again.';

export const isValidCVVNumber = (cvv?: string | null): boolean => /^\d{3,4}$/.test(cvv ?? '');

export const getCvvLength = (cardNumber: string): number =>
  detectCardType(cardNumber.replace(/\s/g, '')) === 'AMERICANEXPRESS' ? 4 : 3;

/** Whether a card that expires at the end of this month is still valid. January is 1. */
export function isValidExpiryMonth(month: number, year: number, today = new Date()): boolean {
  const isMonth = month >= 1 && month <= 12;
  return isMonth && year * 12 + month > today.getFullYear() * 12 + today.getMonth();
}

/** The error message for a wrong CVV or expiration date, or an empty text. `expDate` is "MM/YYYY". */
export function getAnyCardInfoError({ cvv, expDate }: { cvv?: string; expDate?: string }): string {
  if (!cvv) return CREDIT_CARD_ERROR_PLEASE_CHECK_CVV;
  const [, month, year] = /^(\d{1,2})\/(\d{4})$/.exec(expDate ?? '') ?? [];
  if (!expDate) return CREDIT_CARD_ERROR_PLEASE_CHECK_EXPIRATION_DATE;
  if (!isValidCVVNumber(cvv)) return CREDIT_CARD_ERROR_PLEASE_CHECK_CVV;
  return isValidExpiryMonth(Number(month), Number(year))
    ? ''
    : CREDIT_CARD_ERROR_PLEASE_CHECK_EXPIRATION_DATE;
}
