import { AxiosError, type AxiosResponse } from 'axios';
import { GENERIC_ERROR_MESSAGE } from '@/core/constants';
import {
  CustomerError,
  getErrorText,
  handleServiceError,
  isRejection,
  WebserviceFormError,
} from './serviceErrors';

const failed = (data: unknown) => Object.assign(new Error(), { response: { data } });

test.each([
  [
    'the message of the back end',
    failed({ errorCode: '7', errorMessageDefault: 'Sold out' }),
    '7',
    'Sold out',
  ],
  [
    'no exception of the server',
    failed({ errorMessageDefault: 'java.lang.NullPointerException' }),
    '',
    GENERIC_ERROR_MESSAGE,
  ],
  ['nor one in small letters', failed({ errorMessageDefault: 'an exception' }), '', GENERIC_ERROR_MESSAGE],
  ['nothing when there was no reply', new Error('Network Error'), '-1', ''],
  ['nothing of a web page', failed('<h1>Bad gateway</h1>'), '-1', ''],
])('a failure shows %s', (_, error, errorCode, errorMessage) => {
  expect(handleServiceError(error)).toMatchObject({ errorCode, errorMessage });
});

test.each([
  ['the back end says', failed({ errorMessageDefault: 'Sold out', errorDetails: null }), 'Sold out'],
  ['was thrown for them', new CustomerError('CVV is invalid.'), 'CVV is invalid.'],
  ['a form was told first', new WebserviceFormError(['No name.', 'No city.']), 'No name.'],
  ['the caller has for all else', new Error('timeout of 120000ms exceeded'), 'Try again.'],
  ['the caller has for an answer without a text', failed({ errorCode: '7' }), 'Try again.'],
])('a customer reads what %s', (_, error, text) => {
  expect(getErrorText(error, 'Try again.')).toBe(text);
});

test.each([
  ['of the back end is its answer', { errorMessageDefault: 'We could not find this order.' }, true],
  ['with a web page is none', '<html><h1>404 Not Found</h1></html>', false],
])('a 404 %s', (_, data, isAnswer) => {
  const response = { status: 404, data } as AxiosResponse;
  expect(isRejection(new AxiosError('', '', undefined, undefined, response))).toBe(isAnswer);
});
