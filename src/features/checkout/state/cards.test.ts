import {
  CREDIT_CARD_ERROR_PLEASE_CHECK_CVV as CVV,
  CREDIT_CARD_ERROR_PLEASE_CHECK_EXPIRATION_DATE as DATE,
  detectCardType,
  getAnyCardInfoError,
  isValidCardNumber,
} from './cards';

test.each([
  ['4', 'VISA'],
  ['4111111111111111999', 'VISA'],
  ['37', 'AMERICANEXPRESS'],
  ['5105', null],
  ['5105105105105100', 'MASTERCARD'],
  ['2720999999999996', 'MASTERCARD'],
  ['2721000000000004', null],
  ['6011', 'DISCOVER'],
  ['65', 'DISCOVER'],
  ['60', null],
  ['', null],
])('the card type of "%s" is %s', (number, type) => {
  expect(detectCardType(number)).toBe(type);
});

test.each([
  ['4111 1111 1111 1111', true],
  ['3711 111111 11114', true],
  ['4111 1111 1111 1112', false],
  ['4222222222222', false], // 13 digits, as on old Visa cards
])('%s is a valid card number: %s', (number, isValid) => {
  expect(isValidCardNumber(number)).toBe(isValid);
});

describe('on the last day of a long month', () => {
  beforeEach(() => jest.useFakeTimers({ now: new Date(2025, 2, 31) }));
  afterEach(() => jest.useRealTimers());

  test.each([
    ['', '03/2025', CVV],
    ['12', '03/2025', CVV],
    ['12x', '03/2025', CVV],
    ['123', '', DATE],
    ['123', '02/2025', DATE],
    ['123', '13/2030', DATE],
    ['123', '00/2030', DATE],
    ['123', '03/20', DATE],
    ['123', '03/2025', ''],
    ['1234', '04/2025', ''],
  ])('CVV "%s" with expiration date "%s" gives the message "%s"', (cvv, expDate, message) => {
    expect(getAnyCardInfoError({ cvv, expDate })).toBe(message);
  });
});
