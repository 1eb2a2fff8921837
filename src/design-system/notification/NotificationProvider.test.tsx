/*
 * Tests the provider, its queue and the containers together, driven by `show` and `hide` from the
 * hook. `setUp` mounts a provider and sends the layout event that a container needs, as there is
 * no real layout here. `wait` moves the clock, so fake timers must be on. The checks then read
 * which texts are left and how far a banner is from its edge.
 */
import { act, fireEvent, renderHook, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { isMotionReduced } from '@/platform/motion';
import { focusOn, isScreenReaderEnabled } from '@/platform/screen-reader';
import { useNotification } from './NotificationContext';
import { NotificationProvider } from './NotificationProvider';
import type { ShownNotificationProps } from './notificationReducer';

// `keepFocus`, which the close button calls, stays real. The screen reader counts as off unless a
// test turns it on.
jest.mock('@/platform/screen-reader', () => ({
  ...jest.requireActual<object>('@/platform/screen-reader'),
  announceAlert: jest.fn(),
  focusOn: jest.fn(),
  isScreenReaderEnabled: jest.fn(async () => false),
}));

// Without the native driver, the test sees each step of an animation.
jest.mock('@/platform/motion', () => ({
  hasNativeDriver: false,
  isMotionReduced: jest.fn(() => false),
}));

const HEIGHT = 62;
/** Long enough for a banner to slide in or out. */
const SLIDE = 300;

const wait = (time: number) => act(async () => jest.advanceTimersByTime(time));
/** Lets the timeout end first, then the exit animation. */
const passOut = async () => {
  // React handles the end of the timeout when this `act` ends, and the exit animation starts then.
  // A single wait of 301 would be over before that start.
  await wait(1);
  await wait(SLIDE);
};
const banner = (text: string) => screen.getByLabelText(`snack-bar notification, ${text}`);
const texts = () => screen.queryAllByTestId('qz-text').map((text) => text.props.children as string);

/** The distance of a banner from its edge of the screen. Negative values are above it. */
function getShift(text: string) {
  let shift = 0;
  for (let element: ReactTestInstance | null = banner(text); element; element = element.parent) {
    // Counts host elements alone, as the components around them can carry the same style, which
    // would then be added twice.
    if (typeof element.type === 'string')
      shift += StyleSheet.flatten(element.props.style)?.transform?.[0]?.translateY ?? 0;
  }
  return shift;
}

function setUp() {
  const { result } = renderHook(() => useNotification(), { wrapper: NotificationProvider });
  return {
    hide: (id: string) => act(() => result.current.hide(id)),
    show: (text: string, props?: ShownNotificationProps) => {
      let id = '';
      act(() => {
        id = result.current.show({ type: 'snack-bar', text, ...props });
      });
      // Reaches the container's `onLayout`. Without a height, older banners wouldn't be pushed
      // away, and hiding would remove the banner without a slide.
      fireEvent(banner(text), 'layout', { nativeEvent: { layout: { height: HEIGHT } } });
      return id;
    },
  };
}

it('stacks the notifications of each edge separately, the newest at the edge', async () => {
  const { show, hide } = setUp();
  const ids = [
    show('old', { timeout: 0 }),
    show('top', { timeout: 0, position: 'top' }),
    show('new', { timeout: 0 }),
  ];
  expect(ids).toEqual([1, 2, 3].map((number) => `__qz-notification-${number}`));
  // The container and the banner both start 100 away, so the sum is 200 before any time passes.
  expect(getShift('new')).toBeGreaterThan(HEIGHT);
  await wait(SLIDE);
  // The newer banner pushes the old one up by its height of 62, while the one at the top is in a
  // stack of its own.
  expect(['old', 'top', 'new'].map(getShift)).toEqual([-HEIGHT, 0, 0]);

  hide(ids[2]!);
  await wait(SLIDE / 2);
  expect(getShift('new')).toBeGreaterThan(0);
  await wait(SLIDE);
  expect(texts()).toEqual(['top', 'old']);
  expect(getShift('old')).toBe(0);
});

it('ignores presses while it moves', async () => {
  const { show, hide } = setUp();
  const undo = jest.fn();
  const press = () => fireEvent.press(screen.getByRole('button', { name: 'Undo' }));
  const id = show('Removed', { ctaLabel: 'Undo', ctaOnPress: undo });
  // The banner isn't in place yet, so its `pointerEvents` are 'none'. The same holds again once
  // `hide` has started the exit.
  press();
  expect(undo).not.toHaveBeenCalled();
  await wait(SLIDE);
  press();
  expect(undo).toHaveBeenCalledTimes(1);
  hide(id);
  press();
  expect(undo).toHaveBeenCalledTimes(1);
});

it('disappears after its timeout', async () => {
  // An unknown name such as 'soon' falls back to the short timeout of 4000.
  const cases: [ShownNotificationProps['timeout'], number][] = [
    [undefined, 4000],
    ['long', 8000],
    [1500, 1500],
    ['soon' as 'short', 4000],
  ];
  for (const [timeout, time] of cases) {
    const { show } = setUp();
    show('Saved', { timeout });
    await wait(time - 1);
    expect(texts()).toEqual(['Saved']);
    await passOut();
    expect(texts()).toEqual([]);
  }
});

it('also disappears with reduced motion', async () => {
  jest.mocked(isMotionReduced).mockReturnValue(true);
  const { show } = setUp();
  show('Saved');
  await wait(3999);
  expect(getShift('Saved')).toBe(0);
  // The exit has a duration of 0, so the banner is gone without a further wait for `SLIDE`.
  await wait(1);
  expect(texts()).toEqual([]);
});

it('stays with a timeout of 0 until it is hidden', async () => {
  const { show, hide } = setUp();
  const id = show('Network Error', { timeout: 0 });
  await wait(60_000);
  expect(texts()).toEqual(['Network Error']);
  hide(id);
  await passOut();
  expect(texts()).toEqual([]);
});

it.each([
  ['touchStart', 'touchEnd'],
  ['touchStart', 'touchCancel'],
  ['focus', 'blur'],
])('stays after %s, and restarts its timeout after %s', async (start, end) => {
  const { show } = setUp();
  show('Saved');
  await wait(3000);
  fireEvent(banner('Saved'), start);
  await wait(10_000);
  fireEvent(banner('Saved'), end);
  // 3000 of the 4000 had passed before the touch or focus, so a timer that merely went on would
  // end after another 1000.
  await wait(3999);
  expect(texts()).toEqual(['Saved']);
  await passOut();
  expect(texts()).toEqual([]);
});

it('calls `onClose` only for its close button', async () => {
  const { show } = setUp();
  const onClose = jest.fn();
  show('first', { onClose });
  await wait(4000);
  await wait(SLIDE);
  // The timeout calls `hide` directly, not the `close` function that also calls `onClose`.
  expect(onClose).not.toHaveBeenCalled();

  show('second', { onClose });
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await wait(SLIDE);
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(texts()).toEqual([]);
});

it('never appears when it is hidden at once', () => {
  const { result } = renderHook(() => useNotification(), { wrapper: NotificationProvider });
  // Both calls are in one `act`, so React doesn't render between them. `show` runs first, as its
  // result is the argument of `hide`.
  act(() => result.current.hide(result.current.show({ text: 'Saved' })));
  expect(texts()).toEqual([]);
});

it('gets the screen reader’s focus when it is in place, and not again when it moves in the stack', async () => {
  jest.mocked(isScreenReaderEnabled).mockResolvedValue(true);
  const { show } = setUp();
  show('old');
  expect(focusOn).not.toHaveBeenCalled();
  await wait(SLIDE);
  expect(focusOn).toHaveBeenCalledTimes(1);
  show('new');
  await wait(SLIDE);
  // One call for each banner: 'old' gets a new offset, but the effect that slides it into place
  // and moves the focus doesn't run again.
  expect(focusOn).toHaveBeenCalledTimes(2);
});

it('throws a clear error without a provider', () => {
  const { result } = renderHook(() => useNotification());
  // The hook itself renders without a provider. The default operations throw when they are called.
  expect(() => result.current.show({ text: 'Saved' })).toThrow(
    "Couldn't find the notification context. Is your app wrapped in `NotificationProvider` component?",
  );
});
