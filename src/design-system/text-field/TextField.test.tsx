/*
 * Checks the field's border, its handlers, how it treats a password, and how its own props combine
 * with those of a form control. Borders are read from the wrapper, found by test id, and input
 * properties from the element with the label.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import type { TextInput } from 'react-native';
import { FormControl } from '../form-control/FormControl';
import { light } from '../theme/theme';
import { TextField } from './TextField';

const frame = () => screen.getByTestId('qz-textfield');

it('shows the focus rather than an error, and calls the focus handlers', () => {
  // The ref must reach the platform's input rather than the wrapper, which the method isFocused
  // shows.
  const ref = createRef<TextInput>();
  const handlers = { onFocus: jest.fn(), onBlur: jest.fn() };
  render(<TextField ref={ref} label="ZIP code" hasError inputAttributes={handlers} />);
  expect(ref.current).toHaveProperty('isFocused');
  expect(frame()).toHaveStyle({ borderColor: light['color-error'] });

  // The error is still set here; the focus merely covers it, and it returns on blur.
  fireEvent(screen.getByLabelText('ZIP code'), 'focus');
  expect(frame()).toHaveStyle({ borderColor: light['color-focus'], borderWidth: 2 });
  expect(handlers.onFocus).toHaveBeenCalledTimes(1);

  fireEvent(screen.getByLabelText('ZIP code'), 'blur');
  expect(frame()).toHaveStyle({ borderColor: light['color-error'], borderWidth: 1 });
  expect(handlers.onBlur).toHaveBeenCalledTimes(1);
});

it('hides a password from view and from screen readers until its type changes', () => {
  // The attribute asks for readable text on purpose: the type has to win over it.
  const password = (type: string) => (
    <TextField label="Password" type={type} value="hunter2" inputAttributes={{ secureTextEntry: false }} />
  );
  const { rerender } = render(password('password'));
  const input = screen.getByLabelText('Password');
  expect(input).toHaveProp('secureTextEntry', true);
  expect(input).not.toHaveAccessibilityValue({ text: 'hunter2' });

  // The same input stays mounted, so the element found before shows the new props.
  rerender(password('text'));
  expect(input).toHaveProp('secureTextEntry', false);
  expect(input).toHaveAccessibilityValue({ text: 'hunter2' });
});

// An explicit false must count as set, and not fall through to the form control's true. The second
// field has its own test id, so that looking up the default one finds a single frame.
it('takes its state from the form control unless its own props are set', () => {
  render(
    <FormControl disabled hasError>
      <TextField label="In the form" />
      <TextField label="On its own" disabled={false} hasError={false} attributes={{ testID: 'own' }} />
    </FormControl>,
  );
  expect(screen.getByLabelText('In the form')).toBeDisabled();
  expect(frame()).toHaveStyle({ borderColor: light['color-error'] });
  expect(screen.getByLabelText('On its own')).toBeEnabled();
  expect(screen.getByTestId('own')).toHaveStyle({ borderColor: light['color-400'] });
});
