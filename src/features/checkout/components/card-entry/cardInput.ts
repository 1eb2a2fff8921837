import {
  cardNumberLengthsByProvider,
  type CardType,
  detectCardType,
  isValidCardNumber,
  isValidExpiryMonth,
} from '../../state/cards';

/** What is wrong with each part of a card; empty where nothing is. */
export interface CardInputErrors {
  number: string;
  exp: string;
  cvv: string;
}

export const noErrors: CardInputErrors = { number: '', exp: '', cvv: '' };

/** Some write hyphens between the digits. */
export const getCardType = (cardNumber: string): CardType | null =>
  detectCardType(cardNumber.replace(/\D/g, ''));

export const CVV_MASK = '9999';

/** As the digits stand on the card. */
export const getNumberMask = (cardNumber: string): string =>
  getCardType(cardNumber) === 'AMERICANEXPRESS' ? '9999 999999 99999' : '9999 9999 9999 9999';

/** Whether it has as many digits as a card of its kind, right or wrong. */
export const hasAllDigits = (cardNumber: string): boolean =>
  cardNumber.replace(/\s/g, '').length === cardNumberLengthsByProvider[getCardType(cardNumber) ?? 'VISA'];

function getNumberError(cardNumber: string, availableCards: readonly string[]): string {
  if (!isValidCardNumber(cardNumber)) return 'Please enter valid card number';
  return availableCards.includes(getCardType(cardNumber) ?? '') ? '' : 'We do not support this card type';
}

/** Takes "MM/YY". */
export function validateExpirationDate(text: string): boolean {
  const [, month, year] = /^(\d\d)\/(\d\d)$/.exec(text) ?? [];
  return isValidExpiryMonth(Number(month), 2000 + Number(year));
}

/** The short code will do for American Express as well, until the card is to pay. */
const validateCVV = (cvv: string, type: CardType | null): boolean =>
  cvv.length === 3 || (type === 'AMERICANEXPRESS' && cvv.length === 4);

/** For each part of a card: what is wrong with a text there, if anything is. */
export const createValidators = (
  availableCards: readonly string[],
  type: CardType | null,
): Record<keyof CardInputErrors, (text: string) => string> => ({
  number: (text) => getNumberError(text, availableCards),
  exp: (text) => (validateExpirationDate(text) ? '' : 'Invalid Expiration Date'),
  cvv: (text) => (validateCVV(text, type) ? '' : 'CVV is invalid'),
});
