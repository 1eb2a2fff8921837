import { GENERIC_ERROR_MESSAGE } from '@/core/constants';
import { handleServiceError } from './serviceErrors';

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
