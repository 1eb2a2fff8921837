import { getCurrentAlert, pressAlertButton, showAlert, showLastWord } from './alertQueue';

const press = (index: number) => {
  const button = getCurrentAlert()?.buttons[index];
  if (button) pressAlertButton(button);
};

test('alerts wait for each other, and one that a button opens comes last', () => {
  const pressed: string[] = [];
  showAlert('First', 'Text', [
    { text: 'No', onPress: () => pressed.push('no') },
    { text: 'Yes', onPress: () => showAlert('Third') },
  ]);
  showAlert('Second', '', []);

  expect(getCurrentAlert()).toMatchObject({ title: 'First', message: 'Text' });
  press(1);
  expect(getCurrentAlert()).toMatchObject({ title: 'Second', buttons: [{ text: 'OK' }] });
  press(0);
  expect(getCurrentAlert()?.title).toBe('Third');
  press(0);
  expect(getCurrentAlert()).toBeUndefined();
  expect(pressed).toEqual([]);
});

test('after a last word only what has a button is heard, until it is read', () => {
  showLastWord('Kestrova', 'You have been signed out.');
  showAlert('Kestrova', 'Your part could not be saved.');
  showAlert('Kestrova', 'Your order may have been placed.', [{ text: 'OK' }]);
  press(0);
  expect(getCurrentAlert()?.message).toBe('Your order may have been placed.');
  showAlert('Kestrova', 'No such part.');
  press(0);
  expect(getCurrentAlert()?.message).toBe('No such part.');
  press(0);
});
