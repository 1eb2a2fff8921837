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
  ['loses the focus when the keyboard is hidden', ['shown', 'gone'], 1],
  [
    'keeps the focus when the keyboard floats, or shrinks beside a hardware keyboard',
    ['shown', 'floating'],
    0,
  ],
  ['keeps the focus when another keyboard replaces the first', ['shown', 'gone', 'shown'], 0],
  [
    'keeps the focus when the keyboard hides because the app is in the background',
    ['shown', 'gone', 'away', 'back'],
    0,
  ],
  ['keeps the focus with a hardware keyboard', ['away', 'back'], 0],
])('a field %s', (_expectation, steps, blurred) => {
  const addListener = jest.spyOn(AppState, 'addEventListener').mockClear();
  const { rerender } = render(<BlurOnKeyboardHide />);
  for (const step of steps) {
    const isVisible = step !== 'gone';
    if (step === 'away' || step === 'back') {
      AppState.currentState = step === 'back' ? 'active' : 'background';
      act(() => addListener.mock.calls.forEach(([, listener]) => listener(AppState.currentState)));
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
