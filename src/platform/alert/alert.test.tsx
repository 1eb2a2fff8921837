import { act, render } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { AlertHost, showAlert } from '.';

test('a phone shows the next alert when the one before has been answered', () => {
  const show = jest.spyOn(Alert, 'alert').mockImplementation();
  const answer = jest.fn();
  render(<AlertHost />);
  act(() => {
    showAlert('First', 'Text', [{ text: 'Yes', onPress: answer }]);
    showAlert('Second');
  });
  expect(show.mock.calls.map(([title]) => title)).toEqual(['First']);

  act(() => show.mock.lastCall?.[2]?.[0]?.onPress?.());
  expect(answer).toHaveBeenCalledTimes(1);
  expect(show.mock.calls.map(([title]) => title)).toEqual(['First', 'Second']);
});
