/*
 * Checks where the floating label sits and how much padding the control gets. Each expected
 * position follows from the width that a simulated layout event reports, because nothing is
 * measured in a test. Timers are then moved past the animation before the transform is compared.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { InputWrapper, type InputWrapperProps } from './InputWrapper';

const createField = (props: Partial<InputWrapperProps>) => (
  <InputWrapper label="Year" {...props}>
    {({ style }) => <View testID="control" style={style} />}
  </InputWrapper>
);
/**
 * The label is aria-hidden, so a query finds it only when it includes hidden elements.
 */
const label = () => screen.getByTestId('qz-label', { includeHiddenElements: true });
const layOut = (element: Parameters<typeof fireEvent>[0], width: number) =>
  fireEvent(element, 'layout', { nativeEvent: { layout: { width, height: 24 } } });
const expectPosition = (scale: number, translateX: number, translateY: number) =>
  expect(label()).toHaveAnimatedStyle({ transform: [{ scale }, { translateX }, { translateY }] });

it('raises its label when it has a value, or has the focus and is enabled', () => {
  const { rerender } = render(createField({ isFocused: true, disabled: true }));
  layOut(label(), 70);
  expectPosition(1, 12, 18);

  rerender(createField({ isFocused: true }));
  // The label moves for 200 ms, so 220 ms brings it to its end position.
  act(() => jest.advanceTimersByTime(220));
  // 12 is the start offset and 2 is half of `unit-1`. Shrinking the font from 14 to 10 takes 70 /
  // 7 = 10 off each side of a 70 wide label, and 40 / 14 is (14 - 10) * 10 / 14.
  expectPosition(0.8, 12 + 2 + 40 / 14 - 70 / 7, -12);

  rerender(createField({ variant: 'alt', hasValue: true }));
  act(() => jest.advanceTimersByTime(220));
  expectPosition(0.8, 12 + 2 + 40 / 14 - 70 / 7, 2);

  rerender(createField({ variant: 'alt', hasValue: true, size: 'small' }));
  expect(screen.queryByTestId('qz-label', { includeHiddenElements: true })).toBeNull();
});

it('keeps the label and the control clear of the start element', () => {
  render(createField({ startElement: <View testID="icon" /> }));
  expect(screen.getByTestId('control')).toHaveStyle({ paddingLeft: 40 });
  // The icon has no layout handler, so the event goes up to the wrapper around it. The padding
  // changes from 20 + 20 (assumed) to 20 + 24 (measured).
  layOut(screen.getByTestId('icon'), 24);
  expect(screen.getByTestId('control')).toHaveStyle({ paddingLeft: 44 });
  // The animated style follows a frame later.
  act(() => jest.advanceTimersByTime(16));
  expectPosition(1, 48, 18);
});
