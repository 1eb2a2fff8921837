/*
 * Types into the real password form and counts the icons of unmet rules. It runs with the app's
 * store, because the form reads the customer from there.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { KVIconList } from '@/components/kv-mobile-components';
import { store } from '@/core/store/store';
import { PasswordEdit } from './PasswordEdit';

test('the rules count leading spaces, and an emptied field breaks all rules', () => {
  render(<PasswordEdit onSavedButtonClick={() => {}} />, {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  const field = screen.getByTestId('passwordFloatingLabelTextField');
  // Hidden elements are included, so icons that screen readers skip are counted too.
  const countUnmet = () =>
    screen.queryAllByTestId(`shared-icon-${KVIconList.mfInfo}`, { includeHiddenElements: true }).length;
  // Untouched, the rules show no failure, though the field is empty.
  expect(countUnmet()).toBe(0);
  fireEvent.changeText(field, ' Wrench99');
  expect(countUnmet()).toBe(0);
  expect(screen.getByDisplayValue('Wrench99')).toBeVisible();
  fireEvent.changeText(field, 'Wrench99');
  expect(countUnmet()).toBe(1);
  fireEvent.changeText(field, '');
  // The same empty text now breaks four rules, because the field was edited.
  expect(countUnmet()).toBe(4);
});
