/*
 * Tests the queue without a host, reading the current alert and pressing its buttons directly. The
 * queue is shared by the tests, so each one empties it before it ends.
 */
import { getCurrentAlert, pressAlertButton, showAlert, showImportantAlert } from './alertQueue';

const press = (index: number) => {
  const button = getCurrentAlert()?.buttons[index];
  if (button) pressAlertButton(button);
};

test('alerts show one at a time, and an alert opened by a button comes last', () => {
  const pressed: string[] = [];
  showAlert('First', 'Text', [
    { text: 'No', onPress: () => pressed.push('no') },
    { text: 'Yes', onPress: () => showAlert('Third') },
  ]);
  // An empty list of buttons gets the default "OK" too.
  showAlert('Second', '', []);

  expect(getCurrentAlert()).toMatchObject({ title: 'First', message: 'Text' });
  // "Yes" closes the first alert before it adds the third, which therefore lands behind the
  // second.
  press(1);
  expect(getCurrentAlert()).toMatchObject({ title: 'Second', buttons: [{ text: 'OK' }] });
  press(0);
  expect(getCurrentAlert()?.title).toBe('Third');
  press(0);
  expect(getCurrentAlert()).toBeUndefined();
  expect(pressed).toEqual([]);
});

test('an important alert suppresses alerts with one button, and runs their actions when it is dismissed', () => {
  const onPress = jest.fn();
  showImportantAlert('Kestrova', 'You have been signed out.');
  showAlert('Kestrova', 'Your part could not be saved.');
  showAlert('Kestrova', 'This vehicle is no longer in your garage.', [{ text: 'OK', onPress }]);
  // Two buttons ask for a decision, so this one is queued and not suppressed.
  showAlert('Delete it?', '', [{ text: 'Cancel' }, { text: 'Delete' }]);
  showImportantAlert('Kestrova', 'Your order may have been placed.');
  expect(onPress).not.toHaveBeenCalled();

  // Runs the actions of both suppressed buttons; the default "OK" has none.
  press(0);
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(getCurrentAlert()?.title).toBe('Delete it?');
  press(0);
  expect(getCurrentAlert()?.message).toBe('Your order may have been placed.');
  press(0);
  expect(getCurrentAlert()).toBeUndefined();
  // With no important alert left in the queue, one button is enough to show again.
  showAlert('Kestrova', 'No such part.');
  expect(getCurrentAlert()?.message).toBe('No such part.');
  press(0);
});
