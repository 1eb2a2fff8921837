/*
 * Checks that protections from several screens are counted separately.
 */
import NativeCapture from 'expo-screen-capture/build/ExpoScreenCapture';
import { preventScreenshots } from '.';

test('closing one protected screen keeps the protection of the one below', () => {
  const allow = jest.spyOn(NativeCapture as { allowScreenCapture: () => void }, 'allowScreenCapture');
  const allowScreenshots = preventScreenshots();
  // Starts a second protection and ends it at once. Its key differs from the first one, which
  // therefore stays in force.
  preventScreenshots()();
  expect(allow).not.toHaveBeenCalled();
  allowScreenshots();
  expect(allow).toHaveBeenCalledTimes(1);
});
