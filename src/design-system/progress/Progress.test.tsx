/*
 * Checks how the bar turns a value into a width, and how the indicator tells its steps apart by
 * colour, selection and caption.
 */
import { render, screen } from '@testing-library/react-native';
import { light } from '../theme/theme';
import { ProgressBar } from './ProgressBar';
import { ProgressIndicator } from './ProgressIndicator';

it('fills the track in proportion to its value, up to 100%', () => {
  const logged = jest.spyOn(console, 'error').mockImplementation();
  // Renders a bar of its own for each value and reads the first width that is a quoted string,
  // which is the percentage of the fill.
  const fill = (value: number, max?: number) => {
    const { toJSON, unmount } = render(<ProgressBar label="Credits" value={value} max={max} />);
    const [, width] = /"width":"([^"]*)"/.exec(JSON.stringify(toJSON())) ?? [];
    unmount();
    return width;
  };
  expect([fill(50), fill(25, 50), fill(0, 0), fill(-1)]).toEqual(['50%', '50%', '0%', '0%']);
  // Has to come before the next call of `fill`, which does log an error.
  expect(logged).not.toHaveBeenCalled();
  expect(fill(300, 200)).toBe('100%');
  expect(logged).toHaveBeenCalledWith('Provided value "300" can\'t be bigger than the maximum value "200"');
});

it('shows finished, current and future steps differently', () => {
  const steps = ['Delivery', 'Payment', 'Review'];
  const caption = (step: number, count: number) => `Step ${step} of ${count}`;
  const { rerender } = render(<ProgressIndicator steps={steps} value={1} getLabelText={caption} />);
  expect(screen.getByText('Step 2 of 3')).toBeVisible();
  expect(screen.getByRole('listitem', { selected: true })).toHaveTextContent('Step 2 of 3Payment');
  expect(screen.getByText('Delivery')).toHaveStyle({ color: light['color-400'] });
  expect(screen.getByText('Review')).toHaveStyle({ color: light['color-300'] });

  // With three steps, index 3 lies past the last one, so no step is current and no caption is
  // shown.
  rerender(<ProgressIndicator steps={steps} value={3} getLabelText={caption} />);
  expect(screen.queryByText(/^Step/)).toBeNull();
});
