/*
 * Renders `ErrorsBox` first without and then with errors, and reads back the message saved for
 * analytics.
 */
import { render, screen } from '@testing-library/react-native';
import { getAnalyticsError, setAnalyticsError } from '@/analytics/reporting/screenState';
import ErrorsBox from './ErrorsBox';

test("the last error is saved for the next screen view, and an empty list doesn't change the saved one", () => {
  // Gives the empty list something to overwrite, so that a needless save would be noticed.
  setAnalyticsError('earlier');
  render(<ErrorsBox errors={[]} />);
  expect(getAnalyticsError()).toBe('earlier');

  screen.rerender(
    <ErrorsBox
      errors={[
        { id: 'GET_STORE', message: 'No store' },
        { id: 'GET_DEALS', message: 'No deals' },
      ]}
    />,
  );
  // The pattern finds both messages, and the comparison checks their order too.
  expect(screen.getAllByText(/^No/).map(({ props }) => props.children)).toEqual(['No store', 'No deals']);
  expect(getAnalyticsError()).toBe('No deals');
});
