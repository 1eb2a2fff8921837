import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { type ComponentProps, createRef, useState } from 'react';
import type { TextInput } from 'react-native';
import FloatingLabelTextField from './FloatingLabelTextField';

type FieldProps = ComponentProps<typeof FloatingLabelTextField>;

/** Keeps its value in state, as the forms do. */
function Field(props: FieldProps) {
  const [value, setValue] = useState(props.value ?? '');
  return <FloatingLabelTextField {...props} value={value} onChangeText={setValue} />;
}
const input = () => screen.getByTestId('textBoxInput');
const hint = () => screen.queryByTestId('helperText');
const red = '#B30000';
const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });

test('a numeric field takes digits alone and says when it is full', async () => {
  render(<Field type="numeric" maxLength={4} maxLengthMessage="Four digits will do" />);
  await user.type(input(), '1a-23', { skipBlur: true });
  expect(input()).toHaveDisplayValue('123');
  expect(hint()).toBeNull();
  await user.type(input(), '4', { skipBlur: true });
  expect(hint()).toHaveTextContent('Four digits will do');
  expect(hint()).not.toHaveStyle({ color: red });
});

test.each([
  [
    'the digits of a fast customer stay in order, though the second comes before the first has its bracket',
    ['4', '40'],
    undefined,
    '(40',
    3,
  ],
  [
    'who goes on after the phone has filled a number in adds to its end',
    ['4025550142'],
    0,
    '(402) 555-0142',
    14,
  ],
])('%s', (_, texts, cursor, shown, place) => {
  const ref = createRef<TextInput>();
  render(<Field ref={ref} mask="(999) 999-9999" />);
  const placeCursor = jest.spyOn(ref.current!, 'setSelection');
  for (const text of texts) {
    const end = cursor ?? text.length;
    fireEvent(input(), 'change', { nativeEvent: { text, selection: { start: end, end } } });
    fireEvent.changeText(input(), text);
  }
  expect(input()).toHaveDisplayValue(shown);
  expect(placeCursor).toHaveBeenLastCalledWith(place, place);
});

test('pasted lines become one, except where there is room for several, and an e-mail address loses its blank', () => {
  const { rerender } = render(<Field />);
  fireEvent.changeText(input(), '12 Main St\nOmaha');
  expect(input()).toHaveDisplayValue('12 Main St Omaha');
  rerender(<Field multiline />);
  fireEvent.changeText(input(), 'Fits.\nQuiet.');
  expect(input()).toHaveDisplayValue('Fits.\nQuiet.');
  rerender(<Field keyboardType="email-address" />);
  fireEvent.changeText(input(), 'dana@example.com ');
  expect(input()).toHaveDisplayValue('dana@example.com');
});

test('the check runs when editing ends; the next key clears its error', async () => {
  const validation = (text: string) => (text.length < 3 ? 'Too short' : '');
  render(<Field label="VIN" helperText="17 characters" validation={validation} />);
  expect(hint()).toHaveTextContent('17 characters');
  await user.type(input(), 'ab');
  expect(hint()).toHaveTextContent('Too short');
  expect(input()).toHaveProp('accessibilityHint', 'Too short');
  expect(hint()).toHaveStyle({ color: red });
  await user.type(input(), 'c', { skipBlur: true });
  expect(hint()).toHaveTextContent('17 characters');
});

test('a paste that fills the field clears its error too', async () => {
  render(<Field maxLength={5} validation={(text) => (text.length < 5 ? 'Five digits' : '')} />);
  await user.type(input(), '68');
  expect(hint()).toHaveTextContent('Five digits');
  await user.clear(input());
  await user.type(input(), '1');
  expect(hint()).toHaveTextContent('Five digits');
  fireEvent.changeText(input(), '68104');
  expect(hint()).toBeNull();
});

test("the owner's error shows when it changes, not again after a key has cleared it", async () => {
  const { rerender } = render(<Field errorMessage="Already taken" />);
  await user.type(input(), 'a');
  expect(hint()).toBeNull();
  rerender(<Field errorMessage="Not found" />);
  expect(hint()).toHaveTextContent('Not found');
  rerender(<Field />);
  expect(hint()).toBeNull();
});

test('a password shows on demand; the field says that it is required; its ref is the input', async () => {
  const ref = createRef<TextInput>();
  render(<Field ref={ref} label="Password" type="password" showRequiredMark />);
  expect(screen.getByLabelText('Password required').props.secureTextEntry).toBe(true);
  await user.press(screen.getByRole('button', { name: 'Show password' }));
  expect(input().props.secureTextEntry).toBe(false);
  expect(ref.current).toHaveProperty('focus');
});
