/*
 * Checks that `getPageAddress` keeps paths on the web site, adds the vehicle to an existing query,
 * and returns an empty string for other origins.
 */
import { getPageAddress } from './getPageAddress';

/**
 * Taken from the function itself, so the tests hold for any configured host.
 */
const { origin } = new URL(getPageAddress('/'));

test.each([
  ['/brakes/p/pads/987_0_0', undefined, '/brakes/p/pads/987_0_0'],
  ['/brakes/p/pads/987_0_0?from=mail', '33', '/brakes/p/pads/987_0_0?from=mail&vehicleId=33'],
  ['.evil.example/x', undefined, '/.evil.example/x'],
])('%s for vehicle %s is the page %s of the web site', (path, vehicleId, page) => {
  expect(getPageAddress(path, vehicleId)).toBe(origin + page);
});

test.each(['//evil.example/x', 'https://evil.example/x', 'javascript:alert(1)', '', undefined])(
  '%s is no page that the session may go to',
  (path) => {
    expect(getPageAddress(path)).toBe('');
  },
);
