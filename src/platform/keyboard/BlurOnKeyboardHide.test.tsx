import { act, render } from '@testing-library/react-native';
import { AppState, TextInput } from 'react-native';
import { useKeyboardState } from 'react-native-keyboard-controller';
import { BlurOnKeyboardHide } from './BlurOnKeyboardHide';

const blur = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  blur.mockClear();
  jest.spyOn(TextInput.State, 'currentlyFocusedInput').mockReturnValue({ blur } as never);
});
afterEach(() => jest.useRealTimers());

test.each([
  ['was put away', ['shown', 'gone'], 1],
  ['begins to float, or shrinks beside real keys', ['shown', 'floating'], 0],
  ['makes way for another one', ['shown', 'gone', 'shown'], 0],
  ['has gone with a customer who looks something up in another app', ['shown', 'gone', 'away', 'back'], 0],
  ['was never there, as with a keyboard of real keys', ['away', 'back'], 0],
])('a keyboard that %s', (_what, steps, blurred) => {
  const tellState = jest.spyOn(AppState, 'addEventListener').mockClear();
  const { rerender } = render(<BlurOnKeyboardHide />);
  for (const step of steps) {
    const isVisible = step !== 'gone';
    if (step === 'away' || step === 'back') {
      AppState.currentState = step === 'back' ? 'active' : 'background';
      act(() => tellState.mock.calls.forEach(([, listener]) => listener(AppState.currentState)));
    } else {
      jest
        .mocked(useKeyboardState)
        .mockImplementation(((select: (state: object) => unknown) =>
          select({ isVisible, height: step === 'floating' ? 0 : 300 })) as typeof useKeyboardState);
      rerender(<BlurOnKeyboardHide />);
    }
    act(() => jest.advanceTimersByTime(200));
  }
  act(() => jest.advanceTimersByTime(1000));
  expect(blur).toHaveBeenCalledTimes(blurred);
});
