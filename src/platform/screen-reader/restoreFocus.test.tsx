/*
 * Checks where a phone's screen reader goes when a cover closes. The first click has to come
 * before the screen is covered, as useRestoreFocus remembers the last pressed element at that
 * moment.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, Text } from 'react-native';
import { PressGuard } from '../press';
import { useRestoreFocus } from '.';

function Screen({ isCovered = false }) {
  useRestoreFocus(isCovered);
  return <Text>Details</Text>;
}

const createScreen = (isCovered: boolean) => (
  <PressGuard>
    <Screen isCovered={isCovered} />
  </PressGuard>
);

test.each([
  ['returns to the element that has opened the cover', true, 1],
  ['ignores an element that is gone', false, 0],
])('a phone’s screen reader %s', (_, isConnected, times) => {
  const focus = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockReset();
  // A plain object will do, as the hook only reads isConnected and passes the element on.
  const target = { isConnected };
  const { rerender } = render(createScreen(false));
  fireEvent(screen.getByText('Details'), 'clickCapture', { target });
  rerender(createScreen(true));
  // Elements on the cover disappear with it.
  fireEvent(screen.getByText('Details'), 'clickCapture', { target: { isConnected: true } });
  rerender(createScreen(false));
  // The focus moves only 300 ms after the cover has closed, so the timers have to run first.
  jest.runAllTimers();
  expect(focus.mock.calls).toEqual(Array.from({ length: times }, () => [target, 'focus']));
});
