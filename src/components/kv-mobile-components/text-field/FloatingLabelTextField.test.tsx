/*
 * Checks the text field from the outside, through its rendered text, its props and the cursor
 * calls on its input. A small wrapper holds the value, so an edit makes the full round trip
 * through formatting, `onChangeText` and a new render. `user` simulates whole interactions
 * including the blur, while `fireEvent` sends single events where a text must arrive in one piece
 * or with a certain cursor.
 */
import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { type ComponentProps, createRef, useState } from 'react';
import type { TextInput } from 'react-native';
import FloatingLabelTextField from './FloatingLabelTextField';

type FieldProps = ComponentProps<typeof FloatingLabelTextField>;

/** Keeps its value in state, as the forms do. */
function Field(props: FieldProps) {
  // `props.value` counts only for the first render, so a `rerender` with other props keeps the
  // text typed so far.
  const [value, setValue] = useState(props.value ?? '');
  return <FloatingLabelTextField {...props} value={value} onChangeText={setValue} />;
}
const input = () => screen.getByTestId('textBoxInput');
/**
 * The query returns null for a missing hint, so that tests can check its absence. `getByTestId`
 * would throw.
 */
const hint = () => screen.queryByTestId('helperText');
const red = '#B30000';
const user = userEvent.setup({ advanceTimers: jest.advanceTimersByTime });

// The mask of four nines drops "a" and "-", which leaves "123". The fourth digit reaches
// `maxLength`, and that message is no error, so it must not be red.
test('a numeric field accepts only digits, and shows a message when it is full', async () => {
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
    'digits typed fast stay in order, even if the second one comes before the first is formatted',
    ['4', '40'],
    undefined,
    '(40',
    3,
  ],
  ['after autofill, the cursor is at the end of the number', ['4025550142'], 0, '(402) 555-0142', 14],
])('%s', (_, texts, cursor, expectedText, expectedCursor) => {
  const ref = createRef<TextInput>();
  render(<Field ref={ref} mask="(999) 999-9999" />);
  const setSelection = jest.spyOn(ref.current!, 'setSelection');
  for (const text of texts) {
    // `??` keeps a cursor of 0, which marks the autofill case. `||` would replace it with the
    // length of the text.
    const end = cursor ?? text.length;
    // The change event has to come first: the input stores the cursor there and reads it when
    // `changeText` follows.
    fireEvent(input(), 'change', { nativeEvent: { text, selection: { start: end, end } } });
    fireEvent.changeText(input(), text);
  }
  expect(input()).toHaveDisplayValue(expectedText);
  expect(setSelection).toHaveBeenLastCalledWith(expectedCursor, expectedCursor);
});

test('line breaks are removed from pasted text unless the field is multiline, and a blank after an e-mail address is removed', () => {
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

// Without `skipBlur`, typing ends with a blur, which validates "ab" (2 < 3). The "c" comes without
// a blur, so it is the edit itself that brings the help back, not a second validation.
test('a field is validated when editing ends, and typing clears the error', async () => {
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

test('pasting a text that fills the field clears the error', async () => {
  render(<Field maxLength={5} validation={(text) => (text.length < 5 ? 'Five digits' : '')} />);
  await user.type(input(), '68');
  expect(hint()).toHaveTextContent('Five digits');
  await user.clear(input());
  // The blur after this letter validates "1", so the error is there again before the paste.
  await user.type(input(), '1');
  expect(hint()).toHaveTextContent('Five digits');
  fireEvent.changeText(input(), '68104');
  expect(hint()).toBeNull();
});

test("typing clears the parent's error, and only a new one is shown again", async () => {
  const { rerender } = render(<Field errorMessage="Already taken" />);
  await user.type(input(), 'a');
  expect(hint()).toBeNull();
  // The text stays the same here, so the hint can return only because of the new message.
  rerender(<Field errorMessage="Not found" />);
  expect(hint()).toHaveTextContent('Not found');
  rerender(<Field />);
  expect(hint()).toBeNull();
});

test('a password can be shown, the name of a required field says so, and `ref` is the text input', async () => {
  const ref = createRef<TextInput>();
  render(<Field ref={ref} label="Password" type="password" showRequiredMark />);
  expect(screen.getByLabelText('Password required').props.secureTextEntry).toBe(true);
  await user.press(screen.getByRole('button', { name: 'Show password' }));
  expect(input().props.secureTextEntry).toBe(false);
  expect(ref.current).toHaveProperty('focus');
});
