import {
  cardNumberLengthsByProvider,
  type CardType,
  detectCardType,
  isValidCardNumber,
  isValidExpiryMonth,
} from '../../state/cards';

/** The error message of each field, or an empty text. */
export interface CardInputErrors {
  number: string;
  exp: string;
  cvv: string;
}

export const noErrors: CardInputErrors = { number: '', exp: '', cvv: '' };

/** Some customers type hyphens between the digits. */
export const getCardType = (cardNumber: string): CardType | null =>
  detectCardType(cardNumber.replace(/\D/g, ''));

export const CVV_MASK = '9999';

/** Groups the digits as they are printed on the card. */
export const getNumberMask = (cardNumber: string): string =>
  getCardType(cardNumber) === 'AMERICANEXPRESS' ? '9999 999999 99999' : '9999 9999 9999 9999';

/** Only checks the length. The number may still be invalid. */
export const hasAllDigits = (cardNumber: string): boolean =>
  cardNumber.replace(/\s/g, '').length === cardNumberLengthsByProvider[getCardType(cardNumber) ?? 'VISA'];

function getNumberError(cardNumber: string, availableCards: readonly string[]): string {
  if (!isValidCardNumber(cardNumber)) return 'Please enter valid card number';
  return availableCards.includes(getCardType(cardNumber) ?? '') ? '' : 'We do not support this card type';
}

/** `text` is "MM/YY". */
export function validateExpirationDate(text: string): boolean {
  const [, month, year] = /^(\d\d)\/(\d\d)$/.exec(text) ?? [];
  return isValidExpiryMonth(Number(month), 2000 + Number(year));
}

/** American Express cards have 4 digits, but 3 are accepted while the customer types. `useCardEntry` requires all 4. */
const validateCVV = (cvv: string, type: CardType | null): boolean =>
  cvv.length === 3 || (type === 'AMERICANEXPRESS' && cvv.length === 4);

/** Validators for each field. They return an error message or an empty text. */
export const createValidators = (
  availableCards: readonly string[],
  type: CardType | null,
): Record<keyof CardInputErrors, (text: string) => string> => ({
  number: (text) => getNumberError(text, availableCards),
  exp: (text) => (validateExpirationDate(text) ? '' : 'Invalid Expiration Date'),
  cvv: (text) => (validateCVV(text, type) ? '' : 'CVV is invalid'),
});
