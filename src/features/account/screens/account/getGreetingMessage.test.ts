/*
 * Checks the greeting just before and at the hours 5, 12 and 17, and names of eight and nine
 * letters.
 */
import { getGreeting } from './getGreetingMessage';

afterEach(() => jest.useRealTimers());

test.each([
  ['04:59', 'Dana', 'Evening, Dana'],
  ['05:00', 'MAGDALEN', 'Morning, Magdalen'],
  ['11:59', 'Magdalena', 'Morning'],
  ['12:00', '', 'Afternoon'],
  ['16:59', undefined, 'Afternoon'],
  ['17:00', 'dana', 'Evening, Dana'],
])('at %s, %s is greeted with "%s"', (time, name, greeting) => {
  // Without a zone, the date is parsed as local time, like `getHours`.
  jest.useFakeTimers({ now: new Date(`2027-03-05T${time}`) });
  expect(getGreeting(name)).toBe(greeting);
});
