import { enter, goBack, press, findText, startApp } from './phone';

test('a guest chooses a store', async () => {
  await startApp();
  await press('Store');
  await press('Set My Store');
  await enter('Enter City, State or Zip Code', 'Omaha, NE', { submitEditing: true });
  await findText('Stores near "Omaha, NE"');
  await press('7310 Dodge St');
  await press('DONE');
  await findText('Store set to 7310 Dodge St');
  await press('Store savings');
  await findText('Deals & Savings');
  expect(await goBack()).toBe(true);
  await press('Change Selected Store');
  await findText('Nearby Stores');
  expect(await goBack()).toBe(true);
});
