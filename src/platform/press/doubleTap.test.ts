import {
  allowRepeatedTaps,
  ignoreDoubleTap,
  extendDoubleTapWindow,
  forgetTap,
  ignoreSecondTap,
  ignoreTapsUntilGone,
  registerTap,
} from './doubleTap';

test('after a tap with an effect, quick taps on the same spot are ignored', () => {
  let at = 0;
  const tap = (pause: number, x = 50, y = 400) => registerTap({ at: (at += pause), x, y });

  expect([tap(0), tap(200)]).toEqual([false, false]);
  ignoreSecondTap();
  expect([tap(450, 60, 410), tap(200), tap(650)]).toEqual([true, true, false]);
  ignoreSecondTap();
  expect([tap(200, 50, 460), tap(200, 50, 460)]).toEqual([false, false]);
  ignoreSecondTap();
  // The position of a tap on an alert is unknown.
  expect([tap(700, NaN), tap(200)]).toEqual([false, false]);
  ignoreSecondTap();
  expect(tap(200, NaN)).toBe(true);
  // With a longer wait between the taps, both count, unless the window is extended.
  expect(tap(2000)).toBe(false);
  extendDoubleTapWindow();
  ignoreSecondTap();
  expect([tap(800), tap(800)]).toEqual([true, false]);
  ignoreSecondTap();
  forgetTap();
  expect(tap(200)).toBe(false);
});

test('of several taps before a render only the first counts, unless taps may be repeated', () => {
  const tap = (at: number, isEarly: boolean) => registerTap({ at, x: 50, y: 400, isEarly });
  expect([tap(10_000, false), tap(10_900, true), tap(11_100, true), tap(11_300, false)]).toEqual([
    false,
    true,
    true,
    false,
  ]);
  allowRepeatedTaps();
  expect(tap(11_400, true)).toBe(false);
  allowRepeatedTaps();
  ignoreSecondTap();
  expect(tap(11_500, true)).toBe(true);
});

test('a press handler runs once per double tap, unless it allows repeated taps', () => {
  const tap = (at: number) => registerTap({ at, x: 50, y: 400 });
  tap(15_000);
  ignoreDoubleTap()();
  expect(tap(15_200)).toBe(true);
  tap(16_000);
  ignoreDoubleTap(allowRepeatedTaps)();
  expect(tap(16_200)).toBe(false);
});

test('repeated taps on an element that disappears slowly do not hit the next one', () => {
  const tap = (at: number) => registerTap({ at, x: 50, y: 400 });
  tap(20_000);
  let end = ignoreTapsUntilGone();
  expect(tap(20_700)).toBe(false);
  end();
  expect(tap(21_400)).toBe(true);

  tap(30_000);
  end = ignoreTapsUntilGone();
  end();
  expect(tap(30_700)).toBe(false);

  tap(performance.now());
  end = ignoreTapsUntilGone();
  jest.advanceTimersByTime(2000);
  end();
  expect(tap(performance.now() + 200)).toBe(true);
  expect(tap(performance.now() + 1000)).toBe(false);
});
