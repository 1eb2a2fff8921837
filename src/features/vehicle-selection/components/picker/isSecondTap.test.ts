/*
 * Feeds `isSecondTap` a run of taps while moving the clock. Each result depends on the tap before
 * it, so the order matters.
 */
import type { GestureResponderEvent } from 'react-native';
import { isSecondTap } from './isSecondTap';

test('only a quick tap on the same spot belongs to the one before', () => {
  const tap = (pause: number, pageX?: number, pageY?: number) => {
    jest.setSystemTime(Date.now() + pause);
    return isSecondTap({ nativeEvent: { pageX, pageY } } as GestureResponderEvent);
  };
  // The second tap comes 350 ms later and about 3.6 away. The third is too late, the fourth 57 too
  // low.
  const taps = [tap(0, 50, 400), tap(350, 52, 403), tap(450, 52, 403), tap(150, 52, 460)];
  expect(taps).toEqual([false, true, false, false]);
  // Keys have no place.
  expect([tap(450), tap(50)]).toEqual([false, false]);
});
