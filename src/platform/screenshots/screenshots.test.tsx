import NativeCapture from 'expo-screen-capture/build/ExpoScreenCapture';
import { preventScreenshots } from '.';

test('a secret that is gone leaves the one below it covered', () => {
  const allow = jest.spyOn(NativeCapture as { allowScreenCapture: () => void }, 'allowScreenCapture');
  const uncoverCard = preventScreenshots();
  preventScreenshots()();
  expect(allow).not.toHaveBeenCalled();
  uncoverCard();
  expect(allow).toHaveBeenCalledTimes(1);
});
