/*
 * Runs the validation of typed places against a table of inputs, each paired with the message it
 * must return, or undefined if the place may be searched.
 */
import { searchValidation } from './searchValidation';

const invalid = 'Please remove invalid characters';
const zip = 'Zip code must be 5 digits';

test.each([
  ['', 'This is a required field'],
  ['   ', invalid],
  ['Austin #3', invalid],
  ['Austin\\', invalid],
  ['10001', undefined],
  ['1000', zip],
  ['100011', zip],
  ['10001-1234', zip],
  [' 10001', zip],
  ['10001 New York', undefined],
  ['New York, NY', undefined],
  ['St. Louis_', undefined],
])('"%s": %s', (text, message) => {
  expect(searchValidation(text)).toBe(message);
});
