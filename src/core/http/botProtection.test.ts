import { PerimeterXModule } from '@/platform/vendors/perimeterX';
import { isProtectedRoute, PerimeterX, shouldUseAkamaiBot } from './botProtection';

test.each([
  ['post', '/ecomm/b2c/v1/currentUser/v2/loginUser', true],
  ['get', '/ecomm/b2c/v1/currentUser', false],
  ['POST', '/ecomm/b2c/v1/currentUser', false],
  ['get', '/ecomm/b2c/v1/currentUser/vehicles/details', true],
])('%s %s is protected: %s', (method, address, isProtected) => {
  expect(isProtectedRoute(method, address)).toBe(isProtected);
});

test('the bot manager is off in the test environments', () => {
  expect(
    ['https://www.kestrova.example', 'https://qa5.kestrova.example', undefined].map(shouldUseAkamaiBot),
  ).toEqual([true, false, false]);
});

test('a vendor that never answers does not block requests', async () => {
  jest.useFakeTimers();
  jest.spyOn(PerimeterXModule, 'getHTTPHeaders').mockReturnValue(new Promise(() => {}));
  const headers = PerimeterX.getHeaders();
  await jest.advanceTimersByTimeAsync(2000);
  await expect(headers).resolves.toEqual({});
  jest.useRealTimers();
});
