/*
 * Checks the timing of the carousel hook with a fake clock and a hand-made navigation object.
 * There is no real carousel: its ref only records the pages that the hook asks for, and the tests
 * call the handlers themselves. Time moves inside `act`, so effects have settled before each
 * expectation.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import { useAutoScrollCarousel } from './useAutoScrollCarousel';

let isFocused = true;
const listeners = new Set<() => void>();
const setFocus = (focus: boolean) => {
  isFocused = focus;
  for (const listener of listeners) listener();
};
/**
 * The event name is ignored, so every listener runs on each change and has to read `isFocused` for
 * the new state.
 */
const navigation = {
  isFocused: () => isFocused,
  addListener: (_: string, listener: () => void) => {
    listeners.add(listener);
    return () => listeners.delete(listener);
  },
};

const wait = (seconds: number) => act(() => jest.advanceTimersByTime(seconds * 1000));

function renderCarousel(carouselItemCount: number) {
  const pages: number[] = [];
  const carouselRef = { current: { setPage: (index: number) => void pages.push(index) } };
  const { result } = renderHook(
    () => useAutoScrollCarousel({ carouselItemCount, carouselRef, shouldAutoScroll: true }),
    {
      wrapper: ({ children }) => (
        <NavigationContext value={navigation as never}>{children}</NavigationContext>
      ),
    },
  );
  return {
    pages,
    // Reads `result.current` at each call, so that the handlers come from the latest render.
    callHandlers: (action: (handlers: typeof result.current) => void) => act(() => action(result.current)),
  };
}

beforeEach(() => {
  jest.useFakeTimers();
  isFocused = true;
});
afterEach(() => void jest.useRealTimers());

test('the page changes every five seconds, and the first page follows the last', () => {
  const { pages } = renderCarousel(3);
  wait(4.9);
  expect(pages).toEqual([]);
  wait(0.2);
  expect(pages).toEqual([1]);
  // Two separate waits, because the interval for the new page starts only when `act` ends. In a
  // single wait of ten seconds, the old interval would fire twice and ask for the same page.
  wait(5);
  wait(5);
  expect(pages).toEqual([1, 2, 0]);
});

test('the carousel stops during a press, and continues five seconds after it', () => {
  const { pages, callHandlers } = renderCarousel(3);
  callHandlers((carousel) => carousel.onCarouselItemOnPressIn());
  wait(21);
  expect(pages).toEqual([]);
  // The release comes at 21 seconds, so the pause ends at 26. The tick at 25 is skipped, and the
  // one at 30 changes the page.
  callHandlers((carousel) => carousel.onCarouselItemOnPressOut());
  wait(4.5); // the interval has ended meanwhile
  expect(pages).toEqual([]);
  wait(5);
  expect(pages).toEqual([1]);
});

test('a page chosen by the customer stays for the full interval, and nothing changes during a swipe', () => {
  const { pages, callHandlers } = renderCarousel(3);
  callHandlers((carousel) => carousel.onCarouselItemOnPressIn());
  wait(4);
  callHandlers((carousel) => carousel.onPageScrollListener({ offset: 0.5 }));
  wait(2);
  expect(pages).toEqual([]);
  callHandlers((carousel) => {
    carousel.onPageScrollListener({ offset: 0 });
    carousel.onCarouselPageSelected({ position: 1 });
  });
  // The selection at 6 seconds starts a new interval, which ends at 11. The tick of the old one at
  // 5 fell into the press.
  wait(4.9);
  expect(pages).toEqual([]);
  wait(0.2);
  expect(pages).toEqual([2]);
});

test('the carousel pauses while another screen is in front, and then starts a new interval', () => {
  const { pages } = renderCarousel(2);
  wait(4);
  act(() => setFocus(false));
  wait(60);
  act(() => setFocus(true));
  wait(4.9);
  expect(pages).toEqual([]);
  wait(0.2);
  expect(pages).toEqual([1]);
});
