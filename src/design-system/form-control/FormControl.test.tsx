/*
 * Checks that the flags of a `FormControl` pick the captions to show, and that the field's
 * accessibility hint carries the error's text only while there is an error.
 */
import { render, screen } from '@testing-library/react-native';
import { TextField } from '../text-field/TextField';
import { FormControl } from './FormControl';

const captions = (
  <>
    <FormControl.Helper>helper</FormControl.Helper>
    <FormControl.Error>error</FormControl.Error>
    <FormControl.Success>success</FormControl.Success>
  </>
);
const getCaptions = () => screen.queryAllByTestId('qz-text').map((text) => text.props.children as string);

it('shows the captions that fit the state of the field', () => {
  // Without a form control around them, the captions read the context's default flags. These are
  // all false, so only the helper shows.
  const { rerender } = render(captions);
  expect(getCaptions()).toEqual(['helper']);

  const cases = [
    [{}, ['helper']],
    [{ hasError: true }, ['error']],
    [{ hasSuccess: true }, ['success']],
    [{ hasError: true, hasSuccess: true }, ['error', 'success']],
  ] as const;
  for (const [flags, expected] of cases) {
    rerender(<FormControl {...flags}>{captions}</FormControl>);
    expect(getCaptions()).toEqual(expected);
  }
});

it('connects the field with its error while there is one', () => {
  const createField = (hasError: boolean) => (
    <FormControl hasError={hasError}>
      <TextField label="ZIP code" />
      <FormControl.Error>Please enter a valid ZIP code</FormControl.Error>
    </FormControl>
  );
  const { rerender } = render(createField(false));
  const hint = () => screen.getByLabelText('ZIP code').props.accessibilityHint as unknown;
  expect(hint()).toBeUndefined();
  rerender(createField(true));
  expect(hint()).toBe('Please enter a valid ZIP code');
  // The caption unmounts along with the flag, and its cleanup clears the stored text, so nothing
  // stale is left in the hint.
  rerender(createField(false));
  expect(hint()).toBeUndefined();
});
