import { render, screen } from '@testing-library/react-native';
import { getAnalyticsError, setAnalyticsError } from '@/analytics/reporting/screenState';
import ErrorsBox from './ErrorsBox';

test('the last message is kept for the next screen view, and no errors leave that alone', () => {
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
  expect(screen.getAllByText(/^No/).map(({ props }) => props.children)).toEqual(['No store', 'No deals']);
  expect(getAnalyticsError()).toBe('No deals');
});
