/*
 * Checks that `getPageUrl` resolves paths against the web site, keeps an existing query when it
 * adds the vehicle, and rejects other origins.
 */
import { getPageUrl } from './getPageUrl';

/**
 * Read from a result, so no host name is fixed here.
 */
const { origin } = new URL(getPageUrl('/'));

test.each([
  ['/brakes/p/pads/987_0_0', undefined, '/brakes/p/pads/987_0_0'],
  ['/brakes/p/pads/987_0_0?from=mail', '33', '/brakes/p/pads/987_0_0?from=mail&vehicleId=33'],
  ['.evil.example/x', undefined, '/.evil.example/x'],
])('%s for vehicle %s is the page %s of the web site', (path, vehicleId, page) => {
  expect(getPageUrl(path, vehicleId)).toBe(origin + page);
});

test.each(['//evil.example/x', 'https://evil.example/x', 'javascript:alert(1)', '', undefined])(
  '%s is rejected, because the session must not leave the web site',
  (path) => {
    expect(getPageUrl(path)).toBe('');
  },
);
