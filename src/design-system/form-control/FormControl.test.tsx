import { render, screen } from '@testing-library/react-native';
import { FormControl } from './FormControl';

const captions = (
  <>
    <FormControl.Helper>helper</FormControl.Helper>
    <FormControl.Error>error</FormControl.Error>
    <FormControl.Success>success</FormControl.Success>
  </>
);
const shown = () => screen.queryAllByTestId('qz-text').map((text) => text.props.children as string);

it('shows the captions that fit the state of the field', () => {
  const { rerender } = render(captions);
  expect(shown()).toEqual(['helper']);

  const cases = [
    [{}, ['helper']],
    [{ hasError: true }, ['error']],
    [{ hasSuccess: true }, ['success']],
    [{ hasError: true, hasSuccess: true }, ['error', 'success']],
  ] as const;
  for (const [flags, expected] of cases) {
    rerender(<FormControl {...flags}>{captions}</FormControl>);
    expect(shown()).toEqual(expected);
  }
});
