/*
 * Checks how failures become error records, texts for the customer and the decision whether a
 * change was surely refused.
 */
import { AxiosError, type AxiosResponse } from 'axios';
import { GENERIC_ERROR_MESSAGE } from '@/core/constants';
import {
  CustomerError,
  getErrorText,
  handleServiceError,
  isRejection,
  WebserviceFormError,
} from './serviceErrors';

/**
 * A plain `Error` is enough here, because `getErrorBody()` looks only at `response.data`.
 */
const failed = (data: unknown) => Object.assign(new Error(), { response: { data } });

test.each([
  ['the back end’s message', failed({ errorCode: '7', errorMessageDefault: 'Sold out' }), '7', 'Sold out'],
  [
    'the general message instead of a server exception',
    failed({ errorMessageDefault: 'java.lang.NullPointerException' }),
    '',
    GENERIC_ERROR_MESSAGE,
  ],
  [
    'the general message for "exception" in small letters',
    failed({ errorMessageDefault: 'an exception' }),
    '',
    GENERIC_ERROR_MESSAGE,
  ],
  ['no message without a reply', new Error('Network Error'), '-1', ''],
  ['no message for a web page', failed('<h1>Bad gateway</h1>'), '-1', ''],
])('a failed request gives %s', (_, error, errorCode, errorMessage) => {
  // Code `-1` marks a failure without a usable body; a web page is a string, so it counts as none.
  // The general message comes with an empty code instead.
  expect(handleServiceError(error)).toMatchObject({ errorCode, errorMessage });
});

test.each([
  ['the back end’s message', failed({ errorMessageDefault: 'Sold out', errorDetails: null }), 'Sold out'],
  ['the message of a CustomerError', new CustomerError('CVV is invalid.'), 'CVV is invalid.'],
  ['the first message about a form', new WebserviceFormError(['No name.', 'No city.']), 'No name.'],
  ['the fallback for any other error', new Error('timeout of 120000ms exceeded'), 'Try again.'],
  ['the fallback for a reply without a message', failed({ errorCode: '7' }), 'Try again.'],
])('the customer sees %s', (_, error, text) => {
  // `errorCode: '7'` alone leaves the message empty, so the fallback is used.
  expect(getErrorText(error, 'Try again.')).toBe(text);
});

test.each([
  ['from the back end is a rejection', { errorMessageDefault: 'We could not find this order.' }, true],
  ['with a web page is not a rejection', '<html><h1>404 Not Found</h1></html>', false],
])('a 404 %s', (_, data, expected) => {
  // Both rows have status 404, so only the kind of body decides.
  const response = { status: 404, data } as AxiosResponse;
  // `isRejection()` accepts nothing but Axios errors, so `failed()` wouldn't do; the reply is the
  // fifth argument.
  expect(isRejection(new AxiosError('', '', undefined, undefined, response))).toBe(expected);
});
