import { getCurrentAlert, pressAlertButton, showAlert } from './alertQueue';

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
